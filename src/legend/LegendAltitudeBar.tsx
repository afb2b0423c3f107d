/*
 * Draws a strip of coloured segments from low to high altitude, with a scale of ticks beneath it.
 * The colours are worked out once, when the module loads. The component takes no props and is
 * memoized, so it follows its parent's redraws only when the altitude unit changes.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { getAltitudeColor } from '@/api/markers/altitudeColor'
import { geoUnits } from '@/format/geoUnits'
import { useSelector } from '@/store/hooks'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { B4 } from '@/ui/text/Type'

/**
 * Each segment stands for 1250 feet: segment 8 has the colour of 10,000 feet, the last one that of
 * 58,750.
 */
const colors = Array.from({ length: 48 }, (_, segment) => getAltitudeColor(segment * 1250))
const ticks = [0, 10, 20, 30, 40, 50] // thousands of feet

/** The colours of the altitudes, with their scale. */
export const LegendAltitudeBar = memo(() => {
  // Any unit but "ft" shows metres. The ticks are converted as thousands and get ".000" behind
  // them, except zero, which stays a bare 0.
  const unit = useSelector(state => state.settings.units.altitude)
  return (
    <View>
      <View style={styles.bar}>
        {colors.map((backgroundColor, segment) => (
          <View key={segment.toString()} style={[styles.segment, { backgroundColor }]} />
        ))}
      </View>
      <View style={styles.scale}>
        {ticks.map(tick => (
          <View key={tick} style={styles.tick}>
            <B4 color="light" style={[styles.label, { left: tick ? -20 : -1 }]}>
              {tick && `${unit === 'ft' ? tick : geoUnits.feetToMeters(tick)}.000`}
            </B4>
          </View>
        ))}
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', marginRight: 2, marginBottom: 5 },
  // Each covers the edge of the one before, so that no gap shows.
  segment: { flex: 1, height: 2, marginRight: -1 },
  scale: { flexDirection: 'row', justifyContent: 'space-between', marginRight: 2, marginBottom: 10 },
  tick: { top: -7, width: 1, height: 4, backgroundColor: fixedPalette.white },
  label: { position: 'absolute', top: 4, width: 40, fontSize: 8, lineHeight: 12 },
})
