/*
 * Draws a pressable refresh icon and turns it once for each press. The rotation lives in a shared
 * value that the animated style reads, so the icon moves without a new render of the component. A
 * press starts the turn and then calls onPress in the same go, without waiting for the animation.
 */
import { Pressable, type StyleProp, type ViewStyle } from 'react-native'
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated'
import { t } from '@/i18n/i18n'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { Refresh } from '@/ui/icons/icons'
import type { ColorPath } from '@/ui/theme/colors'

interface ReloadButtonProps {
  onPress(): void
  size?: number
  color?: ColorPath
  style?: StyleProp<ViewStyle>
}

const oneTurn = { duration: 500, easing: Easing.bezier(0.4, 0, 0.2, 1) }

/** An icon that turns once when pressed. */
export function ReloadButton({ onPress, size = 24, color = fixedPalette.white, style }: ReloadButtonProps) {
  const angle = useSharedValue(0)
  const turned = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.value}deg` }] }))

  function press() {
    // The jump back from 360 to 0 cannot be seen, as both angles look alike. Without it the next
    // press would animate from 360 to 360 and nothing would move.
    angle.value = withSequence(withTiming(360, oneTurn), withTiming(0, { duration: 0 }))
    onPress()
  }
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('tryAgain')}
      hitSlop={5}
      onPress={press}
      style={style}
    >
      <Animated.View style={turned}>
        <Refresh width={size} height={size} color={color} />
      </Animated.View>
    </Pressable>
  )
}
