import type { ReactNode } from 'react'

/** A control without a text of its own needs a name for screen readers. */
export type Named =
  { children: NonNullable<ReactNode> } | { children?: undefined; accessibilityLabel: string }
