import type { ReactNode } from 'react'
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated'

interface SlidingGroupProps {
  sheet: SharedValue<number> // the main sheet: -1 closed, 0 and above open
  side: 'left' | 'right'
  whenOpen: number // points from the side
  whenClosed: number
  top?: number
  bottom?: number
  children: ReactNode
}

/** Buttons that slide in and out at the side of the map together with the main sheet. */
export function SlidingGroup({
  sheet,
  side,
  whenOpen,
  whenClosed,
  top,
  bottom,
  children,
}: SlidingGroupProps) {
  const direction = side === 'right' ? -1 : 1
  const slide = useAnimatedStyle(() => {
    const offset = interpolate(sheet.value, [-1, 0], [whenClosed, whenOpen], Extrapolation.CLAMP)
    return { transform: [{ translateX: direction * offset }] }
  })
  return (
    <Animated.View pointerEvents="box-none" style={[{ position: 'absolute', top, bottom, [side]: 0 }, slide]}>
      {children}
    </Animated.View>
  )
}
