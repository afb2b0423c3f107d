import type { ScrollViewProps } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { ScrollView } from '@/platform/scroll'
import { Flex } from '@/ui/layout/Flex'
import { isIOS } from '@/ui/screen'
import { useFrameScroll } from './frameScroll'
import { type PageRefreshProps, usePageRefresh } from './pageRefresh'

export interface PageScrollViewProps extends ScrollViewProps, PageRefreshProps {}

export function PageScrollView({
  isRefreshing,
  onRefresh,
  disablePullToRefresh,
  onScroll,
  contentContainerStyle,
  children,
  ...scrollProps
}: PageScrollViewProps) {
  return (
    <ScrollView
      scrollEventThrottle={16}
      refreshControl={usePageRefresh({ isRefreshing, onRefresh, disablePullToRefresh })}
      {...scrollProps}
      onScroll={useFrameScroll(onScroll)}
      contentContainerStyle={[styles.content, contentContainerStyle]}
    >
      <Flex p="$4" grow={1}>
        {children}
      </Flex>
    </ScrollView>
  )
}

const styles = StyleSheet.create((theme, runtime) => ({
  content: {
    paddingBottom: isIOS ? runtime.insets.bottom : 1,
    backgroundColor: theme.colors.background,
  },
}))
