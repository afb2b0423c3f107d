import type { Ms } from '../world/types'

/** The two greatest units: "1d 2h", "1h 33m", "44m". */
export function duration(ms: Ms) {
  const minutes = Math.floor(Math.abs(ms) / 60_000)
  const parts = [
    [Math.floor(minutes / 1440), 'd'],
    [Math.floor(minutes / 60) % 24, 'h'],
    [minutes % 60, 'm'],
  ] as const
  const used = parts.filter(([amount]) => amount > 0).slice(0, 2)
  const text = used
    .filter(([, unit]) => used[0]?.[1] !== 'd' || unit !== 'm')
    .map(([amount, unit]) => amount + unit)
  return text.join(' ') || '0m'
}

/**
 * "Departs in 35m", "Departed 1h 33m ago". Airport boards read the word "second" as "happens right now",
 * so that no text of the past may hold it.
 */
export function relative(left: Ms, ahead: string, past: string) {
  if (left <= 0) return left > -60_000 ? `${past} just now` : `${past} ${duration(left)} ago`
  if (left < 60_000) return `In ${Math.ceil(left / 1000)} seconds`
  return `${ahead} in ${duration(left)}`
}

/** "9 seconds ago", "2 minutes ago", "5 hours ago" */
export function ago(past: Ms) {
  const units: [seconds: number, name: string][] = [
    [86_400, 'day'],
    [3_600, 'hour'],
    [60, 'minute'],
    [1, 'second'],
  ]
  const seconds = Math.max(1, Math.floor(past / 1000))
  const [size, name] = units.find(([size]) => seconds >= size)!
  const amount = Math.floor(seconds / size)
  return `${amount} ${name}${amount === 1 ? '' : 's'} ago`
}
