/*
 * Renders the weather values of an airport with units that follow the user's settings. Every
 * renderer but the plain one for the flight category goes through withUnit, which decides what
 * happens to missing values and texts, so the conversions themselves only see numbers. The table
 * at the end ties each field to its label, icon and renderer, which share one signature so that
 * the caller need not tell them apart.
 */
import type { TextKey } from '@/i18n/i18n'
import { numberText } from '@/i18n/numberText'
import { geoUnits } from './geoUnits'
import type { Units } from './unitChoice'

type WeatherValue = number | string | null | undefined

/**
 * A weather value with its unit. A missing value comes back as it is; a text such as "--" only gets the unit.
 */
function withUnit(value: WeatherValue, unit: string, convert?: (value: number) => number | string) {
  // Zero is a reading, such as 0 degrees or calm wind, and must get past this check.
  if (!value && value !== 0) return value
  const number = Number(value)
  // A text that is not a number skips the conversion and is shown as it stands: "VRB" gives
  // "VRB°".
  return numberText(convert && !Number.isNaN(number) ? convert(number) : value) + unit
}

/**
 * 20 degrees Celsius give 20 * 1.8 + 32 = "68°F".
 */
export const renderTemp = (celsius: WeatherValue, { temperature }: Units) =>
  temperature === 'celsius'
    ? withUnit(celsius, '°C')
    : withUnit(celsius, '°F', value => Math.round(value * 1.8 + 32))

/** There is no setting for pressure: it goes with the temperature. */
export const renderPressure = (hectopascals: WeatherValue, { temperature }: Units) =>
  temperature === 'celsius'
    ? withUnit(hectopascals, ' hPa')
    : withUnit(hectopascals, ' inHg', value => Math.round(value * 0.02953))

const isShort = (metres: number) => metres < 2000
/**
 * Rounded to whole hundreds of metres: 10 miles are 16093.44 metres, so 16100.
 */
const visibilityToMeters = (miles: number) => Math.round((miles * 1609.344) / 100) * 100

export function renderVisibility(miles: WeatherValue, { distance }: Units) {
  if (distance === 'mi') return withUnit(miles, ' mi')
  if (distance === 'NM') {
    // Rounds to two decimals but leaves a number, so no zeros are added at the end: 10 miles give
    // "8.69 NM".
    return withUnit(miles, ' NM', value => Math.round((value / 1.151 + Number.EPSILON) * 100) / 100)
  }
  // The limit is applied after rounding: 1.24 miles are 1995.6 metres, rounded to 2000, and so
  // appear as "2 km".
  const metres = visibilityToMeters(Number(miles))
  // withUnit is given the miles, not the metres, so that a missing value or "--" is still
  // recognised. For "--" the metres are NaN, which is not below the limit, so it ends as "-- km".
  return isShort(metres) ? withUnit(miles, ' m', () => metres) : withUnit(miles, ' km', () => metres / 1000)
}

export function renderWindSpeed(knots: WeatherValue, { speed }: Units) {
  if (speed === 'km/h') return withUnit(knots, ' km/h', geoUnits.knotsToKmh)
  return speed === 'mph' ? withUnit(knots, ' mph', geoUnits.knotsToMph) : withUnit(knots, ' kts')
}

export const renderCloudBase = (feet: WeatherValue, { altitude }: Units) =>
  altitude === 'ft' ? withUnit(feet, ' ft') : withUnit(feet, ' m', geoUnits.feetToMeters)

/**
 * Pads to three digits, so that 0 becomes "000°".
 */
export const renderWindDirection = (degrees: WeatherValue) =>
  withUnit(degrees, '°', value => String(value).padStart(3, '0'))

interface WeatherLabel {
  label: TextKey
  /**
   * '' for fields without an icon.
   */
  icon: string // '' for none; "weather" is chosen by the condition
  render(value: WeatherValue, units: Units): WeatherValue
}

/** The weather fields of an airport in the order in which its page shows them. */
export const weatherLabels: Record<string, WeatherLabel> = {
  iconweather: { label: 'weather', icon: 'weather', render: renderTemp },
  cbase: { label: 'cloudBase', icon: 'WiCloudUp', render: renderCloudBase },
  dewp: { label: 'dewPoint', icon: 'WiDewpoint', render: renderTemp },
  qnh: { label: 'pressure', icon: 'WiBarometer', render: renderPressure },
  wspd: { label: 'windSpeed', icon: 'WiWindy', render: renderWindSpeed },
  wdir: { label: 'windDir', icon: 'WiWindDeg', render: renderWindDirection },
  visib: { label: 'visibility', icon: '', render: renderVisibility },
  fltcat: { label: 'allowedFlightCategory', icon: '', render: value => value },
}
