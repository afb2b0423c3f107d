/*
 * Stacks two blocks: the cities with the plane between them, and the times with distance and
 * duration between them. FlightDetails draws the ends of both, the second time with showMoreInfo.
 * What lies between is a column placed over the gap that the ends leave free. A block with nothing
 * to tell is left out.
 */
import { StyleSheet, View } from 'react-native'
import type { FlightRow } from '@/contract/flightRow'
import { hasRoute, hasTimes, type RowFlightDetails } from '@/flight/rowFlightDetails'
import { rowTexts } from '@/flight/rowTexts'
import type { Units } from '@/format/unitChoice'
import { Text } from '@/platform/text'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { FlightDetails } from './FlightDetails'
import { FlightProgress } from './FlightProgress'
import { distanceText } from './flightTexts'
import { Clock, Distance } from './icons'

interface RowReportProps {
  flight: FlightRow
  details: RowFlightDetails
  units: Units
  /**
   * Reaches only the cities. The times are drawn without it, because FlightDetails leaves the
   * clock times out for acr.
   */
  type: 'fnia' | 'acr'
}

/** The way and the times of a flight, with what lies between its ends in the middle. */
export function RowReport({ flight, details, units, type }: RowReportProps) {
  // Undefined for a missing or zero distance, which leaves its figure empty.
  const distance = distanceText(flight, units)
  const isTimed = hasTimes(details)
  return (
    <View style={styles.report}>
      {(hasRoute(details) || isTimed) && (
        <View>
          <FlightDetails flightDetails={details} type={type} expanded style={styles.ends} />
          <View style={[styles.middle, styles.way]}>
            <FlightProgress progress={flight.progress} maxWidth={100} />
          </View>
        </View>
      )}
      {(distance || flight.duration || isTimed) && (
        <View style={styles.figures}>
          {isTimed && <FlightDetails flightDetails={details} showMoreInfo expanded style={styles.ends} />}
          <View style={styles.middle}>
            <Figure icon={Distance}>{distance}</Figure>
            <Figure icon={Clock}>{flight.duration}</Figure>
          </View>
        </View>
      )}
    </View>
  )
}

/**
 * Without a value the icon goes but the line keeps its height of 20. A duration alone therefore
 * stays in the lower half of the 40 that both lines take.
 */
function Figure({ icon: Icon, children }: { icon: typeof Clock; children?: string | number }) {
  return (
    <View style={styles.figure}>
      {children && <Icon color={fixedPalette.gray} />}
      <Text style={rowTexts.plain}>{children}</Text>
    </View>
  )
}

/**
 * The ends are set 100 + 16 = 116 apart, which leaves 8 free on either side of this column.
 */
const middleWidth = 100

/**
 * The way starts at half height instead of stretching from top to bottom, so that the plane's
 * track lies there and not the middle of its taller box.
 */
const styles = StyleSheet.create({
  report: { gap: 12 },
  ends: { gap: middleWidth + 16 },
  middle: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: '50%',
    width: middleWidth,
    marginLeft: -middleWidth / 2,
    justifyContent: 'center',
  },
  way: { top: '50%', bottom: undefined },
  figures: { minHeight: 40, justifyContent: 'center' },
  figure: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4, height: 20 },
})
