import { type ReactNode, useRef, useState } from 'react'
import type { ScrollView } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Flex } from '@/ui/layout/Flex'
import { BottomSheet } from '@/ui/sheets/BottomSheet'
import { BottomSheetScrollView } from '@/ui/sheets/BottomSheetScrollView'
import { useCardTop } from './useCardTop'

interface MapCardSheetProps {
  isOpen: boolean
  /** How much of the sheet shows until it is pulled up. */
  height: number
  /** Stays in place while the rest scrolls. */
  summary: ReactNode
  children: ReactNode
  onCloseRequest(): void
}

/** Tells of a place on the map: low a summary, pulled up everything about it. */
export function MapCardSheet({ isOpen, height, summary, children, onCloseRequest }: MapCardSheetProps) {
  const body = useRef<ScrollView>(null)
  const [isScrolled, setScrolled] = useState(false)
  const top = useCardTop()
  return (
    <BottomSheet
      isOpen={isOpen}
      snapPoints={[height, top]}
      // Scrolled, the rest would show its texts below the summary.
      onAnimate={(_, index) => index === 0 && body.current?.scrollTo({ y: 0 })}
      onCloseRequest={onCloseRequest}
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
