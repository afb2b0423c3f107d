import { memo, type ReactNode } from 'react'

/** What leaves keeps its last look. */
export const LastLook = memo(
  ({ children }: { isLeaving: boolean; children?: ReactNode }) => children,
  (_, { isLeaving }) => isLeaving,
)
