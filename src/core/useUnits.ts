/*
 * Binds the formatting functions to the units in the settings, so that components pass plain
 * values and get texts. `useUnits` builds the set of formatters from the store, and
 * `useFlightNumber` uses its `designators` to choose which number of a flight is shown.
 */
import { useMemo } from 'react'
import type { FlightRecord } from '@/api/parsers/flightRecord'
import { geoUnits } from '@/format/geoUnits'
import type { Units } from '@/format/unitChoice'
import {
  formatAltitude,
  formatDesignator,
  formatDistance,
  formatSpeed,
  formatVerticalSpeed,
  verticalSpeedUnit,
} from '@/format/units'
import { t } from '@/i18n/i18n'
import { inCapitals } from '@/i18n/inCapitals'
import { useSelector } from '@/store/hooks'

type Value = number | null | undefined

function unitFormatters(units: Units) {
  // Only null and undefined count as missing: 0 is a real coordinate, on the equator or the prime
  // meridian.
  const coordinate = (degreesText: (value: number) => string) => (value: Value) => {
    if (value == null) return undefined
    return units.latlng === 'decimals' ? geoUnits.round(value, 3) : degreesText(value)
  }
  const designators = (icao?: string, iata?: string) => formatDesignator(icao, iata, units.designator)
  return {
    altitude: (feet: Value, fallback?: string, decimals?: number) =>
      formatAltitude(feet, units.altitude, fallback, decimals),
    distance: (kilometres: Value, fallback?: string, decimals?: number) =>
      formatDistance(kilometres, units.distance, fallback, decimals),
    speed: (knots: Value, fallback?: string) => formatSpeed(knots, units.speed, fallback),
    // Has no setting of its own but follows the altitude: with altitude in 'm' the unit is 'm/s'.
    verticalSpeed: (feetPerMinute: Value, fallback?: string) =>
      formatVerticalSpeed(feetPerMinute, units.altitude, fallback),
    designator: (icao?: string, iata?: string) => designators(icao, iata).primary,
    designators,
    latitude: coordinate(geoUnits.latDecimalToDegree),
    longitude: coordinate(geoUnits.lngDecimalToDegree),
    units: { ...units, verticalSpeed: verticalSpeedUnit(units.altitude) },
  }
}

/** The formatters in the user's units. */
export function useUnits() {
  const units = useSelector(state => state.settings.units)
  // The formatters stay the same objects until the units change, so they can be listed as
  // dependencies.
  return useMemo(() => unitFormatters(units), [units])
}

type NumberedFlight = Pick<FlightRecord, 'isBlocked' | 'callsign' | 'flightNumber' | 'modeS'> & {
  aircraft: Pick<FlightRecord['aircraft'], 'registration'>
}

interface ShownNumbers {
  flightNumber?: string
  primary?: string
  secondary?: string
}

/** The flight number to show by the user's designator, also of further flights. */
export function useFlightNumber(flight?: NumberedFlight) {
  const { designators } = useUnits()

  function numbersOf(record?: NumberedFlight): ShownNumbers {
    if (!record) return {}
    // Returns before any identifier is read, so `primary` and `secondary` stay undefined for a
    // blocked flight.
    if (record.isBlocked) return { flightNumber: inCapitals(t('blocked')) }
    const { callsign, flightNumber, aircraft, modeS } = record
    // The callsign takes the place of the ICAO number; an empty one gives way to it too.
    const { primary, secondary } = designators(callsign || flightNumber.icao, flightNumber.iata)
    // Only `flightNumber` falls back to the aircraft; `primary` shows whether there was a real
    // number.
    return { flightNumber: primary || aircraft.registration || modeS, primary, secondary }
  }
  return { ...numbersOf(flight), getFlightNumber: (other?: NumberedFlight) => numbersOf(other).flightNumber }
}
