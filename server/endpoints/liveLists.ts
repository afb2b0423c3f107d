/*
 * Answers short questions about flights in the air now: the most tracked, those with an emergency
 * squawk, one found by name and one by chance. Each route starts from the world's live or most
 * tracked flights and answers little more than the `fid`. Only the random flight keeps something
 * between requests, a turn that counts up.
 */
import type {
  EmergencyFlight,
  LiveLocationAnswer,
  RandomFlightAnswer,
  TrackedFlight,
} from '@/contract/flightLists'
import { emergencySquawks } from '../accounts/flightEvents'
import { oneOf, text } from '../http/input'
import { route } from '../http/route'
import { plainName } from '../world/flightIndex'
import { hash } from '../world/hash'
import type { Flight, Ms, World } from '../world/types'

/**
 * `name` must have gone through `plainName` already, as the flight's own names do here. The whole
 * name has to match, not just its beginning; names that a flight lacks are skipped.
 */
function isCalled({ aircraft, leg }: Flight, name: string) {
  const names = [
    leg.flightNumber?.iata,
    leg.flightNumber?.icao,
    leg.callsign,
    aircraft?.registration,
    aircraft?.modeS,
  ]
  return names.some(known => known && plainName(known) === name)
}

/**
 * The same seed, turn and number of flights give the same starting place; the next turn moves it.
 */
function randomFlight(world: World, at: Ms, turn: number): RandomFlightAnswer {
  const flights = world.live(at).filter(flight => !flight.blocked && flight.leg.destination)
  // From a place by chance on, the first one well on its way.
  const start = hash(world.seed, 'random flight', turn) % Math.max(1, flights.length)
  // A flight without a position counts as on the ground and is passed over, as is one at exactly 0
  // or 100 percent.
  const isUnderWay = (flight: Flight) => {
    const { onGround = true, progress = 0 } = world.position(flight, at) ?? {}
    return !onGround && progress > 0 && progress < 100
  }
  // Looks from `start` to the end, then from the beginning: with five flights and a start of 3, it
  // tries 3 and 4 and then 0 onwards. So a flight is found whenever there is one under way.
  const flight = flights.slice(start).find(isUnderWay) ?? flights.find(isUnderWay)
  if (!flight) return {}
  // `isUnderWay` accepts only flights with a position, which is why `pr` can rely on one.
  return {
    fid: flight.fid,
    fnia: flight.leg.flightNumber?.iata,
    cs: flight.leg.callsign,
    acr: flight.aircraft?.registration,
    ms: flight.aircraft?.modeS,
    pr: world.position(flight, at)!.progress,
  }
}

/**
 * Shared by all requests to this process; it starts again at 0 when the process does.
 */
let randomTurn = 0

export const liveListRoutes = [
  route({
    method: 'GET',
    host: 'site',
    path: '/live-most-tracked',
    answer: ({ now, world }) =>
      world
        .mostTracked(now, 10)
        .map(({ flight, viewers }): TrackedFlight => ({ fid: flight.fid, order: viewers })),
  }),
  route({
    method: 'GET',
    host: 'site',
    path: '/live-emergencies',
    // A flight without a position or squawk is looked up as 0.
    answer: ({ now, world }) =>
      world
        .live(now)
        .filter(flight => emergencySquawks.includes(world.position(flight, now)?.squawk ?? 0))
        .map(({ fid }): EmergencyFlight => ({ fid })),
  }),
  route({
    method: ['GET', 'POST'],
    host: 'data',
    path: '/live-location',
    paramsInBody: true,
    query: { search: text, type: oneOf('flight', 'airport') },
    // A search for an airport, or a name of which `plainName` leaves nothing, finds no flight.
    // Otherwise the first live flight that fits and is not blocked answers, with its `fid` as
    // text.
    answer({ now, query, world }): LiveLocationAnswer {
      const name = plainName(query.search)
      if (query.type === 'airport' || !name) return {}
      const flight = world.live(now).find(flight => !flight.blocked && isCalled(flight, name))
      return flight ? { id: String(flight.fid) } : {}
    },
  }),
  route({
    method: ['GET', 'POST'],
    host: 'data',
    path: '/random-flight',
    paramsInBody: true,
    // The turn moves on with each request, even when no flight is found.
    answer: ({ now, world }) => randomFlight(world, now, randomTurn++),
  }),
]
