import type { ComponentProps } from 'react'
import { Dot } from '@/ui/badges/Dot'
import { Collapsible } from '@/ui/layout/Collapsible'
import { Flex } from '@/ui/layout/Flex'
import { B1, B3 } from '@/ui/text/Type'

interface FilterExpandableProps extends ComponentProps<typeof Collapsible> {
  title: string
  /** The section narrows the map. */
  active: boolean
  /** What is chosen, at the end of the title's line. */
  label?: string
}

/** The frame of one filter. */
export function FilterExpandable({ title, active, label, children, ...collapsible }: FilterExpandableProps) {
  return (
    <Collapsible expanded {...collapsible}>
      <Collapsible.Toggle>
        <Flex row align="center" gap="$2">
          {active && <Dot size="lg" />}
          <B1 bold transform="capitalize" numberOfLines={1} style={{ flexGrow: 1, flexShrink: 1 }}>
            {title}
          </B1>
          {!!label && <B3 weak>{label}</B3>}
        </Flex>
      </Collapsible.Toggle>
      <Collapsible.Body>{children}</Collapsible.Body>
    </Collapsible>
  )
}
