/*
 * Draws a block in place of content that is loading, sized by its props or, for a side that is
 * missing, by its own layout. The layout event fills the state, the state completes the size, and
 * the shimmer appears once both sides are known and not zero.
 */
import { type ReactNode, useState } from 'react'
import { type LayoutChangeEvent, type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { lazyPart } from '@/ui/frames/lazyPart'

const Shimmer = lazyPart(async () => (await import('./Shimmer')).Shimmer)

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
  // A given side wins over a measured one. Before the first layout a missing side stays undefined,
  // so the children or the style decide it.
  const size = { width: width ?? measured.width, height: height ?? measured.height }

  function measure({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // With width 120 given and a layout of 120 by 18, this stores 120 and 18.
    setMeasured({ width: width ?? layout.width, height: height ?? layout.height })
  }

  return (
    <View style={[styles.block, size, style]} onLayout={measure} aria-hidden>
      {children && <View style={styles.hidden}>{children}</View>}
      {animate && !!size.width && !!size.height && <Shimmer width={size.width} height={size.height} />}
    </View>
  )
}

const styles = StyleSheet.create(theme => ({
  block: { overflow: 'hidden', backgroundColor: theme.colors.stroke.weak },
  hidden: { opacity: 0 },
}))
