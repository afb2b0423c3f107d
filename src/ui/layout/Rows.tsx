import { Children, type ReactNode } from 'react'
import type { ListRenderItem } from 'react-native'
import { FaultBoundary } from '@/ui/frames/FaultBoundary'

/** A list whose rows stand alone: one that cannot be drawn is left out. */
export const Rows = ({ children }: { children: ReactNode }) =>
  Children.map(children, row => <FaultBoundary subject={row}>{row}</FaultBoundary>)

/** The same for a long list, which draws its rows by itself. */
export const drawnAlone =
  <Item,>(draw: ListRenderItem<Item>): ListRenderItem<Item> =>
  row => <FaultBoundary subject={row.item}>{draw(row)}</FaultBoundary>
