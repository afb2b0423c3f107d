import { asSentence } from '@/i18n/asSentence'
import type { Ms } from '../world/types'
import { type Language, say, type TextKey, textIn } from './language'

/** The two greatest units: "1d 2h", "1h 33m", "44m". */
export function duration(ms: Ms, language: Language) {
  const minutes = Math.floor(Math.abs(ms) / 60_000)
  const days = Math.floor(minutes / 1440)
  const parts: [amount: number, unit: TextKey][] = [
    [days, 'dayShort'],
    [Math.floor(minutes / 60) % 24, 'hourShort'],
    [days > 0 ? 0 : minutes % 60, 'minuteShort'],
  ]
  const used = minutes > 0 ? parts.filter(([amount]) => amount > 0) : parts.slice(-1)
  return used.map(([amount, unit]) => amount + textIn(language, unit)).join(' ')
}

/** What is said of an event that lies ahead, has just been, or was a while ago. */
interface EventTexts {
  ahead: TextKey
  now: TextKey
  past: TextKey
}

/** "Landing in 44m", "In 40 seconds", "Landed", "Landed 5m ago" */
export function relative(left: Ms, texts: EventTexts, language: Language) {
  if (left <= -60_000) return say(language, texts.past, { time: duration(left, language) })
  if (left <= 0) return say(language, texts.now)
  // Airport boards know by these words that it happens right now.
  if (left < 60_000) return textIn(language, 'In_time_seconds', { time: Math.ceil(left / 1000) })
  return say(language, texts.ahead, { time: duration(left, language) })
}

/** "9 seconds ago", "2 minutes ago", "5 hours ago" */
export function ago(past: Ms, language: Language) {
  const units: [seconds: number, name: Intl.RelativeTimeFormatUnit][] = [
    [86_400, 'day'],
    [3_600, 'hour'],
    [60, 'minute'],
    [1, 'second'],
  ]
  const seconds = Math.max(1, Math.floor(past / 1000))
  const [size, name] = units.find(([size]) => seconds >= size)!
  return asSentence(new Intl.RelativeTimeFormat(language).format(-Math.floor(seconds / size), name), language)
}

/** "15 years", "3 months" */
export function age(since: Ms, at: Ms, language: Language) {
  const months = Math.max(0, Math.floor((at - since) / ((365.25 * 86_400_000) / 12)))
  const [amount, unit] = months < 12 ? [months, 'month'] : [Math.floor(months / 12), 'year']
  return new Intl.NumberFormat(language, { style: 'unit', unit, unitDisplay: 'long' }).format(amount)
}
