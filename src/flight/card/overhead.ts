import type { FlightRecord } from '@/api/parsers/flightRecord'
import { geoUnits } from '@/format/geoUnits'
import type { Units } from '@/format/unitChoice'
import { travel } from '@/geo/geometry'
import { distance } from '@/geo/region'
import type { LatLng } from '@/platform/capabilities'

type Aircraft = Pick<FlightRecord, 'latitude' | 'longitude' | 'heading' | 'altitude'>

const lowest = { ft: 650, m: 200 }
// Nautical miles.
const NEAR = 50
const APPROACHING = 250

/** Whether the user could find an aircraft in the sky: it is near, or comes near on its heading. */
export function isOverhead(
  { latitude, longitude, heading, altitude = 0 }: Aircraft,
  user: LatLng,
  unit: Units['altitude'],
) {
  if (!latitude || !longitude || !heading) return false
  if (Number(geoUnits.feetToUnit(altitude, unit)) < lowest[unit]) return false

  const gap = distance(latitude, longitude, user.latitude, user.longitude)
  if (gap < NEAR || gap >= APPROACHING) return gap < NEAR
  const ahead = travel({ latitude, longitude }, heading, Number(geoUnits.nmToKm(gap - 40)))
  return distance(ahead.latitude, ahead.longitude, user.latitude, user.longitude) <= NEAR
}
