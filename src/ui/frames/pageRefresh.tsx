import { useUnistyles } from 'react-native-unistyles'
import { RefreshControl } from '@/platform/scroll'

export interface PageRefreshProps {
  /** Shows the spinner, which is the page's loading sign too. */
  isRefreshing?: boolean
  onRefresh?(): void
  disablePullToRefresh?: boolean
}

/** The refresh control of a page's content. */
export function usePageRefresh({
  isRefreshing = false,
  onRefresh,
  disablePullToRefresh = false,
}: PageRefreshProps) {
  const { colors } = useUnistyles().theme
  return (
    <RefreshControl
      refreshing={isRefreshing}
      onRefresh={onRefresh}
      enabled={!disablePullToRefresh}
      tintColor={colors.primary.$100}
      colors={[colors.primary.$100]}
      progressBackgroundColor={colors.background}
    />
  )
}
