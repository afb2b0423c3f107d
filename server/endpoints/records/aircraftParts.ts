/*
 * Turns the photos and the seat map of an aircraft into the form of the contract, completing links
 * with the hosts from the settings.
 */
import type { Photo, SeatMap } from '@/contract/flightInfo'
import type { ServerSettings } from '../../settings'
import type { Aircraft } from '../../world/types'

export const photosOf = (aircraft: Aircraft, settings: ServerSettings): Photo[] =>
  aircraft.photos.map(
    ({ file, holder, page }): Photo => ({ th: file, ph: settings.content + page, phu: holder }),
  )

export function seatmapsOf(
  { seatMap, seats, type }: Aircraft,
  settings: ServerSettings,
): SeatMap | undefined {
  // Both are needed, so an aircraft with a map but no seats gets no link either.
  if (!seatMap || !seats) return undefined
  return {
    link: `${settings.webApi}/seats/${type.code.toLowerCase()}`,
    isWideBody: type.wideBody ? '1' : '0',
    seatsConf: seats,
  }
}
