import { type ReactNode, useId, useState } from 'react'
import { type LayoutChangeEvent, type StyleProp, View, type ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import Svg, { LinearGradient, Rect, Stop } from 'react-native-svg'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'

export interface SkeletonProps {
  width?: number
  height?: number
  animate?: boolean
  style?: StyleProp<ViewStyle>
  /** Laid out but not shown: the block takes their size. */
  children?: ReactNode
}

/** Holds the place of something that is still loading. */
export function Skeleton({ width, height, animate = true, style, children }: SkeletonProps) {
  const [measured, setMeasured] = useState<{ width?: number; height?: number }>({})
  const size = { width: width ?? measured.width, height: height ?? measured.height }

  function measure({ nativeEvent: { layout } }: LayoutChangeEvent) {
    setMeasured({ width: width ?? layout.width, height: height ?? layout.height })
  }

  return (
    <View style={[styles.block, size, style]} onLayout={measure} aria-hidden>
      {children && <View style={styles.hidden}>{children}</View>}
      {animate && !!size.width && !!size.height && <Shimmer width={size.width} height={size.height} />}
    </View>
  )
}

/** A light that sweeps across the block. */
function Shimmer({ width, height }: { width: number; height: number }) {
  const { colors } = useUnistyles().theme
  const gradient = useId()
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

const styles = StyleSheet.create(theme => ({
  block: { overflow: 'hidden', backgroundColor: theme.colors.stroke.weak },
  hidden: { opacity: 0 },
}))
