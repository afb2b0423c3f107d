import type { FlightStation } from '@/api/parsers/flightRecord'
import { setMapInit } from '@/core/settingsSlice'
import { dispatch } from '@/store/access'

/** Switches the map to the receiver that hears a flight, after the press has been answered. */
export function showStation({ id, latitude, longitude, country, city }: FlightStation) {
  if (!id) return
  setTimeout(() => dispatch(setMapInit({ map: { sn: id, lat: latitude, lng: longitude, country, city } })))
}
