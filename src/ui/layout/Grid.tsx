import type { ReactNode } from 'react'
import { Flex } from './Flex'

export function Grid({ children }: { children?: ReactNode }) {
  return <Flex gap="$2">{children}</Flex>
}

function Row({ children }: { children?: ReactNode }) {
  return (
    <Flex row gap="$2">
      {children}
    </Flex>
  )
}

/** Shares the row's width with the other columns in proportion to its weight. */
function Col({ children, weight = 1 }: { children?: ReactNode; weight?: number }) {
  return (
    <Flex grow={weight} basis={0}>
      {children}
    </Flex>
  )
}

Grid.Row = Row
Grid.Col = Col
