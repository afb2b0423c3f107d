import { Children, createContext, isValidElement, type ReactNode, useContext } from 'react'
import { Flex } from './Flex'

const ColumnContext = createContext(false)

/** Whether a box stands in a column of a grid. It then grows to the height of its row. */
export const useIsInColumn = () => useContext(ColumnContext)

export function Grid({ children }: { children?: ReactNode }) {
  return <Flex gap="$2">{children}</Flex>
}

/** Each of its children is a column; `Grid.Col` gives one another weight. */
function Row({ children }: { children?: ReactNode }) {
  return (
    <Flex row gap="$2">
      {Children.map(children, child =>
        !child || (isValidElement(child) && child.type === Col) ? child : <Col>{child}</Col>,
      )}
    </Flex>
  )
}

/** Shares the row's width with the other columns in proportion to its weight. */
function Col({ children, weight = 1 }: { children?: ReactNode; weight?: number }) {
  return (
    <ColumnContext value>
      <Flex grow={weight} basis={0}>
        {children}
      </Flex>
    </ColumnContext>
  )
}

Grid.Row = Row
Grid.Col = Col
