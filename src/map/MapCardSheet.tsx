import { type ReactNode, useRef, useState } from 'react'
import type { ScrollView } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Flex } from '@/ui/layout/Flex'
import { BottomSheet, type BottomSheetProps } from '@/ui/sheets/BottomSheet'
import { BottomSheetScrollView } from '@/ui/sheets/BottomSheetScrollView'
import { useCardTop } from './useCardTop'

interface MapCardSheetProps extends Pick<BottomSheetProps, 'isOpen' | 'subject' | 'onCloseRequest'> {
  /** How much of the sheet shows until it is pulled up. */
  height: number
  /** Stays in place while the rest scrolls. */
  summary: ReactNode
  children: ReactNode
}

/** Tells of a place on the map: low a summary, pulled up everything about it. */
export function MapCardSheet({ height, summary, children, ...sheet }: MapCardSheetProps) {
  const body = useRef<ScrollView>(null)
  const [isScrolled, setScrolled] = useState(false)
  const top = useCardTop()
  return (
    <BottomSheet
      {...sheet}
      snapPoints={[height, top]}
      // Scrolled, the rest would show its texts below the summary.
      onAnimate={(_, index) => index === 0 && body.current?.scrollTo({ y: 0 })}
    >
      <Flex style={styles.summary(isScrolled)}>{summary}</Flex>
      <BottomSheetScrollView
        ref={body}
        onScroll={({ nativeEvent }) => setScrolled(nativeEvent.contentOffset.y > 0)}
      >
        {children}
      </BottomSheetScrollView>
    </BottomSheet>
  )
}

const styles = StyleSheet.create(theme => ({
  summary: (isScrolled: boolean) => ({
    zIndex: 1,
    backgroundColor: theme.colors.background,
    ...(isScrolled && theme.shadows.$4),
  }),
}))
