import { Children, type ReactNode } from 'react'
import { FaultBoundary } from '@/ui/frames/FaultBoundary'

/** A list whose rows stand alone: one that cannot be drawn is left out. */
export const Rows = ({ children }: { children: ReactNode }) =>
  Children.map(children, row => <FaultBoundary subject={row}>{row}</FaultBoundary>)
