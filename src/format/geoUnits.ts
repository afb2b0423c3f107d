/*
 * Converts speeds, heights, distances and coordinates between units. The simple converters share
 * one rounding helper and mostly return text, while a value already in the wanted unit passes
 * through untouched. convertDistance builds on them through a table of unit pairs and adds number
 * formatting and the unit. The functions are offered together as one object at the end.
 */
import { numberText } from '@/i18n/numberText'
import { round } from './round'
import type { Units } from './unitChoice'

type Value = number | string

/**
 * round gives text with a fixed number of decimals, so kmToNauticalMiles(12) is "6.48", a string.
 * Pass it through Number before calculating with it.
 */
const scaled = (factor: number, decimals: number) => (value: Value) => round(Number(value) * factor, decimals)

const knotsToKmh = scaled(1.852, 0)
const knotsToMph = scaled(1.15078, 0)
const feetToMeters = (feet: Value, decimals = 0) => round(Number(feet) * 0.3048, decimals)
const kmToNauticalMiles = scaled(0.539956804, 2)
const kmToMiles = scaled(0.62137119, 2)
const nmToKm = scaled(1.852, 2)
const nmToMiles = scaled(1.15078, 2)
/**
 * Divides by the factor that nmToMiles multiplies with, so the two stay inverse up to rounding.
 */
const milesToNauticalMiles = (miles: Value) => round(Number(miles) / 1.15078, 2)

function knotsToUnit(knots: Value, unit: Units['speed']): Value {
  if (unit === 'mph') return knotsToMph(knots)
  // Knots come back as they were given, unrounded and perhaps as a number; the other units come
  // back as whole-number text.
  return unit === 'km/h' ? knotsToKmh(knots) : knots
}

const feetToUnit = (feet: Value, unit: Units['altitude'], decimals = 0): Value =>
  unit === 'm' ? feetToMeters(feet, decimals) : feet

/**
 * Feet per minute become metres per second: -600 / 60 * 0.3048 is -3.048, so "-3.05". A zero skips
 * this and stays the number 0, not "0.00".
 */
const feetPerMinuteToUnit = (feetPerMinute: number, unit: 'm/s' | 'ft/min'): Value =>
  feetPerMinute && unit === 'm/s' ? round((feetPerMinute / 60) * 0.3048, 2) : feetPerMinute

function kmToUnit(kilometres: Value, unit: Units['distance']): Value {
  if (unit === 'NM') return kmToNauticalMiles(kilometres)
  return unit === 'mi' ? kmToMiles(kilometres) : kilometres
}

type DistanceUnit = Units['distance']
/**
 * Lets a distance already in the user's unit take the same path, so that it is rounded like the
 * others.
 */
const same = (value: Value) => value
// Miles are never shown in kilometres.
const distanceConversions: Record<DistanceUnit, Partial<Record<DistanceUnit, (value: Value) => Value>>> = {
  NM: { NM: same, km: kmToNauticalMiles, mi: milesToNauticalMiles },
  mi: { mi: same, km: kmToMiles, NM: nmToMiles },
  km: { km: same, NM: nmToKm },
}

interface DistanceOptions<T> {
  orgValue: T
  orgUnit: DistanceUnit
  units: Pick<Units, 'distance'>
  printUnit?: boolean
  decimals?: number
}

/** A distance in the user's unit, as text; a missing value comes back as it is. */
function convertDistance<T extends Value | null | undefined>({
  orgValue,
  orgUnit,
  units,
  printUnit = true,
  decimals = 0,
}: DistanceOptions<T>): string | T {
  // Zero is a real distance and goes on; only null, undefined, an empty text and NaN return here.
  if (orgValue == null || orgValue === '' || Number.isNaN(orgValue)) return orgValue
  // The outer key is the user's unit, the inner one that of the value.
  const convert = distanceConversions[units.distance][orgUnit]
  // Without a conversion the value keeps its own unit: 5 miles for a user of kilometres give "5
  // mi". If the unit is not to be printed the result is empty, as a bare 5 would be read as
  // kilometres.
  if (!convert) return printUnit ? `${numberText(orgValue)} ${orgUnit}` : ''
  const distance = numberText(round(convert(orgValue), decimals))
  return printUnit ? `${distance} ${units.distance}` : distance
}

function toDegrees(value: number | undefined, [positive, negative]: string, width: number) {
  // The small addition takes back what the floating-point fraction lost: 10.1 degrees are 6 minutes.
  const seconds = Math.floor(Math.abs(value || 0) * 3600 + 1e-6)
  // Cuts off the fraction, so seconds never round up to 60.
  const part = (number: number, digits: number) => String(Math.floor(number)).padStart(digits, '0')
  // For 10.1 degrees there are 36360 seconds: 10 degrees, 606 % 60 = 6 minutes and 0 seconds.
  const text = `${part(seconds / 3600, width)}° ${part((seconds / 60) % 60, 2)}' ${part(seconds % 60, 2)}"`
  // Zero or a missing value lies on neither side and gets no letter.
  return value ? `${value > 0 ? positive : negative} ${text}` : text
}
const latDecimalToDegree = (latitude?: number) => toDegrees(latitude, 'NS', 2)
const lngDecimalToDegree = (longitude?: number) => toDegrees(longitude, 'EW', 3)

/** Converts what the servers send (feet, knots, kilometres, nautical miles) into other units. */
export const geoUnits = {
  round,
  knotsToKmh,
  knotsToMph,
  knotsToUnit,
  feetToMeters,
  feetToUnit,
  feetPerMinuteToUnit,
  kmToNauticalMiles,
  kmToMiles,
  kmToUnit,
  nmToKm,
  nmToMiles,
  milesToNauticalMiles,
  convertDistance,
  latDecimalToDegree,
  lngDecimalToDegree,
}
