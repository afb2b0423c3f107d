/*
 * Lays a card over the map, either the panel or a companion to it. Normally the companion stands
 * above the panel; in a low window whose map is not narrow they stand side by side, the panel on
 * the right.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { useSelector } from '@/store/hooks'
import { isIOS } from '@/ui/screen'
import { LOW_WINDOW } from './lowWindow'

/**
 * The companion is placed by these numbers, not by measuring, so they must match the panel's real
 * size.
 */
const PANEL = { width: 264, height: 152 }

interface PlaybackCardProps {
  testID: string
  /** Not the panel itself, but what goes with it. */
  isCompanion?: boolean
  children: ReactNode
}

/** A card over the lower part of the map. */
export function PlaybackCard({ testID, isCompanion = false, children }: PlaybackCardProps) {
  const isMapNarrow = useSelector(state => state.mapCards.splitViewFocus)
  return (
    <View style={styles.row(isCompanion, isMapNarrow)}>
      <View testID={testID} style={styles.card}>
        {children}
      </View>
    </View>
  )
}

const styles = StyleSheet.create(({ colors, radius, shadows, spacing }, { insets, screen }) => ({
  row: (isCompanion: boolean, isMapNarrow: boolean) => {
    const isBeside = screen.height < LOW_WINDOW && !isMapNarrow
    const margin = spacing.$4
    // Beside the panel, the companion leaves room for its width and a margin on either side: with
    // margins of 16, 264 + 32 = 296 from the right.
    return {
      position: 'absolute',
      left: isBeside && !isCompanion ? 'auto' : margin,
      right: isBeside && isCompanion ? PANEL.width + 2 * margin : margin,
      bottom: (isCompanion && !isBeside ? PANEL.height : 0) + (isIOS ? insets.bottom : margin),
      width: isBeside && !isCompanion ? PANEL.width : 'auto',
      alignItems: 'center',
      pointerEvents: 'box-none',
    }
  },
  card: {
    width: '100%',
    maxWidth: 560,
    padding: spacing.$3,
    borderRadius: radius.card,
    backgroundColor: colors.background,
    ...shadows.$10,
  },
}))
