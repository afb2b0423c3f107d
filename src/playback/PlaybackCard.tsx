import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { isIOS } from '@/ui/screen'

interface PlaybackCardProps {
  testID: string
  bottom?: number // what stands below it, in points
  children: ReactNode
}

/** A card over the lower part of the map. */
export const PlaybackCard = ({ testID, bottom = 0, children }: PlaybackCardProps) => (
  <View style={styles.row(bottom)}>
    <View testID={testID} style={styles.card}>
      {children}
    </View>
  </View>
)

const styles = StyleSheet.create(({ colors, radius, shadows, spacing }, { insets }) => ({
  row: (bottom: number) => ({
    position: 'absolute',
    left: spacing.$4,
    right: spacing.$4,
    bottom: bottom + (isIOS ? insets.bottom : spacing.$4),
    alignItems: 'center',
    pointerEvents: 'box-none',
  }),
  card: {
    width: '100%',
    maxWidth: 560,
    padding: spacing.$3,
    borderRadius: radius.card,
    backgroundColor: colors.background,
    ...shadows.$10,
  },
}))
