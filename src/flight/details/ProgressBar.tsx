/*
 * Draws a horizontal bar whose inner view fills the given percentage of the track. Both take their
 * colours from the theme, and a missing progress turns the track grey, empties the fill and drops
 * the progress bar role.
 */
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { type ColorScalePath, colorToColorScale } from '@/ui/theme/colors'

type Thickness = 'slim' | 'thick'

interface ProgressBarProps {
  progress?: number // percent
  color?: ColorScalePath
  thickness?: Thickness
}

/** A flight without a known progress has a grey bar. Screen readers would take a bar without a value for a wait. */
export function ProgressBar({ progress, color = 'primary', thickness = 'slim' }: ProgressBarProps) {
  return (
    <View
      role={progress === undefined ? undefined : 'progressbar'}
      aria-valuenow={progress}
      style={styles.track(color, thickness, progress)}
    >
      <View style={styles.done(color, progress ?? 0)} />
    </View>
  )
}

const styles = StyleSheet.create(({ colors, components }) => ({
  // The primary colour has a track colour of its own; other colours use step 20 of their scale,
  // under a fill of step 100.
  track: (color: ColorScalePath, thickness: Thickness, progress?: number) => ({
    height: thickness === 'thick' ? 6 : 4,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor:
      progress === undefined
        ? colors.stroke.weak
        : color === 'primary'
          ? components.ProgressBar.backgroundColor
          : colorToColorScale(colors, color).$20,
  }),
  // The percentage is used as it comes: 150 makes the fill wider than the track, whose hidden
  // overflow cuts it off.
  done: (color: ColorScalePath, progress: number) => ({
    width: `${progress}%`,
    height: '100%',
    backgroundColor: colorToColorScale(colors, color).$100,
  }),
}))
