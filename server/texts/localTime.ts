import type { Ms } from '../world/types'
import { zoneNames } from './zoneNames'

interface ZoneNow {
  /** Hours from UTC, such as 5.75. */
  hours: number
  /** "GMT", "JST"; "+0845" where no name is in use. */
  short: string
  /** "Greenwich Mean Time" */
  long: string
}

const hour = 3_600_000
const known = new Map<string, ZoneNow>()

/** Offset and names of a time zone, daylight saving of that moment included. */
export function zoneAt(zone: string, at: Ms): ZoneNow {
  // Offsets change on the full quarter of an hour at the earliest.
  const key = `${zone} ${Math.floor(at / (hour / 4))}`
  const found = known.get(key)
  if (found) return found
  if (known.size > 20_000) known.clear()
  const hours = offset(zone, at)
  const long = name(zone, at, 'en-US', 'long')
  const value = { hours, short: zoneNames.get(long) ?? shortName(zone, at, hours), long }
  known.set(key, value)
  return value
}

const formats = new Map<string, Intl.DateTimeFormat>()

function name(zone: string, at: Ms, locale: string, style: 'short' | 'long' | 'longOffset') {
  const key = `${zone} ${locale} ${style}`
  let format = formats.get(key)
  if (!format) {
    format = new Intl.DateTimeFormat(locale, { timeZone: zone, timeZoneName: style, day: 'numeric' })
    formats.set(key, format)
  }
  return format.formatToParts(at).find(part => part.type === 'timeZoneName')!.value
}

function offset(zone: string, at: Ms) {
  const [, sign, hours, minutes] = /([+-])(\d\d):(\d\d)/.exec(name(zone, at, 'en-US', 'longOffset')) ?? []
  return sign ? (sign === '-' ? -1 : 1) * (Number(hours) + Number(minutes) / 60) : 0
}

/** Each form of English only has abbreviations for the zones of its own part of the world. */
function shortName(zone: string, at: Ms, hours: number) {
  for (const locale of ['en-GB', 'en-US', 'en-AU']) {
    const short = name(zone, at, locale, 'short')
    if (!/^(GMT|UTC)[+-]/.test(short)) return short
  }
  const minutes = Math.round((Math.abs(hours) % 1) * 60)
  const whole = String(Math.floor(Math.abs(hours))).padStart(2, '0')
  return `${hours < 0 ? '-' : '+'}${whole}${minutes ? String(minutes).padStart(2, '0') : ''}`
}

const days = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat']
const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec']
const two = (value: number) => String(value).padStart(2, '0')
const local = (at: Ms, zone: string) => new Date(at + zoneAt(zone, at).hours * hour)

/** "14:05" */
export function clockText(at: Ms, zone = 'UTC') {
  const date = local(at, zone)
  return `${two(date.getUTCHours())}:${two(date.getUTCMinutes())}`
}

/** "Mon" */
export const weekday = (at: Ms, zone = 'UTC') => days[local(at, zone).getUTCDay()]!

/** "Mon, 06 Jan 2025" */
export function dayText(at: Ms, zone = 'UTC') {
  const date = local(at, zone)
  return `${days[date.getUTCDay()]}, ${two(date.getUTCDate())} ${months[date.getUTCMonth()]} ${date.getUTCFullYear()}`
}

/** "6 Jan" */
export function shortDay(at: Ms, zone = 'UTC') {
  const date = local(at, zone)
  return `${date.getUTCDate()} ${months[date.getUTCMonth()]}`
}
