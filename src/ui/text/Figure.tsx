import type { ReactNode } from 'react'
import { B3 } from './Type'

/** A number in a table. */
export const Figure = ({ children }: { children: ReactNode }) => (
  <B3 code transform="none">
    {children}
  </B3>
)
