import type { ReactNode } from 'react'
import { EmptyPage } from './EmptyPage'
import { NoAnswer } from './NoAnswer'

interface NothingToShowProps {
  isLoading: boolean
  hasFailed: boolean
  reload(): void
  /** What an empty answer means. */
  children: ReactNode
}

/** In place of a page's content: that there is none, or that the server could not be asked. */
export function NothingToShow({ isLoading, hasFailed, reload, children }: NothingToShowProps) {
  if (isLoading) return null
  if (hasFailed) return <NoAnswer problem="problemConnectingToServer" onRetry={reload} />
  return <EmptyPage>{children}</EmptyPage>
}
