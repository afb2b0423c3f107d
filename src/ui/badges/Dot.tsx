/*
 * Draws a small round dot in a colour of the current theme.
 */
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { type ColorPath, colorToHexCode } from '@/ui/theme/colors'

type DotSize = 'md' | 'lg'

/**
 * `color` is a path into the theme's colours, not a colour value.
 */
export function Dot({ color = 'primary', size = 'md' }: { color?: ColorPath; size?: DotSize }) {
  return <View style={styles.dot(color, size)} />
}

const styles = StyleSheet.create(theme => ({
  dot: (color: ColorPath, size: DotSize) => {
    // Half of it is the radius, which makes a circle: 8 gives 4, and 6 gives 3.
    const diameter = size === 'lg' ? 8 : 6
    return {
      width: diameter,
      height: diameter,
      borderRadius: diameter / 2,
      backgroundColor: colorToHexCode(theme.colors, color),
    }
  },
}))
