/*
 * Draws the round thumb of a slider, with a halo around it while active and, if asked, a bubble of
 * text above it. Halo and bubble are placed absolutely and positioned from `size`, so they don't
 * change the room the thumb takes in its parent.
 */
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { B2 } from '@/ui/text/Type'
import { type ColorScalePath, colorToColorScale } from '@/ui/theme/colors'

interface SliderThumbProps {
  size?: number
  active?: boolean
  disabled?: boolean
  color?: ColorScalePath
  showBubble?: boolean
  value?: number
  formatBubbleValue?: (value: number) => string
}

export function SliderThumb({
  size = 40,
  active = false,
  disabled = false,
  color = 'primary',
  showBubble = false,
  value,
  formatBubbleValue = shown => String(Math.round(shown)),
}: SliderThumbProps) {
  return (
    <View style={styles.thumb(size, disabled, color)}>
      <View style={styles.halo(size, active && !disabled, color)} />
      {showBubble && (
        <ThumbBubble
          text={typeof value === 'number' ? formatBubbleValue(value) : ''}
          active={active}
          size={size}
        />
      )}
    </View>
  )
}

function ThumbBubble({ text, active, size }: { text: string; active: boolean; size: number }) {
  return (
    <View style={styles.bubble(size, text.length, active)}>
      <B2 color="background" align="center" numberOfLines={1} style={styles.text}>
        {text}
      </B2>
    </View>
  )
}

const BUBBLE_HEIGHT = 40

const styles = StyleSheet.create(({ colors, spacing, radius }) => ({
  thumb: (size: number, disabled: boolean, color: ColorScalePath) => ({
    width: size,
    height: size,
    borderRadius: size / 2,
    backgroundColor: disabled ? colors.stroke.strong : colorToColorScale(colors, color).$100,
  }),
  // Twice the thumb and centred on it: for a `size` of 20 it is 40 wide and starts at -10. When
  // not shown it stays mounted, only transparent.
  halo: (size: number, shown: boolean, color: ColorScalePath) => ({
    position: 'absolute',
    top: -size / 2,
    left: -size / 2,
    width: size * 2,
    height: size * 2,
    borderRadius: size,
    backgroundColor: shown ? colorToColorScale(colors, color).$20 : 'transparent',
  }),
  bubble: (size: number, characters: number, shown: boolean) => {
    // The width is estimated at 8 per character plus padding on both sides, so that `left` can
    // centre the bubble without measuring: a thumb of 40 and a width of 60 give -10. The bottom
    // edge lies above the halo, which reaches 1.5 times `size` from the thumb's lower edge.
    const width = 8 * characters + 2 * spacing.$4
    return {
      position: 'absolute',
      bottom: size * 1.5 + spacing.$1,
      left: (size - width) / 2,
      width,
      height: BUBBLE_HEIGHT,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: radius.sliderBubble,
      backgroundColor: colors.gray.$100,
      transform: [{ scale: shown ? 1 : 0 }],
    }
  },
  // Larger letters take of the room beside them.
  text: { flexShrink: 0, minWidth: 10, maxWidth: 100 },
}))
