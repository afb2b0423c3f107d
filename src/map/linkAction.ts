/*
 * Turns the target of a link into an action on the map. It returns a function and dispatches
 * nothing itself, so the caller decides when the map changes.
 */
import type { DeepLinkTarget } from '@/api/links/deepLinkTarget'
import { parseLocation } from '@/api/links/parseLocation'
import { setMapInit } from '@/core/settingsSlice'
import { dispatch } from '@/store/access'
import { updateMapFilter } from './mapFiltersSlice'
import { noEntities } from './mapMode'
import { checkAirport, checkLive, checkLocation } from './searchSlice'

function showStation(sn: string) {
  dispatch(setMapInit({ map: { sn } }))
  // The station comes after the spread, so that `noEntities` cannot clear it.
  dispatch(updateMapFilter({ ...noEntities, station: sn, flightid: null }))
}

/** What a link does on the map. Nothing when it names a page, or nothing at all. */
export function linkAction(target: DeepLinkTarget): (() => void) | undefined {
  // The first match wins: a target with both a flight and an airport goes to the flight.
  const { flightId, airport, stations } = target
  if (flightId) return () => dispatch(checkLive(flightId))
  if (airport) return () => dispatch(checkAirport(airport))
  const position = parseLocation(target.location)
  if (position) return () => dispatch(checkLocation(position))
  return stations ? () => showStation(stations) : undefined
}
