import type { ScrollViewProps } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Flex } from '@/ui/layout/Flex'
import { isIOS } from '@/ui/screen'
import { FrameScrollView } from './FrameScrollView'
import { type PageRefreshProps, usePageRefresh } from './pageRefresh'

interface PageScrollViewProps extends ScrollViewProps, PageRefreshProps {}

export function PageScrollView({
  isRefreshing,
  onRefresh,
  disablePullToRefresh,
  contentContainerStyle,
  children,
  ...scrollProps
}: PageScrollViewProps) {
  return (
    <FrameScrollView
      refreshControl={usePageRefresh({ isRefreshing, onRefresh, disablePullToRefresh })}
      {...scrollProps}
      contentContainerStyle={[styles.content, contentContainerStyle]}
    >
      <Flex p="$4" grow={1}>
        {children}
      </Flex>
    </FrameScrollView>
  )
}

// The page brings the ground: phones would leave the colour of this content as it is when the theme changes.
const styles = StyleSheet.create((_, runtime) => ({
  content: { flexGrow: 1, paddingBottom: isIOS ? runtime.insets.bottom : 1 },
}))
