/*
 * Draws an endless sweep of light: an SVG gradient as large as the block slides across it in the
 * theme's colours. The view is positioned absolutely and moves past both edges, so the parent has
 * to clip it, as the skeleton's block does.
 */
import { useId } from 'react'
import Animated from 'react-native-reanimated'
import Svg, { LinearGradient, Rect, Stop } from 'react-native-svg'
import { useUnistyles } from 'react-native-unistyles'

/** A light that sweeps across the block. */
export function Shimmer({ width, height }: { width: number; height: number }) {
  const { colors } = useUnistyles().theme
  // The fill finds its gradient by id, so every instance on a page needs its own.
  const gradient = useId()
  // At width 200 it travels from -200 to 200, which is 400 points in 800 ms, and starts again.
  const sweep = {
    animationName: {
      from: { transform: [{ translateX: -width }] },
      to: { transform: [{ translateX: width }] },
    },
    animationDuration: 800,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  } as const
  return (
    <Animated.View style={[{ position: 'absolute', top: 0, left: 0 }, sweep]}>
      <Svg width={width} height={Math.ceil(height)}>
        <LinearGradient id={gradient}>
          <Stop offset={0} stopColor={colors.stroke.weak} />
          <Stop offset={0.5} stopColor={colors.fill} />
          <Stop offset={1} stopColor={colors.stroke.weak} />
        </LinearGradient>
        <Rect width="100%" height="100%" fill={`url(#${gradient})`} />
      </Svg>
    </Animated.View>
  )
}
