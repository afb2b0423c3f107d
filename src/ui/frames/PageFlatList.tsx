import type { Ref } from 'react'
import type { FlatListProps } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { FlatList } from '@/platform/scroll'
import { Flex } from '@/ui/layout/Flex'
import { drawnAlone } from '@/ui/layout/Rows'
import { isIOS } from '@/ui/screen'
import { useFrameScroll } from './frameScroll'
import { type PageRefreshProps, usePageRefresh } from './pageRefresh'
import { useKeyboardRoom } from './useKeyboardRoom'

type PageFlatListProps<Item> = Omit<FlatListProps<Item>, keyof PageRefreshProps> &
  PageRefreshProps & { ref?: Ref<FlatList<Item>> }

const Gap = () => <Flex pt="$2" />

/** The rows stand apart. A list that tells the places of its rows counts the gaps by itself. */
export function PageFlatList<Item>({
  isRefreshing,
  onRefresh,
  disablePullToRefresh,
  onScroll,
  renderItem,
  style,
  contentContainerStyle,
  ...listProps
}: PageFlatListProps<Item>) {
  const room = useKeyboardRoom()
  return (
    <FlatList
      scrollEventThrottle={16}
      keyboardShouldPersistTaps="handled"
      // The platform keeps 21 screens of rows, too many to draw anew for each letter typed into a filter.
      windowSize={3}
      initialNumToRender={12}
      maxToRenderPerBatch={12}
      ItemSeparatorComponent={listProps.getItemLayout ? undefined : Gap}
      refreshControl={usePageRefresh({ isRefreshing, onRefresh, disablePullToRefresh })}
      {...room}
      {...listProps}
      onScroll={useFrameScroll(onScroll)}
      renderItem={renderItem && drawnAlone(renderItem)}
      style={[styles.list, style, room.style]}
      contentContainerStyle={[styles.content, contentContainerStyle, room.contentContainerStyle]}
    />
  )
}

const styles = StyleSheet.create((theme, runtime) => ({
  list: { paddingHorizontal: theme.spacing.$4, backgroundColor: theme.colors.background },
  content: {
    flexGrow: 1, // an empty list's text can take the whole page
    paddingBottom: theme.spacing.$4 + (isIOS ? runtime.insets.bottom : 0),
  },
}))
