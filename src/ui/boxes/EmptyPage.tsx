import type { ReactNode } from 'react'
import { Flex } from '@/ui/layout/Flex'
import { B1 } from '@/ui/text/Type'

/** Says in the middle of a page, or of an empty list, that there is nothing to show. */
export function EmptyPage({ children }: { children: ReactNode }) {
  return (
    <Flex center grow={1} p="$4">
      <B1 align="center">{children}</B1>
    </Flex>
  )
}
