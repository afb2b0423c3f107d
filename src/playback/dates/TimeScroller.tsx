/*
 * Turns the scroll offset of a list of rows into a number and reports each new one. The offset
 * goes two ways: into a shared value, from which the rows style themselves without a React render,
 * and, rounded to a row, into state and `onChange`. The first layout has to scroll to the start
 * before anything is shown or reported. `moveTo` only scrolls, so a change asked for through
 * `sliderKeys` is reported by the same scroll handler as a drag.
 */
import { memo, useRef, useState } from 'react'
import { type NativeScrollEvent, type NativeSyntheticEvent, View } from 'react-native'
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated'
import { StyleSheet } from 'react-native-unistyles'
import { ScrollView } from '@/platform/scroll'
import { sliderKeys } from '@/ui/inputs/sliderKeys'
import { T1 } from '@/ui/text/Type'

/**
 * A value stands in the middle at offset `value * ROW`: at offset 0 the five visible rows are -2
 * to 2, with 0 in the middle.
 */
const ROW = 60
const AROUND = 2 // rows above and below the one in the middle

interface TimeScrollerProps {
  label: string
  count: number // values from 0 on
  start: number
  onChange(value: number): void
}

/** A wheel of numbers: the one in the middle counts. */
export function TimeScroller({ label, count, start, onChange }: TimeScrollerProps) {
  const list = useRef<ScrollView>(null)
  // Begins at the start value, so the rows have the right look before the first scroll event.
  const offset = useSharedValue(start * ROW)
  const [value, setValue] = useState(start)
  const [isPlaced, setPlaced] = useState(false)

  const moveTo = (next: number, animated = true) => list.current?.scrollTo({ y: next * ROW, animated })

  function place() {
    // A later layout must not throw a turned wheel back to its start.
    if (isPlaced) return
    moveTo(start, false)
    setPlaced(true)
  }

  function scroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { y } = nativeEvent.contentOffset
    offset.set(y)
    // A list can be pulled past its ends. With 24 values, -40 rounds to row -1 and becomes 0, and
    // 1420 rounds to row 24 and becomes 23.
    const next = Math.min(Math.max(Math.round(y / ROW), 0), count - 1)
    // Many events pass over one row, which is reported once. Before placing, an event is not the
    // user's doing.
    if (next === value || !isPlaced) return
    setValue(next)
    onChange(next)
  }

  return (
    <View
      {...sliderKeys(() => value, { min: 0, max: count - 1, step: 1 }, moveTo)}
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={label}
      aria-valuemin={0}
      aria-valuemax={count - 1}
      aria-valuenow={value}
      style={styles.wheel}
    >
      <View style={styles.middle} />
      <ScrollView
        ref={list}
        snapToInterval={ROW}
        decelerationRate="fast"
        showsVerticalScrollIndicator={false}
        nestedScrollEnabled
        scrollEventThrottle={16}
        onLayout={place}
        onScroll={scroll}
        style={{ opacity: isPlaced ? 1 : 0 }}
      >
        {Array.from({ length: count + 2 * AROUND }, (_, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a place in the list.
          <Row key={index} value={index - AROUND} count={count} offset={offset} />
        ))}
      </ScrollView>
    </View>
  )
}

interface RowProps {
  value: number
  count: number
  offset: SharedValue<number>
}

const Row = memo(({ value, count, offset }: RowProps) => {
  const look = useAnimatedStyle(() => {
    // In rows, with fractions: at offset 570 the value 10 is half a row away, which gives opacity
    // 0.8 and scale 1.15.
    const distance = Math.abs(offset.get() / ROW - value)
    return {
      opacity: interpolate(distance, [0, 1, 2], [1, 0.6, 0.3], Extrapolation.CLAMP),
      transform: [{ scale: interpolate(distance, [0, 1, 2], [1.4, 0.9, 0.8], Extrapolation.CLAMP) }],
    }
  })
  // The rows beyond the values stay empty and let the first and last value reach the middle; for
  // hours they are -2, -1, 24 and 25.
  const isValue = value >= 0 && value < count
  // The row itself keeps its size: browsers bring the edges that they see to rest.
  return (
    <View style={row}>
      {isValue && (
        <Animated.View style={look}>
          <T1>{String(value).padStart(2, '0')}</T1>
        </Animated.View>
      )}
    </View>
  )
})

const row = { height: ROW, alignItems: 'center', justifyContent: 'center' } as const

const styles = StyleSheet.create(({ colors, radius }) => ({
  wheel: { width: 110, height: ROW * (1 + 2 * AROUND), borderRadius: radius.box, userSelect: 'none' },
  middle: {
    position: 'absolute',
    top: ROW * AROUND,
    width: '100%',
    height: ROW,
    borderRadius: radius.box,
    backgroundColor: colors.fill,
  },
}))
