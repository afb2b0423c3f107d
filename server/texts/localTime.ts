import dayjs from 'dayjs'
import { dateText } from '@/i18n/dateText'
import type { Ms } from '../world/types'
import type { Language } from './language'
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

/** What the clocks of a zone show, as if it were UTC. */
const local = (at: Ms, zone: string) => at + zoneAt(zone, at).hours * hour

/** "14:05" */
export const clockText = (at: Ms, zone = 'UTC') => new Date(local(at, zone)).toISOString().slice(11, 16)

/** "Mon, 06 Jan 2025" */
export const dayText = (at: Ms, zone: string, language: Language) =>
  dateText(dayjs.utc(local(at, zone)), 'ddd, DD MMM YYYY', language)

/** "6 Jan" */
export const shortDay = (at: Ms, zone: string, language: Language) =>
  dateText(dayjs.utc(local(at, zone)), 'D MMM', language)
