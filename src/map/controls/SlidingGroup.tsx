import { type ReactNode, useState } from 'react'
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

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
  const [isSheetOpen, setSheetOpen] = useState(false)
  useAnimatedReaction(
    () => sheet.value > -1,
    (isOpen, wasOpen) => {
      if (isOpen !== wasOpen) scheduleOnRN(setSheetOpen, isOpen)
    },
  )
  const direction = side === 'right' ? -1 : 1
  const slide = useAnimatedStyle(() => {
    const offset = interpolate(sheet.value, [-1, 0], [whenClosed, whenOpen], Extrapolation.CLAMP)
    return { transform: [{ translateX: direction * offset }] }
  })
  return (
    <Animated.View
      // Beside the window it is out of the keyboard's reach: the focus would pull the map along.
      inert={(isSheetOpen ? whenOpen : whenClosed) < 0}
      pointerEvents="box-none"
      style={[{ position: 'absolute', top, bottom, [side]: 0 }, slide]}
    >
      {children}
    </Animated.View>
  )
}
