import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { covered } from '@/platform/covered'
import { useSelector } from '@/store/hooks'

const BUTTON_WIDTH = 40 // points: left of the buttons lies the room for their tips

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
  const isWanted = useSelector(state => !state.mapCards.menuHide)
  const [hasArrived, setArrived] = useState(false)
  useAnimatedReaction(
    () => sheet.value >= 0,
    (now, before) => {
      if (now !== before) scheduleOnRN(setArrived, now)
    },
  )
  const direction = side === 'right' ? -1 : 1
  const slide = useAnimatedStyle(() => {
    const offset = interpolate(sheet.value, [-1, 0], [whenClosed, whenOpen], Extrapolation.CLAMP)
    // Beside the window only buttons are out of sight, not the tips that point at them.
    const opacity = offset === Math.min(whenOpen, whenClosed) ? 0 : 1
    return { opacity, transform: [{ translateX: direction * offset }] }
  })
  return (
    <Animated.View
      // Beside the window it is out of the keyboard's reach: the focus would pull the map along.
      {...covered((isWanted ? whenOpen : whenClosed) < 0)}
      pointerEvents="box-none"
      style={[{ position: 'absolute', top, bottom, [side]: 0 }, slide]}
    >
      {/* A press where the buttons are about to be is not for the map. */}
      {isWanted && !hasArrived && (
        <View
          collapsable={false}
          style={[
            StyleSheet.absoluteFill,
            side === 'left'
              ? { right: whenClosed - whenOpen }
              : { left: 'auto', width: Math.max(0, BUTTON_WIDTH + whenOpen - whenClosed) },
          ]}
        />
      )}
      {children}
    </Animated.View>
  )
}
