/*
 * Wraps the slider of react-native-awesome-slider, adding accessibility attributes, key handling
 * and the theme's colours. The thumb follows a shared value, the owner's `progress` or one made
 * here, while `value` is the number the owner holds. A drag passes through `slide` and `change`,
 * keys through `moveTo`, and both report by `setValue`, then `onChange`, with `onSlideComplete`
 * last. While a drag lasts, changes of `value` do not move the thumb, so that owner and finger
 * don't fight over it.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import type { AwesomeSliderProps } from 'react-native-awesome-slider'
import { type SharedValue, useSharedValue } from 'react-native-reanimated'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { drags } from '@/platform/drags'
import { lazyPart } from '@/ui/frames/lazyPart'
import { type ColorScalePath, colorToColorScale } from '@/ui/theme/colors'
import { ringAround } from '@/ui/theme/ringAround'
import { SliderThumb } from './SliderThumb'
import { sliderKeys } from './sliderKeys'
import { useToldValue } from './useToldValue'

const AwesomeSlider = lazyPart<AwesomeSliderProps>(
  async () => (await import('react-native-awesome-slider')).Slider,
)

/**
 * What a caller may hand straight to the library. It is spread last and so replaces what `Slider`
 * sets there: an `onSlidingStart` given this way would keep `slide(true)` from running. Use
 * `onSlideStart` to listen.
 */
type Passed = Omit<
  AwesomeSliderProps,
  'progress' | 'minimumValue' | 'maximumValue' | 'bubble' | 'renderBubble' | 'testID'
>

interface SliderProps extends Partial<Passed> {
  /** Shown while the user is not sliding. */
  value?: number
  /** The thumb's position: its owner may move the thumb without redrawing the slider. */
  progress?: SharedValue<number>
  setValue: (value: number) => void
  min?: number
  max?: number
  onChange?: (value: number) => void
  onSlideStart?: () => void
  onSlideComplete?: (value: number) => void
  sliderHeight?: number
  thumbWidth?: number
  showBubble?: boolean
  bubble?: (value: number) => string
  /** Stands in place of the bubble when `showBubble` is not set. */
  renderBubble?: () => ReactNode
  disabled?: boolean
  color?: ColorScalePath
  accessibilityLabel: string
  testID?: string
}

const rounded = (value: number) => String(Math.round(value))

export function Slider({
  value: ownersValue,
  progress: ownersProgress,
  setValue,
  min = 0,
  max = 100,
  onChange,
  onSlideStart,
  onSlideComplete,
  sliderHeight = 4,
  thumbWidth = 20,
  showBubble = false,
  bubble = rounded,
  renderBubble = () => null,
  disabled = false,
  color = 'primary',
  accessibilityLabel,
  testID,
  ...passed
}: SliderProps) {
  const { colors, components, typography } = useUnistyles().theme
  const scale = colorToColorScale(colors, color)
  const value = ownersValue ?? 0
  const ownProgress = useSharedValue(value)
  const progress = ownersProgress ?? ownProgress
  // The size of one step, for the keys and for `useToldValue`. A range of 0 to 10 with `steps` 5
  // gives 2; without `steps` the range is cut into 100 parts.
  const step = (max - min) / (passed.steps ?? 100)
  const told = useToldValue(progress, step)
  const minimum = useSharedValue(min)
  const maximum = useSharedValue(max)
  const [active, setActive] = useState(false)
  // A ref beside the `active` state: the effect below must read the present state of the drag
  // without running again when it changes, whereas `active` redraws the thumb with its halo.
  const sliding = useRef(false)

  useEffect(() => {
    minimum.set(min)
    maximum.set(max)
  }, [min, max, minimum, maximum])

  useEffect(() => {
    // The thumb stays under the user's finger.
    if (!sliding.current) progress.set(value)
  }, [value, progress])

  function slide(isSliding: boolean) {
    sliding.current = isSliding
    setActive(isSliding)
  }

  function change(next: number) {
    setValue(next)
    onChange?.(next)
  }

  // Keys do not drag the library's thumb, so it is placed here first. Each key move counts as
  // finished at once: `onSlideComplete` follows the change, and `onSlideStart` is not called.
  function moveTo(next: number) {
    progress.set(next)
    change(next)
    onSlideComplete?.(next)
  }

  const keys = sliderKeys(() => progress.get(), { min, max, step }, moveTo)

  return (
    <View
      {...(!disabled && keys)}
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={accessibilityLabel}
      aria-disabled={disabled}
      aria-valuemin={min}
      aria-valuemax={max}
      aria-valuenow={ownersValue ?? told}
      aria-valuetext={bubble(ownersValue ?? told)}
      testID={testID}
      style={styles.slider}
    >
      <AwesomeSlider
        progress={progress}
        minimumValue={minimum}
        maximumValue={maximum}
        sliderHeight={sliderHeight}
        // As high as its track, also on phones.
        style={{ flex: 0 }}
        containerStyle={{ borderRadius: sliderHeight / 2 }}
        panHitSlop={{ top: 20, bottom: 20, left: thumbWidth / 2, right: thumbWidth / 2 }}
        theme={{
          minimumTrackTintColor: scale.$100,
          disableMinTrackTintColor: colors.stroke.strong,
          maximumTrackTintColor: disabled ? colors.stroke.weak : components.Slider.track.backgroundColor,
          cacheTrackTintColor: scale.$5,
          heartbeatColor: scale.$20,
          bubbleBackgroundColor: colors.gray.$100,
        }}
        bubble={bubble}
        bubbleTextStyle={{ ...typography.text.b2, color: colors.background }}
        bubbleTranslateY={-35}
        // The marks are too thin to be seen. After a tap, a slider that snaps to its steps follows its owner
        // only when one of these settings changes.
        markWidth={value * 1e-9}
        thumbWidth={thumbWidth}
        thumbTouchSize={thumbWidth * 2}
        renderThumb={() => (
          <SliderThumb size={thumbWidth} active={active} disabled={disabled} color={color} />
        )}
        renderBubble={showBubble ? undefined : renderBubble}
        disable={disabled}
        {...drags.sideways}
        onSlidingStart={() => {
          slide(true)
          onSlideStart?.()
        }}
        onValueChange={change}
        onSlidingComplete={final => {
          // The drag ends before the owner is told, so a new `value` set in `onSlideComplete`
          // reaches the thumb.
          slide(false)
          onSlideComplete?.(final)
        }}
        {...passed}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  // The ring of the focus goes around the thumb too.
  slider: {
    borderRadius: 2,
    _web: ringAround(14),
  },
})
