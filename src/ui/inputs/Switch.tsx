/*
 * Draws a switch whose position is given by `value` alone: a press or the space key reports the
 * opposite value to `onChange`, and the thumb moves once the owner passes it back. `switchColors`
 * chooses the colours from the state, and reanimated's style transitions carry track and thumb
 * from one look to the next.
 */
import { Pressable, type PressableProps } from 'react-native'
import Animated from 'react-native-reanimated'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { pressWithKey } from '@/ui/buttons/pressWithKey'
import { hitSlop, touchArea } from '@/ui/buttons/touchArea'
import type { Colors } from '@/ui/theme/colors'
import { ringAround } from '@/ui/theme/ringAround'

interface SwitchProps extends Pick<PressableProps, 'testID'> {
  accessibilityLabel: string
  value?: boolean
  onChange?: (value: boolean) => void
  disabled?: boolean
  /**
   * Blocks presses and keys as `disabled` does, but keeps the normal colours.
   */
  readOnly?: boolean
}

const HEIGHT = 28

export function Switch({
  value = false,
  onChange,
  disabled = false,
  readOnly = false,
  ...pressProps
}: SwitchProps) {
  const { colors } = useUnistyles().theme
  const { fill, border, thumb } = switchColors(colors, value, disabled)
  // The inside of the track is 28 - 2 * 1.75 = 24.5 high, so the larger thumb leaves 1.25 above
  // and below.
  const diameter = value ? 22 : 16
  const press = () => onChange?.(!value)
  const locked = disabled || readOnly
  return (
    <Pressable
      {...pressProps}
      {...(!locked && pressWithKey(' ', press))}
      accessibilityRole="switch"
      aria-checked={value}
      disabled={locked}
      hitSlop={hitSlop(HEIGHT)}
      onPress={press}
      style={styles.area}
    >
      <Animated.View style={[track, { backgroundColor: fill, borderColor: border }]}>
        <Animated.View
          style={[
            thumbShape,
            {
              width: diameter,
              height: diameter,
              transform: [{ translateX: value ? 20 : 4 }],
              backgroundColor: thumb,
            },
          ]}
        />
      </Animated.View>
    </Pressable>
  )
}

/**
 * Off is an outline with a coloured thumb, on is a filled track; a disabled switch keeps that
 * difference, in weak colours, so its value can still be read.
 */
function switchColors({ fill, text, light, primary, stroke }: Colors, on: boolean, disabled: boolean) {
  if (disabled) {
    return on
      ? { fill: stroke.weak, border: stroke.weak, thumb: fill }
      : { fill, border: stroke.weak, thumb: stroke.weak }
  }
  return on
    ? { fill: primary.$100, border: primary.$100, thumb: light }
    : { fill, border: text.weak, thumb: text.weak }
}

const track = {
  width: 48,
  height: HEIGHT,
  borderWidth: 1.75,
  borderRadius: 14,
  justifyContent: 'center',
  transitionProperty: ['backgroundColor', 'borderColor'],
  transitionDuration: 250,
} as const

/**
 * The radius is half of the larger diameter, 22; at 16 it exceeds half, which still gives a
 * circle.
 */
const thumbShape = {
  borderRadius: 11,
  transitionProperty: ['width', 'height', 'transform', 'backgroundColor'],
  transitionDuration: 250,
} as const

const styles = StyleSheet.create({
  area: {
    width: 48,
    height: HEIGHT,
    borderRadius: 14,
    _web: { ...touchArea._web, ...ringAround(2) },
  },
})
