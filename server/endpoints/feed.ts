/*
 * Answers the feed with either the most tracked flights or those around a place. `flightsOfFeed`
 * gives each flight an `order`, and the route then drops flights that the reader has, cuts to
 * `limit` and adds the flight's details. What `order` means depends on the feed: viewers or
 * kilometres.
 */
import type { FeedFlight } from '@/contract/flightInfo'
import { count, number, oneOf, optional, text, withDefault } from '../http/input'
import { route } from '../http/route'
import { distance, metersPerMile } from '../world/sphere'
import type { Flight, Ms, Place, World } from '../world/types'
import { flightInfo } from './records/flightInfo'

/** Flights of the 35 most tracked with their viewers, or those around a place with their distance in km. */
function flightsOfFeed(world: World, now: Ms, center: Place | undefined, radius: number) {
  // No center means the most tracked; the radius plays no part then.
  if (!center) return world.mostTracked(now, 35).map(({ flight, viewers }) => ({ flight, order: viewers }))
  // A flight without a position is infinitely far away, so the radius filter drops it.
  const kilometres = (flight: Flight) => {
    const position = world.position(flight, now)
    return position ? (distance(center, position) * metersPerMile) / 1000 : Number.POSITIVE_INFINITY
  }
  // Distances are rounded to 0.1 km before they are compared: 500.04 km becomes 500 and still fits
  // a radius of 500.
  return world
    .live(now)
    .filter(({ blocked, leg }) => !blocked && leg.kind !== 'vehicle')
    .map(flight => ({ flight, order: Math.round(kilometres(flight) * 10) / 10 }))
    .filter(({ order }) => order <= radius)
    .sort((a, b) => a.order - b.order)
}

export const feedRoutes = [
  route({
    method: 'POST',
    host: 'data',
    path: '/feed',
    paramsInBody: true,
    query: {
      feed: oneOf('mostTracked', 'nearby', 'map'),
      lastIds: withDefault(text, ''),
      lat: optional(number),
      lng: optional(number),
      radius: withDefault(number, 500),
      limit: withDefault(count, 15),
    },
    answer(request) {
      const { now, query, world } = request
      const { feed, lastIds, lat, limit, lng, radius } = query
      // "map" is treated just like "nearby": both need `lat` and `lng` and answer an empty list if
      // one is missing.
      const isNearby = feed !== 'mostTracked'
      if (isNearby && (lat === undefined || lng === undefined)) return []
      const center = isNearby ? { lat: lat!, lon: lng! } : undefined
      // Known flights go before the cut, so each call brings the next ones. While the 35 most
      // tracked stay the same, a limit of 15 gives 15, 15 and then 5.
      const known = new Set(lastIds.split(','))
      return flightsOfFeed(world, now, center, radius)
        .filter(({ flight }) => !known.has(String(flight.fid)))
        .slice(0, limit)
        .map(({ flight, order }): FeedFlight => ({ ...flightInfo(request, flight), order }))
    },
  }),
]
