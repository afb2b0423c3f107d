/*
 * Builds the row of a flight that lists show and that the full record starts from. Identity,
 * status, departure, arrival, airports and places come from separate helpers whose keys are spread
 * into one object. They read the same `now`, so that times, progress and status agree with each
 * other. A helper that has nothing to tell returns an empty object or undefined fields, which lets
 * the row serve flights without origin, destination or aircraft.
 */
import type { ArrivalKeys, DepartureKeys, FlightRow } from '@/contract/flightRow'
import type { Asked } from '../../texts/asked'
import { duration } from '../../texts/duration'
import { arrivalText, departureText, diversionOf, flightStatus, lateFrom } from '../../texts/flightStatus'
import { clockText, dayText, shortDay } from '../../texts/localTime'
import type { Flight, Ms, World } from '../../world/types'
import { airportKeys } from './airportKeys'

/**
 * Stands in as the airline code of a flight without an airline.
 */
const privateOperator = '{PVT}'

export function flightRow(asked: Asked, flight: Flight): FlightRow {
  const { language, now, world } = asked
  const { leg } = flight
  // May be undefined, in which case the flight counts as not on the ground and has no squawk.
  const position = world.position(flight, now)
  // Both ordering times go out under two names each, `mrgdepu` and `depc`, `mrgarru` and `arrc`,
  // which must stay equal.
  const mrgdepu = world.orderingTime(flight, 'departure')
  const mrgarru = world.orderingTime(flight, 'arrival')
  // A blocked flight gets the hidden keys instead of its identity, though type and model are still
  // told. Progress is 100 from landing on, but not for a canceled flight, whose planned landing
  // passes without it having flown. Distance is multiplied by 1000 and the duration in minutes by
  // 60,000 to give milliseconds; both are left out without a destination.
  return {
    fid: flight.fid,
    ...(flight.blocked ? hidden : identity(flight)),
    act: flight.aircraft?.type.code,
    acd: flight.aircraft?.model,
    ...flightStatus(asked, flight),
    ground: position?.onGround ?? false,
    so: leg.kind === 'schedule' ? 'SCHE' : position?.source,
    sq: position?.squawk,
    progress: now >= flight.real.landing && !flight.canceled ? 100 : position?.progress,
    pcnt: recordedPositions(flight, now),
    ...departureKeys(asked, flight),
    ...arrivalKeys(asked, flight),
    mrgdepu,
    mrgarru,
    depc: mrgdepu,
    arrc: mrgarru,
    depgate: leg.departureGate,
    depterm: leg.departureTerminal,
    arrgate: leg.arrivalGate,
    arrterm: leg.arrivalTerminal,
    distance: leg.destination && Math.round(leg.distance * 1000),
    duration: leg.destination && duration(leg.duration * 60_000, language),
    ...airportKeys(world, 'aporg', leg.origin, flight.scheduled.departure),
    ...airportKeys(world, 'apdst', leg.destination, flight.scheduled.arrival),
    ...airportKeys(world, 'apdiv', diversionOf(flight, now), flight.scheduled.arrival),
    ...placeKeys(world, flight, now),
  }
}

/** What is told of a blocked flight in place of its identity. */
const hidden: Partial<FlightRow> = { bl: true, cs: 'BLOCKED', acr: 'BLOCKED' }

/** Who flies, and in what. */
function identity({ aircraft, leg }: Flight): Partial<FlightRow> {
  const airline = leg.airline
  // Without an airline, `alic` is the private mark only for legs of kind `flight`, while `csalic`
  // stays undefined. A vehicle has `GROUND` for its registration and no serial number.
  return {
    bl: false,
    fnia: leg.flightNumber?.iata,
    fnic: leg.flightNumber?.icao,
    cs: leg.callsign,
    alic: airline?.icao ?? (leg.kind === 'flight' ? privateOperator : undefined),
    alia: airline?.iata,
    alna: airline?.name,
    csalic: airline?.icao,
    acr: leg.kind === 'vehicle' ? 'GROUND' : aircraft?.registration,
    acsn: leg.kind === 'vehicle' ? undefined : aircraft?.serial,
    accountry: aircraft?.country,
    ms: aircraft?.modeS,
  }
}

