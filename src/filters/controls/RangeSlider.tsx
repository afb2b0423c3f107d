/*
 * Draws a slider with two thumbs that picks a low and a high end between min and max. One pan
 * gesture over the whole area writes the range to a shared value on the UI thread, and the
 * animated styles of the thumbs and of the span between them read it there. React state knows only
 * which thumb is held. The caller hears ranges rounded to steps, and its props flow back into the
 * shared value while no thumb is held. Moves that come through sliderKeys skip the gesture and go
 * through moveTo.
 */
import { useEffect, useMemo, useState } from 'react'
import { View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { StyleSheet } from 'react-native-unistyles'
import { scheduleOnRN } from 'react-native-worklets'
import type { FilterRange } from '@/api/constants/mapFilter'
import { t } from '@/i18n/i18n'
import { SliderThumb } from '@/ui/inputs/SliderThumb'
import { sliderKeys } from '@/ui/inputs/sliderKeys'
import { ringAround } from '@/ui/theme/ringAround'

interface RangeSliderProps {
  values: FilterRange
  min: number
  max: number
  step: number
  /** What a screen reader says of the slider. */
  label: string
  /** Called from step to step while a thumb is dragged. */
  onValuesChange(values: FilterRange): void
  /** Called when a thumb is let go. */
  onValuesChangeFinish(values: FilterRange): void
}

type Thumb = 0 | 1

const THUMB = 20
const REACH = 24 // how far from its middle a thumb is touched

/** The range with one end elsewhere. The ends may meet, but not pass each other. */
function withEnd(
  [low, high]: FilterRange,
  thumb: Thumb,
  value: number,
  min: number,
  max: number,
): FilterRange {
  'worklet'
  // The limit set by the other end is applied last, so it wins over the value: with a range of 20
  // to 60, moving thumb 0 to 75 gives 60 to 60.
  return thumb === 0
    ? [Math.min(Math.max(value, min), high), high]
    : [low, Math.max(Math.min(value, max), low)]
}

/** Chooses a range with two thumbs, which follow the finger without anything being drawn anew. */
export function RangeSlider({
  values: [low, high],
  min,
  max,
  step,
  label,
  onValuesChange,
  onValuesChangeFinish,
}: RangeSliderProps) {
  const range = useSharedValue<FilterRange>([low, high]) // between the steps during a drag
  const first = useSharedValue<FilterRange>([low, high]) // when the drag began
  const dragged = useSharedValue<Thumb>(0)
  // Pixels that the way from min to max takes up, 0 until onLayout has measured it. Drag distances
  // are divided by it.
  const width = useSharedValue(0)
  // Set as soon as a thumb is touched and cleared in onFinalize, which also runs when the gesture
  // fails, for instance because the page scrolls instead.
  const [held, setHeld] = useState<Thumb>()

  // During a drag the props are rounded to steps and arrive late, so copying them would pull the
  // thumb back from the finger. Once held is cleared the effect runs again and the thumb settles
  // on the value of the props.
  useEffect(() => {
    if (held === undefined) range.set([low, high])
  }, [low, high, held, range])

  // The gesture is kept between renders, so that setHeld does not replace it in the middle of a
  // drag. Callbacks that change with each render of the caller would have it built anew.
  const drag = useMemo(() => {
    // Pixels from the left end of the run: with 0 to 200 on 300 pixels, the value 50 lies at 75.
    const place = (value: number) => {
      'worklet'
      return ((value - min) / (max - min)) * width.value
    }
    const onSteps = ([from, to]: FilterRange): FilterRange => {
      'worklet'
      // Steps are counted from min, not from zero: with min 5 and step 10, 22 becomes 5 + 2 * 10 =
      // 25.
      const round = (value: number) => min + Math.round((value - min) / step) * step
      return [round(from), round(to)]
    }
    // The shared value serves the next lines of the gesture at once; the state reaches React later
    // and only changes how the thumb looks.
    const follow = (thumb: Thumb) => {
      'worklet'
      dragged.value = thumb
      scheduleOnRN(setHeld, thumb)
    }
    return Gesture.Pan()
      .activeOffsetX([-3, 3])
      .failOffsetY([-10, 10]) // scrolls the page
      .onBegin(({ x }) => {
        // A mere touch already shows the nearer thumb as held, if it is within reach. Which thumb
        // moves is decided in onStart.
        const [toLow, toHigh] = range.value.map(value => Math.abs(x - place(value))) as FilterRange
        if (Math.min(toLow, toHigh) < REACH) scheduleOnRN(setHeld, toLow < toHigh ? 0 : 1)
      })
      .onStart(({ x, translationX }) => {
        const [from, to] = range.value
        first.value = range.value
        // Subtracting the translation gives the place where the finger came down. With thumbs at
        // 75 and 225 the middle is 150, so a touch at 160 takes the upper one, however far away it
        // is.
        follow(x - translationX > (place(from) + place(to)) / 2 ? 1 : 0)
      })
      .onUpdate(({ translationX }) => {
        const [from, to] = first.value
        // Of two thumbs that have met the one that can go there follows.
        const free = translationX > 0 ? 1 : 0
        // Met thumbs at 50 would block each other: the lower cannot go up, nor the upper down. The
        // direction picks the thumb, and turning back past the start picks the other.
        if (from === to && translationX !== 0 && free !== dragged.value) follow(free)
        const thumb = dragged.value
        // Counted from the range at the start, because translationX is the whole way since then:
        // 30 of 300 pixels on 0 to 200 adds 20.
        const moved = first.value[thumb] + (translationX / width.value) * (max - min)
        // The shared range moves smoothly, so both sides are rounded before they are compared.
        // With step 10, going from 42 to 44 tells the caller nothing, while 44 to 46 reports 50.
        const before = onSteps(range.value)
        range.value = withEnd(first.value, thumb, moved, min, max)
        const after = onSteps(range.value)
        if (after[thumb] !== before[thumb]) scheduleOnRN(onValuesChange, after)
      })
      .onEnd(() => scheduleOnRN(onValuesChangeFinish, onSteps(range.value)))
      .onFinalize(() => scheduleOnRN(setHeld, undefined))
  }, [min, max, step, onValuesChange, onValuesChangeFinish, range, first, dragged, width])

  const span = useAnimatedStyle(() => {
    // Percentages need no measured width. On 0 to 200 a range of 50 to 150 gives 25 and 75, and as
    // right counts from the other edge it becomes 25%.
    const [from, to] = range.value.map(value => (100 * (value - min)) / (max - min)) as FilterRange
    return { left: `${from}%`, right: `${100 - to}%` }
  }, [range, min, max])

  function moveTo(thumb: Thumb, value: number) {
    // Starts from the props, as no drag is under way. A single move is complete in itself, so both
    // callbacks get it.
    const next = withEnd([low, high], thumb, value, min, max)
    onValuesChange(next)
    onValuesChangeFinish(next)
  }

  const thumb = (end: Thumb) => (
    <RangeThumb
      end={end}
      range={range}
      min={min}
      max={max}
      step={step}
      value={[low, high][end]!}
      label={`${label}, ${t(end === 0 ? 'from' : 'to')}`}
      isHeld={held === end}
      onMove={value => moveTo(end, value)}
    />
  )

  return (
    <GestureDetector gesture={drag} touchAction="pan-y">
      <View style={styles.area}>
        <View style={styles.track} />
        <View style={styles.run} onLayout={({ nativeEvent }) => width.set(nativeEvent.layout.width)}>
          <Animated.View style={[styles.span, span]} />
          {thumb(0)}
          {thumb(1)}
        </View>
      </View>
    </GestureDetector>
  )
}

interface RangeThumbProps extends Pick<RangeSliderProps, 'min' | 'max' | 'step' | 'label'> {
  end: Thumb
  range: SharedValue<FilterRange>
  /**
   * The value of the props, for screen readers and sliderKeys; the shared range places the thumb.
   */
  value: number
  isHeld: boolean
  onMove(value: number): void
}

function RangeThumb({ end, range, min, max, step, value, label, isHeld, onMove }: RangeThumbProps) {
  const place = useAnimatedStyle(
    () => ({ left: `${(100 * (range.value[end] - min)) / (max - min)}%` }),
    [range, end, min, max],
  )
  return (
    <Animated.View
      {...sliderKeys(() => value, { min, max, step }, onMove)}
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={label}
      aria-valuemin={min}
      aria-valuemax={max}
      aria-valuenow={value}
      style={[styles.thumb, place]}
    >
      <SliderThumb size={THUMB} active={isHeld} />
    </Animated.View>
  )
}

/**
 * Half a thumb of padding on the area makes up for the negative margin that centres a thumb on its
 * value, so at 0% and 100% it still ends at the area's edge.
 */
const styles = StyleSheet.create(({ colors, components }) => ({
  area: { justifyContent: 'center', height: 44, paddingHorizontal: THUMB / 2 },
  // Reaches to the outer edges of the thumbs.
  track: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: 4,
    borderRadius: 2,
    backgroundColor: components.Slider.track.backgroundColor,
  },
  run: { justifyContent: 'center', height: THUMB },
  span: { position: 'absolute', height: 4, backgroundColor: colors.primary.$100 },
  thumb: {
    position: 'absolute',
    marginLeft: -THUMB / 2,
    borderRadius: THUMB / 2,
    _web: ringAround(4),
  },
}))
