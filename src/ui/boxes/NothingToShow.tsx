import type { ReactNode } from 'react'
import { t } from '@/i18n/i18n'
import { EmptyPage } from './EmptyPage'
import { NoAnswer } from './NoAnswer'

interface NothingToShowProps {
  isLoading: boolean
  hasFailed: boolean
  reload(): void
  /** What an empty answer means, where there is more to say than that. */
  children?: ReactNode
}

/** In place of a page's content: that there is none, or that the server could not be asked. */
export function NothingToShow({
  isLoading,
  hasFailed,
  reload,
  children = t('noDataAvailable'),
}: NothingToShowProps) {
  if (isLoading) return null
  if (hasFailed) return <NoAnswer problem="problemConnectingToServer" onRetry={reload} />
  return <EmptyPage>{children}</EmptyPage>
}
