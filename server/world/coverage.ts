import { airports } from './airports'
import type { Place } from './types'

/** Airports hear the aircraft within so many degrees of latitude; further out only satellites do. */
const reach = 3.3
const cells = new Uint8Array(360 * 180)
let filled = false

const column = (lon: number) => ((Math.floor(lon) % 360) + 360) % 360
const row = (lat: number) => Math.min(179, Math.max(0, Math.floor(lat + 90)))

function fill() {
  for (const { lat, lon, size } of airports) {
    if (size === 's') continue
    for (let y = Math.max(0, row(lat - reach)); y <= row(lat + reach); y++) {
      const width = reach / Math.max(0.05, Math.cos(((y - 89.5) * Math.PI) / 180))
      for (let x = Math.floor(lon - width); x <= lon + width; x++) cells[y * 360 + column(x)] = 1
    }
  }
  filled = true
}

/** Oceans, ice and deserts, where no receiver stands. */
export function isRemote({ lat, lon }: Place) {
  if (!filled) fill()
  return cells[row(lat) * 360 + column(lon)] === 0
}

export const isOverUnitedStates = ({ lat, lon }: Place) => lat > 25 && lat < 49 && lon > -125 && lon < -67
export const isOverAustralia = ({ lat, lon }: Place) => lat > -44 && lat < -11 && lon > 113 && lon < 154
