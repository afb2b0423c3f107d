/*
 * Shows one weather layer as a row with picture, name and switch, and below it, while the layer is
 * on, the sliders for opacity and altitude and the time of its data. The slider positions are kept
 * here as local state and move with the finger; the parent hears of a value only when a slide is
 * complete. Whether the layer is on belongs to the parent alone, which has to answer onChange with
 * a new isSelected.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { capitalize } from '@/i18n/capitalize'
import { t } from '@/i18n/i18n'
import { CachedImage } from '@/platform/images'
import { Slider } from '@/ui/inputs/Slider'
import { Switch } from '@/ui/inputs/Switch'
import { Flex } from '@/ui/layout/Flex'
import { B1, B3 } from '@/ui/text/Type'

/**
 * The range and step are in the layer's own units, and so are the values given to
 * onAltitudeChange. The multiplier serves display only: with 1 to 51 and 1000, the ends read
 * 1000ft and 51000ft while the parent receives numbers such as 30.
 */
export interface AltitudeConfig {
  min: number
  max: number
  step: number
  multiplier: number // feet of one unit
}

/**
 * Opacity can be set unless hasOpacity is false, whereas the altitude slider needs both
 * hasAltitude and a config. The text in updated is shown as it comes, and its line is left out
 * when there is none.
 */
interface WeatherLayerOptionProps {
  label: string
  imageUrl: string
  isSelected: boolean
  onChange(): void
  hasOpacity?: boolean
  opacity?: number
  onOpacityChange?(opacity: number): void
  hasAltitude?: boolean
  altitude?: number
  altitudeConfig?: AltitudeConfig
  onAltitudeChange?(altitude: number): void
  updated?: string
}

/** A weather layer with its switch; what can be set of it shows while it is on. */
export function WeatherLayerOption({
  label,
  imageUrl,
  isSelected,
  onChange,
  hasOpacity = true,
  opacity: givenOpacity = 0.5,
  onOpacityChange,
  hasAltitude = false,
  altitude: givenAltitude,
  altitudeConfig,
  onAltitudeChange,
  updated,
}: WeatherLayerOptionProps) {
  // They outlive the sliders, which go while the layer is off.
  const [opacity, setOpacity] = useState(givenOpacity)
  // The given values count only at the first render, as with any useState. A later change of the
  // props, for instance by a reset of the layer's options, does not move the sliders while this
  // row stays mounted.
  const [altitude, setAltitude] = useState(givenAltitude)
  return (
    <Flex>
      <Flex row align="center" justify="space-between" gap="$2">
        <Flex row align="center" gap="$2" shrink={1}>
          <CachedImage source={{ uri: imageUrl }} contentFit="cover" style={styles.picture} />
          <B1 style={styles.label}>{label}</B1>
        </Flex>
        <Flex row align="center" style={styles.switch}>
          <Switch accessibilityLabel={label} value={isSelected} onChange={onChange} />
        </Flex>
      </Flex>
      {isSelected && (
        <Flex gap="$2" pt="$2" pb="$4">
          {hasOpacity && (
            <>
              <B3 bold>{capitalize(t('opacity'))}</B3>
              <Flex justify="center" style={styles.slider}>
                <Slider
                  accessibilityLabel={`${label}: ${t('opacity')}`}
                  value={opacity}
                  setValue={setOpacity}
                  min={0.01}
                  max={1}
                  steps={20}
                  forceSnapToStep
                  showBubble
                  bubble={percent}
                  onSlideComplete={onOpacityChange}
                />
              </Flex>
            </>
          )}
          {hasAltitude && altitudeConfig && (
            <AltitudeSlider
              label={label}
              {...altitudeConfig}
              value={altitude}
              setValue={setAltitude}
              onSlideComplete={onAltitudeChange}
            />
          )}
          {!!updated && (
            <B3 weak align="center">
              {updated}
            </B3>
          )}
        </Flex>
      )}
    </Flex>
  )
}

/**
 * Takes a share of one: the lowest opacity of 0.01 reads 1%, and 0.0595 reads 6%.
 */
const percent = (share: number) => `${Math.round(share * 100)}%`

interface AltitudeSliderProps extends AltitudeConfig {
  label: string
  value?: number
  setValue(altitude: number): void
  onSlideComplete?(altitude: number): void
}

/**
 * What is left in the rest object, namely value, setValue and onSlideComplete, goes to the slider
 * untouched. The slider wants a number of steps, not their size: 100 to 450 by 50 gives 7. A range
 * that is no multiple of the step is cut down to a whole number, so 60 to 300 by 50 gives 4 and
 * not 4.8. The bubble shows feet, so 350 with a multiplier of 100 reads 35000.
 */
function AltitudeSlider({ label, min, max, step, multiplier, ...slider }: AltitudeSliderProps) {
  return (
    <>
      <B3 bold>{capitalize(t('altitude'))}</B3>
      <Flex row justify="space-between">
        <B3>{`${min * multiplier}ft`}</B3>
        <B3>{`${max * multiplier}ft`}</B3>
      </Flex>
      <Flex justify="center" style={styles.slider}>
        <Slider
          accessibilityLabel={`${label}: ${t('altitude')}`}
          {...slider}
          min={min}
          max={max}
          steps={Math.trunc((max - min) / step)}
          forceSnapToStep
          showBubble
          bubble={value => String(Math.round(value * multiplier))}
        />
      </Flex>
    </>
  )
}

/**
 * Picture and switch share a height of 48, which keeps both centred on one line.
 */
const styles = StyleSheet.create(theme => ({
  picture: { width: 48, height: 48, borderRadius: theme.radius.image },
  label: { flexShrink: 1 },
  switch: { height: 48 },
  slider: { height: 40 },
}))
