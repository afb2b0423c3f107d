import type { ReactNode } from 'react'
import { B1 } from '@/ui/text/Type'
import { Flex } from './Flex'

interface SectionProps {
  title: ReactNode
  /** Stands at the end of the title's line, such as an inline button. */
  action?: ReactNode
  /** 3 for a section within another one. */
  level?: 2 | 3
  children?: ReactNode
}

/** A part of a page under its heading. Sections stand `$8` apart. */
export function Section({ title, action, level = 2, children }: SectionProps) {
  return (
    <Flex gap="$2">
      <Flex row align="center" justify="space-between" gap="$2">
        <B1 bold heading={level} style={{ flexShrink: 1 }}>
          {title}
        </B1>
        {action}
      </Flex>
      {children}
    </Flex>
  )
}
