/*
 * Puts flight values into the user's units as text with the unit behind. Each formatter first asks
 * whether the value is present, then converts it through geoUnits and leaves the joining to
 * withUnit. A missing value yields the caller's fallback with the unit, or undefined. Designators
 * have no unit and are only put in order of preference.
 */
import { numberText } from '@/i18n/numberText'
import { geoUnits } from './geoUnits'
import type { Designator, Units } from './unitChoice'

type Value = number | null | undefined

// 0 is a value; without a value the fallback text takes its place, or nothing is shown at all.
function withUnit(text: string | number | false, unit: string, fallback?: string) {
  // Only false marks a missing value, so a converted 0 is still shown.
  const shown = text === false ? fallback : text
  return shown === undefined ? undefined : `${numberText(shown)} ${unit}`
}
/**
 * Narrows the type as well, so the conversions behind && receive a plain number.
 */
const isPresent = (value: Value): value is number => value != null && !Number.isNaN(value)

export const formatAltitude = (
  feet: Value,
  unit: Units['altitude'] = 'ft',
  fallback?: string,
  decimals = 0,
) => withUnit(isPresent(feet) && geoUnits.round(geoUnits.feetToUnit(feet, unit), decimals), unit, fallback)

/**
 * 100 km in NM convert to "54.00" and are shown as "54.00 NM".
 */
export const formatDistance = (
  kilometres: Value,
  unit: Units['distance'] = 'km',
  fallback?: string,
  decimals = 2,
) =>
  withUnit(
    isPresent(kilometres) && geoUnits.round(geoUnits.kmToUnit(kilometres, unit), decimals),
    unit,
    fallback,
  )

/**
 * Knots are not rounded here; km/h and mph arrive as whole numbers.
 */
export const formatSpeed = (knots: Value, unit: Units['speed'] = 'kts', fallback?: string) =>
  withUnit(isPresent(knots) && geoUnits.knotsToUnit(knots, unit), unit, fallback)

/**
 * There is no setting for vertical speed: feet of altitude bring ft/min, metres bring m/s.
 */
export const verticalSpeedUnit = (altitudeUnit: Units['altitude']) =>
  altitudeUnit === 'ft' ? 'ft/min' : 'm/s'

export function formatVerticalSpeed(
  feetPerMinute: Value,
  altitudeUnit: Units['altitude'] = 'ft',
  fallback?: string,
) {
  const unit = verticalSpeedUnit(altitudeUnit)
  return withUnit(
    isPresent(feetPerMinute) && geoUnits.feetPerMinuteToUnit(feetPerMinute, unit),
    unit,
    fallback,
  )
}

/** The code in the user's system, else the other one; `secondary` is the other code when it differs. */
export function formatDesignator(icao?: string, iata?: string, designator: Designator = 'iata') {
  const [preferred, other] = designator === 'iata' ? [iata, icao] : [icao, iata]
  // || passes over empty codes as well as undefined ones, and two empty codes end as undefined.
  const primary = preferred || other || undefined
  return { primary, secondary: other && other !== primary ? other : undefined }
}
