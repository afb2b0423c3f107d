/*
 * Builds one world object from a seed and a clock. The timetable is filled with legs first; the
 * index, the weather and the positions are then made once, and the functions of the returned
 * object share them. Most questions carry a moment `at`: the index proposes flights and `isLive`
 * decides which of them can be seen at that moment. What is known is a window around the clock's
 * time, so it moves when the clock is set. Patches go to the index, which makes the flights anew
 * with them.
 */
import { aircraftType, aircraftTypes } from './aircraftTypes'
import { airline, airlines } from './airlines'
import { airport, airports, nearestAirports } from './airports'
import { addCases, reservedRegistrations } from './caseRotations'
import { Clock } from './clock'
import { countryName } from './countries'
import type { DayFlight } from './dayFlight'
import { FlightIndex, plainName } from './flightIndex'
import { planOf, routeTextOf } from './flightPlans'
import { addHeathrow } from './heathrowRotations'
import { addLoops } from './loops'
import { addNetworks } from './networkRotations'
import { addPopularRoutes } from './popularRoutes'
import { Positions, seenAtStand } from './positions'
import { hears, receiver, receiverOf, receivers } from './receivers'
import { nearestRegion } from './regions'
import { runwayShares } from './runwayUse'
import { phaseOf, timesOf } from './times'
import { Timetable } from './timetable'
import type { CaseName, Flight, FlightQuery, Ms, World } from './types'
import { viewersOf } from './viewers'
import { makeWeather } from './weather'

const minute = 60_000
const day = 1440 * minute
/** How far the schedule reaches; of other times nothing is known. */
const past = 366 * day
const future = 4 * day

/** The whole world follows from the seed; nothing in it is stepped forward. */
export function createWorld({ seed = 1, clock = new Clock() }: { seed?: number; clock?: Clock } = {}): World {
  const timetable = new Timetable(seed, reservedRegistrations)
  addCases(timetable)
  addHeathrow(timetable, seed)
  addLoops(timetable, seed)
  addNetworks(timetable, seed)
  addPopularRoutes(timetable)
  timetable.addScheduleLegs()

  // The index sizes its arrays by the legs present now, so the timetable has to be complete here.
  // A leg added later would have no live minutes, and `perhapsLive` would pass over it unless it
  // was patched.
  const index = new FlightIndex(seed, timetable.legs)
  const weather = makeWeather(seed)
  const positions = new Positions(weather)
  // Keys are plain names, so "g-abcd" and "GABCD" find the same aircraft. If two registrations
  // have the same plain name, the later aircraft wins.
  const aircraft = new Map(timetable.aircraft.map(each => [plainName(each.registration), each]))

  const isKnown = (at: Ms) => at > clock.now() - past && at < clock.now() + future
  // The departure itself counts, the last moment does not. Legs of kind 'flight' stay visible for
  // `seenAtStand` after arrival, other kinds end with it.
  const isLive = (flight: Flight, at: Ms) =>
    !flight.canceled &&
    flight.aircraft !== undefined &&
    !(flight as DayFlight).patch.hidden &&
    at >= flight.real.departure &&
    at < flight.real.arrival + (flight.leg.kind === 'flight' ? seenAtStand : 0)
  // The index compares planned minutes with a margin and may return too much; `isLive` then checks
  // the real times.
  const live = (at: Ms): Flight[] =>
    isKnown(at) ? index.perhapsLive(at).filter(flight => isLive(flight, at)) : []
  // A range outside the known window shrinks to one whose start is not before its end, which gives
  // an empty list rather than an error.
  const flights: World['flights'] = (query, from, to, order = 'departure') =>
    index.between(query, Math.max(from, clock.now() - past), Math.min(to, clock.now() + future), order)

  function currentFlight(query: FlightQuery, at: Ms) {
    // The short range answers for legs that fly often without making two weeks of flights. A
    // flight that last flew five days ago is found in the second round only.
    for (const days of [2, 14]) {
      const around = flights(query, at - days * day, at + day)
      // Flights come in order of planned departure, so `findLast` picks the latest live one.
      // Without one, the next departure counts, and after that the last flight of the range.
      const current = around.findLast(flight => isLive(flight, at))
      const next = around.find(({ scheduled }) => scheduled.departure > at)
      const found = current ?? next ?? around.at(-1)
      if (found) return found
    }
    return undefined
  }

  function flightsOfCase(name: CaseName, at: Ms) {
    // 'landing' is a moment, not a case of the timetable: bound for EGLL, off the ground and less
    // than ten minutes from landing. The difference turns negative after the landing, so a flight
    // that has just landed still passes while it is live.
    const isOfCase = ({ leg, real }: Flight) =>
      name === 'landing'
        ? leg.destination?.icao === 'EGLL' && at >= real.takeOff && real.landing - at < 10 * minute
        : leg.case === name
    const isAirborne = (flight: Flight) => Number(phaseOf(flight, at) === 'airborne')
    // Airborne flights come first, then the one with the earliest landing; flights already on the
    // ground are the last choice.
    return live(at)
      .filter(isOfCase)
      .sort((a, b) => isAirborne(b) - isAirborne(a) || a.real.landing - b.real.landing)
  }

  return {
    seed,
    clock,
    weather,
    airports,
    airlines,
    aircraftTypes,
    receivers,
    airport,
    airline,
    aircraftType,
    receiver,
    countryName,
    nearestAirports,
    nearestRegion,
    aircraft: timetable.aircraft,
    aircraftOf: registration => aircraft.get(plainName(registration)),

    // A fid is day * 1,000,000 + leg number: 20000000042 is leg 42 on day 20000. The midnight of
    // that day is tested against the window, not the departure.
    flight: fid => (isKnown(Math.floor(fid / 1_000_000) * day) ? index.flight(fid) : undefined),
    live,
    isLive,
    // The arrow keeps `this` bound to the index, which a bare method reference would lose.
    legs: query => index.legsOf(query),
    flights,
    currentFlight,
    previousFlight: flight => index.previous(flight as DayFlight),
    // In seconds, and the same sum as `orderingOffset` in the flight index: leg 1234 adds 34
    // seconds. Both must change together, or times taken from here no longer fit the ranges of
    // `flights`.
    orderingTime: ({ leg, scheduled }, order) => scheduled[order] / 1000 + (leg.number % 300),

    phase: phaseOf,
    times: timesOf,
    position: (flight, at) => positions.position(flight, at),
    track: (flight, at, step) => positions.track(flight, at, step),
    plan: planOf,
    routeText: routeTextOf,
    receiverOf,
    hears,
    // Equal numbers of viewers are ordered by fid, so the list does not depend on the order in
    // which flights were found.
    mostTracked: (at, count) =>
      live(at)
        .filter(({ blocked, leg }) => !blocked && leg.kind === 'flight')
        .map(flight => ({ flight, viewers: viewersOf(flight) }))
        .sort((a, b) => b.viewers - a.viewers || a.flight.fid - b.flight.fid)
        .slice(0, count),
    runwayUse: (place, at) => ({
      takeOff: runwayShares(place, weather, at, 'takeOff'),
      landing: runwayShares(place, weather, at, 'landing'),
    }),
    flightsOfCase,

    // The clock's time is stored with the patch, because a phase that is asked for is laid out
    // around that moment.
    patch: (fid, patch) => index.patch(fid, patch, clock.now()),
    reset: () => index.reset(),
  }
}
