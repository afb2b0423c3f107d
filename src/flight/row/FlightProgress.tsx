/*
 * Draws a thin track with a plane on it, and colours the part already flown. The parsed percentage
 * places the plane, the coloured part and the optional value alike. Without a usable percentage
 * the plane is grey and centred, and the other two are left out.
 */
import { type DimensionValue, StyleSheet, View } from 'react-native'
import { Text } from '@/platform/text'
import { Flight } from '@/ui/icons/icons'

const trackColor = '#c2c9c7'
const doneColor = '#87bf45'

// The plane's size, how far its middle lies from its left edge, and what it keeps clear of the track's ends.
const sizes = {
  l: { plane: 25, middle: 13, inset: [10, 10], restingInset: [11, 13] },
  s: { plane: 15, middle: 7.5, inset: [6, 6], restingInset: [7.5, 7.5] },
  xs: { plane: 10, middle: 5, inset: [4, 4], restingInset: [5, 5] },
} as const

interface FlightProgressProps {
  progress?: number | string // percent
  maxWidth?: DimensionValue
  showProgressValue?: boolean
  size?: keyof typeof sizes
}

/** A plane on its way. Without a known progress it rests in the middle. */
export function FlightProgress({
  progress,
  maxWidth,
  showProgressValue = false,
  size = 'l',
}: FlightProgressProps) {
  const { plane, middle, inset, restingInset } = sizes[size]
  // Cuts off decimals, so "45.7" gives 45. A missing progress becomes the text "undefined" and
  // then NaN.
  const percent = Number.parseInt(String(progress), 10)
  // Comparing NaN gives false, so this rejects missing and unreadable values as well as -1 and
  // below, while 0 counts as valid.
  const isValid = percent > -1
  // The plane moves within a strip shorter than the track. On a track 100 wide, size l runs from
  // 10 to 90, so the plane's middle is at 10 for 0 percent and at 90 for 100.
  const [left, right] = isValid ? inset : restingInset
  // Past 75 percent the value is drawn 40 back from its point, which keeps it from running over
  // the right edge.
  return (
    <View style={[styles.box, { maxWidth }]}>
      <View style={styles.track} />
      {isValid && <View style={[styles.done, { width: `${percent}%` }]} />}
      <View style={[styles.strip, { left, right }]}>
        <View
          style={{
            position: 'absolute',
            left: isValid ? `${percent}%` : '50%',
            top: 1 - plane / 2,
            marginLeft: -middle,
            transform: [{ rotate: '90deg' }], // the drawing heads upwards
          }}
        >
          <Flight width={plane} color={isValid ? doneColor : trackColor} />
        </View>
      </View>
      {showProgressValue && isValid && (
        <Text style={[styles.value, { left: `${percent}%`, marginLeft: percent > 75 ? -40 : 5 }]}>
          {`(${percent}%)`}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  box: { width: '100%', height: 29 },
  track: { height: 2, backgroundColor: trackColor },
  done: { position: 'absolute', top: 0, left: 0, height: 2, backgroundColor: doneColor },
  strip: { position: 'absolute', top: 0 },
  value: { position: 'absolute', top: 12, fontSize: 12, color: trackColor },
})
