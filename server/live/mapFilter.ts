/*
 * Decides which aircraft belong on the map, with one predicate for the user's filters and one for
 * the region or receiver. Both are built once per query and then run for each aircraft, so lookups
 * that depend only on the query stay outside the inner function. Different filters must all pass,
 * while the values within one filter are alternatives.
 */
import { diversionOf, lateFrom } from '../texts/flightStatus'
import type { Flight, Ms, Position, Receiver, World } from '../world/types'
import type { Bounds, MapQuery, Range } from './mapQuery'

export interface Seen {
  flight: Flight
  position: Position
}

/**
 * A region from west 170 to east -170 crosses the 180th meridian: 175 passes as it is at least
 * 170, -175 as it is at most -170, and 0 fails both.
 */
function isWithin({ north, east, south, west }: Bounds, { lat, lon }: Position) {
  if (lat > north || lat < south) return false
  // Equal edges mean the whole circle, not a strip without width.
  if (east === west) return true
  // West of the 180th meridian the longitudes go on below 0.
  return west < east ? lon >= west && lon <= east : lon >= west || lon <= east
}

/** The region or the receiver that the map shows. */
export function inScope(world: World, { bounds, station }: MapQuery) {
  const receiver: Receiver | undefined = station ? world.receiver(station) : undefined
  return ({ position }: Seen) => {
    if (bounds && !isWithin(bounds, position)) return false
    // A station that the world does not know shows nothing, instead of falling back to the whole
    // map.
    return !station || (receiver !== undefined && world.hears(receiver, position))
  }
}

/**
 * A flight without a value passes only while the range is fully open. As soon as the user narrows
 * one end, it is dropped. Both ends belong to the range.
 */
const inRange = (value: number | undefined, { from, to }: Range) =>
  value === undefined ? from === 0 && to === Number.POSITIVE_INFINITY : value >= from && value <= to

/** Every filter, option and source that the user has set. */
export function passes(world: World, query: MapQuery, at: Ms) {
  const { options } = query
  // One matching state is enough: with diverted and delayed set, a flight that is merely delayed
  // passes. With none set, the state does not matter.
  const states = ['diverted', 'delayed', 'blocked'].filter(state => options.has(state))
  const hasState = (flight: Flight, state: string) => {
    if (state === 'blocked') return flight.blocked
    if (state === 'diverted') return diversionOf(flight, at) !== undefined
    return (world.times(flight, at).arrivalDelay ?? 0) > lateFrom
  }

  return ({ flight, position }: Seen) => {
    const { aircraft, leg } = flight
    // The sources of the query must be in lower case, as only the side of the position is
    // converted. An empty set lets nothing through.
    if (!query.sources.has(position.source.toLowerCase())) return false
    // Vehicles have an option of their own and do not depend on ground or onair.
    if (leg.kind === 'vehicle') {
      if (!options.has('vehicles')) return false
    } else if (!options.has(position.onGround ? 'ground' : 'onair')) return false
    if (query.classes && !query.classes.has(leg.class)) return false
    if (states.length && !states.some(state => hasState(flight, state))) return false
    if (query.types && !query.types.has(aircraft!.type.code)) return false
    if (query.squawks && !query.squawks.has(position.squawk)) return false
    // Duration and distance count only when both ends of the leg are known. The duration is
    // divided by 60 to compare it in hours, so 90 becomes 1.5.
    const isRoute = leg.origin !== undefined && leg.destination !== undefined
    return (
      inRange(isRoute ? leg.duration / 60 : undefined, query.duration) &&
      inRange(isRoute ? leg.distance : undefined, query.distance) &&
      passesIdentity(flight, query) &&
      passesAirports(flight, query)
    )
  }
}

/** A blocked flight cannot be found by what would tell who it is. */
function passesIdentity({ aircraft, blocked, leg }: Flight, query: MapQuery) {
  if (query.registrations && (blocked || !query.registrations.has(aircraft!.registration))) return false
  if (query.airlines && (blocked || !query.airlines.has(leg.airline?.icao ?? ''))) return false
  // The country is still compared for a blocked flight, unlike registration and airline.
  return !query.countries || query.countries.has(aircraft!.country)
}

function passesAirports({ leg }: Flight, { airports, routes }: MapQuery) {
  // A missing airport becomes the empty text, so a route that names this side does not match it.
  const origin = leg.origin?.icao ?? ''
  const destination = leg.destination?.icao ?? ''
  if (airports && !airports.has(origin) && !airports.has(destination)) return false
  return (
    !routes ||
    routes.some(
      route =>
        (!route.origin || route.origin === origin) &&
        (!route.destination || route.destination === destination),
    )
  )
}
