import { type ReactNode, type RefObject, useRef, useState } from 'react'
import type { ScrollView } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Flex } from '@/ui/layout/Flex'
import { BottomSheet, type BottomSheetProps } from '@/ui/sheets/BottomSheet'
import { BottomSheetScrollView } from '@/ui/sheets/BottomSheetScrollView'
import { SheetGrip } from '@/ui/sheets/SheetGrip'
import { useCardTop } from './useCardTop'

interface CardProps {
  /** Stays in place while the rest scrolls. */
  summary: ReactNode
  children: ReactNode
}

interface MapCardSheetProps
  extends CardProps,
    Pick<BottomSheetProps, 'isOpen' | 'subject' | 'onCloseRequest'> {
  /** How much of the sheet shows until it is pulled up. */
  height: number
}

/** Tells of a place on the map: low a summary, pulled up everything about it. */
export function MapCardSheet({ height, summary, children, ...sheet }: MapCardSheetProps) {
  const body = useRef<ScrollView>(null)
  const top = useCardTop()
  return (
    <BottomSheet
      {...sheet}
      snapPoints={[height, top]}
      // Scrolled, the rest would show its texts below the summary.
      onAnimate={(_, index) => index === 0 && body.current?.scrollTo({ y: 0 })}
    >
      <Card summary={summary} body={body}>
        {children}
      </Card>
    </BottomSheet>
  )
}

/** Each opening of the sheet has one of its own, that begins at the top. */
function Card({ summary, body, children }: CardProps & { body: RefObject<ScrollView | null> }) {
  const [isScrolled, setScrolled] = useState(false)
  return (
    <>
      <SheetGrip>
        <Flex style={styles.summary(isScrolled)}>{summary}</Flex>
      </SheetGrip>
      <BottomSheetScrollView
        ref={body}
        onScroll={({ nativeEvent }) => setScrolled(nativeEvent.contentOffset.y > 0)}
      >
        {children}
      </BottomSheetScrollView>
    </>
  )
}

const styles = StyleSheet.create(theme => ({
  summary: (isScrolled: boolean) => ({
    backgroundColor: theme.colors.background,
    ...(isScrolled && theme.shadows.$4),
  }),
}))
