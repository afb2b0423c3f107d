import { type ReactNode, useState } from 'react'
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
  const [isScrolled, setScrolled] = useState(false)
  const top = useCardTop()
  return (
    <BottomSheet isOpen={isOpen} snapPoints={[height, top]} onCloseRequest={onCloseRequest}>
      <Flex style={styles.summary(isScrolled)}>{summary}</Flex>
      <BottomSheetScrollView onScroll={({ nativeEvent }) => setScrolled(nativeEvent.contentOffset.y > 0)}>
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
