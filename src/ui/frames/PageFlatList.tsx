import type { FlatListProps } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { FlatList } from '@/platform/scroll'
import { useFrameScroll } from './frameScroll'
import { type PageRefreshProps, usePageRefresh } from './pageRefresh'

export type PageFlatListProps<Item> = Omit<FlatListProps<Item>, keyof PageRefreshProps> & PageRefreshProps

export function PageFlatList<Item>({
  isRefreshing,
  onRefresh,
  disablePullToRefresh,
  onScroll,
  style,
  ...listProps
}: PageFlatListProps<Item>) {
  return (
    <FlatList
      scrollEventThrottle={16}
      refreshControl={usePageRefresh({ isRefreshing, onRefresh, disablePullToRefresh })}
      {...listProps}
      onScroll={useFrameScroll(onScroll)}
      style={[styles.list, style]}
    />
  )
}

const styles = StyleSheet.create(theme => ({
  list: { paddingHorizontal: theme.spacing.$4, backgroundColor: theme.colors.background },
}))
