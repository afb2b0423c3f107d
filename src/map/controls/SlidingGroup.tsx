import type { ReactNode } from 'react'
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated'
import { selectMenuHide } from '@/map/mapCardsSlice'
import { useSelector } from '@/store/hooks'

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
  // Beside the window the buttons are out of the keyboard's reach: the focus would pull the map along.
  const isAway = useSelector(state => (selectMenuHide(state) ? whenClosed : whenOpen) < 0)
  const direction = side === 'right' ? -1 : 1
  const slide = useAnimatedStyle(() => {
    const offset = interpolate(sheet.value, [-1, 0], [whenClosed, whenOpen], Extrapolation.CLAMP)
    return { transform: [{ translateX: direction * offset }] }
  })
  return (
    <Animated.View
      {...{ inert: isAway }}
      pointerEvents="box-none"
      style={[{ position: 'absolute', top, bottom, [side]: 0 }, slide]}
    >
      {children}
    </Animated.View>
  )
}
