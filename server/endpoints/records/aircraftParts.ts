import type { Photo, Seatmaps } from '../../contract/flightRecords'
import type { ServerSettings } from '../../settings'
import type { Aircraft, Ms } from '../../world/types'

export const photosOf = (aircraft: Aircraft, settings: ServerSettings): Photo[] =>
  aircraft.photos.map(({ file, holder, page }) => ({ th: file, ph: settings.content + page, phu: holder }))

export function seatmapsOf(
  { seatMap, seats, type }: Aircraft,
  settings: ServerSettings,
): Seatmaps | undefined {
  if (!seatMap || !seats) return undefined
  return {
    link: `${settings.webApi}/seats/${type.code.toLowerCase()}`,
    isWideBody: type.wideBody ? '1' : '0',
    seatsConf: seats,
  }
}

/** "15 years" */
export function ageOf({ firstFlight }: Aircraft, at: Ms) {
  const months = Math.max(0, Math.floor((at - Date.parse(firstFlight)) / ((365.25 * 86_400_000) / 12)))
  const [amount, unit] = months < 12 ? [months, 'month'] : [Math.floor(months / 12), 'year']
  return `${amount} ${unit}${amount === 1 ? '' : 's'}`
}
