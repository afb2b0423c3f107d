import type { ReactNode } from 'react'
import { ScrollView } from '@/platform/scroll'
import { Flex } from '@/ui/layout/Flex'

/** Chips side by side. What has no room is reached by scrolling. */
export const ChipRow = ({ children }: { children: ReactNode }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} keyboardShouldPersistTaps="handled">
    <Flex row gap="$2">
      {children}
    </Flex>
  </ScrollView>
)
