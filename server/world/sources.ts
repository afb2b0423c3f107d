import { isOverAustralia, isOverUnitedStates, isRemote } from './coverage'
import type { AircraftClass, Place } from './types'

/** Seconds between two positions of a source. */
const periods: Record<string, number> = {
  ADSB: 5,
  ADSBSAT: 15,
  ASDEX: 3,
  ASDI: 12,
  AUST: 10,
  ESTI: 10,
  FLARM: 5,
  HFDL: 300,
  MLAT: 8,
  OCEA: 30,
  SATE: 30,
  UAT: 5,
}

export const periodOf = (source: string) => (periods[source] ?? 5) * 1000

/** Who knows the position of an aircraft; `roll` 0 to 1 belongs to the aircraft. */
export function sourceOf(place: Place, category: AircraftClass, onGround: boolean, roll: number) {
  if (onGround) return isOverUnitedStates(place) ? 'ASDEX' : 'ADSB'
  if (isRemote(place)) {
    if (roll < 0.5) return 'ADSBSAT'
    if (roll < 0.6) return 'SATE'
    return roll < 0.7 ? 'OCEA' : 'ESTI'
  }
  const isLight = category === 'G' || category === 'H'
  if (isOverUnitedStates(place)) {
    if (isLight) return 'UAT'
    if (roll > 0.9) return 'ASDI'
  }
  if (isOverAustralia(place) && roll > 0.75) return 'AUST'
  return roll < (isLight ? 0.3 : 0.06) ? 'MLAT' : 'ADSB'
}
