import { useUnistyles } from 'react-native-unistyles'
import { RefreshControl } from '@/platform/scroll'

export interface PageRefreshProps {
  /** Shows the spinner, which is the page's loading sign too. */
  isRefreshing?: boolean
  onRefresh?(): void
  disablePullToRefresh?: boolean
}

/** The refresh control of a page's content, if it has a use for one. */
export function usePageRefresh({ isRefreshing, onRefresh, disablePullToRefresh = false }: PageRefreshProps) {
  const { colors } = useUnistyles().theme
  // iPhones know no `enabled`: they show the spinner for any pull, and then call what they were given.
  const canPull = !!onRefresh && !disablePullToRefresh
  if (isRefreshing === undefined && !canPull) return undefined
  return (
    <RefreshControl
      refreshing={!!isRefreshing}
      onRefresh={canPull ? onRefresh : undefined}
      enabled={canPull}
      tintColor={colors.primary.$100}
      colors={[colors.primary.$100]}
      progressBackgroundColor={colors.background}
    />
  )
}