/** One a minute from take-off on. */
function recordedPositions({ aircraft, canceled, real }: Flight, at: Ms) {
  // Undefined, not 0, as long as there is nothing to count.
  if (!aircraft || canceled || at < real.takeOff) return undefined
  // The count starts with the position at take-off itself and stops growing at landing: 90 seconds
  // after take-off gives floor(1.5) + 1 = 2.
  return Math.floor((Math.min(at, real.landing) - real.takeOff) / 60_000) + 1
}

/**
 * A time that is not known yet stays undefined. The UTC fields call this without a zone.
 */
const clock = (time: Ms | undefined, zone?: string) =>
  time === undefined ? undefined : clockText(time, zone)

function departureKeys(asked: Asked, flight: Flight): DepartureKeys {
  const { language, now, world } = asked
  const zone = flight.leg.origin?.zone
  const times = world.times(flight, now)
  // The day falls back to UTC, so a flight without an origin still has a date, a delay and a time
  // to sort by.
  const known: DepartureKeys = {
    depsts: seconds(times.scheduledDeparture),
    depdelay: times.departureDelay,
    depdate: dayText(times.scheduledDeparture, zone ?? 'UTC', language),
    day: shortDay(times.scheduledDeparture, zone ?? 'UTC', language),
  }
  // Local clock times make no sense without the zone of an airport.
  if (!zone) return known
  return {
    ...known,
    deps: clock(times.scheduledDeparture, zone),
    depe: clock(times.estimatedDeparture, zone),
    departure: clock(times.departure, zone),
    tkot: clock(times.takeOff, zone),
    deps_utc: clock(times.scheduledDeparture),
    depeu: clock(times.estimatedDeparture),
    departure_utc: clock(times.departure),
    departureRelative: departureText(asked, flight),
  }
}

function arrivalKeys(asked: Asked, flight: Flight): ArrivalKeys {
  const { language, now, world } = asked
  const zone = flight.leg.destination?.zone
  // Unlike a departure, an arrival without an airport gives no keys at all, not even a date.
  if (!zone) return {}
  const times = world.times(flight, now)
  // `delay` is set only if it exceeds `lateFrom`, and a missing delay counts as 0 there;
  // `arrdelay` carries the value whatever its size. `arrival` and `lngt` show the same time.
  return {
    arrs: clock(times.scheduledArrival, zone),
    arre: clock(times.estimatedArrival, zone),
    arrival: clock(times.arrival, zone),
    lngt: clock(times.arrival, zone),
    arrs_utc: clock(times.scheduledArrival),
    arre_utc: clock(times.estimatedArrival),
    arrival_utc: clock(times.arrival),
    arrsts: seconds(times.scheduledArrival),
    delay: (times.arrivalDelay ?? 0) > lateFrom ? times.arrivalDelay : undefined,
    arrdelay: times.arrivalDelay,
    arrdate: dayText(times.scheduledArrival, zone, language),
    arrdateShort: shortDay(times.scheduledArrival, zone, language),
    arrivalRelative: arrivalText(asked, flight),
  }
}

/**
 * World times are in milliseconds, those of the contract in whole seconds.
 */
const seconds = (time: Ms) => Math.round(time / 1000)

/** Where the aircraft was first and last seen. */
function placeKeys(world: World, flight: Flight, at: Ms): Partial<FlightRow> {
  if (flight.canceled || at < flight.real.takeOff) return {}
  const first = flight.leg.origin
  // Until landing there is no last place. After it, the airport of a diversion goes before the
  // planned destination.
  const last = at >= flight.real.landing ? (flight.diversion ?? flight.leg.destination) : undefined
  return {
    firstlaloci: first?.city,
    firstlalost: first?.state,
    firstlaloco: first && world.countryName(first.country),
    lastlaloci: last?.city,
    lastlalost: last?.state,
    lastlaloco: last && world.countryName(last.country),
  }
}
