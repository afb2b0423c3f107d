import type { ReactNode } from 'react'
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated'
import { StyleSheet } from 'react-native-unistyles'
import { covered } from '@/platform/covered'

interface SummaryLayerProps {
  sheet: SharedValue<number> // 0 low, 1 pulled up
  isExpanded: boolean
  children: ReactNode
}

/** Covers the content of the low sheet, and gives way to it as the sheet is pulled up. */
export function SummaryLayer({ sheet, isExpanded, children }: SummaryLayerProps) {
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(sheet.value, [0, 1], [1, 0], Extrapolation.CLAMP),
  }))
  return (
    <Animated.View
      {...covered(isExpanded)}
      pointerEvents={isExpanded ? 'none' : 'auto'}
      style={[styles.layer, fade]}
    >
      {children}
    </Animated.View>
  )
}

const styles = StyleSheet.create(({ colors, spacing }) => ({
  layer: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    zIndex: 1,
    paddingHorizontal: spacing.$4,
    backgroundColor: colors.background,
  },
}))
