/*
 * Centres a 32 point aircraft icon on a filled, rounded ground. The frame's height follows from
 * its width at 16:9, the default ratio of `Thumbnail`: 320 gives 180.
 */
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Aircraft } from '@/ui/icons/icons'

/** Stands where nobody has taken a photo of the aircraft. */
export const AircraftPlaceholder = () => (
  <View style={styles.frame}>
    <Aircraft width={32} height={32} color="stroke.strong" />
  </View>
)

const styles = StyleSheet.create(({ colors, radius }) => ({
  frame: {
    aspectRatio: 16 / 9,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.image,
    backgroundColor: colors.fill,
  },
}))
