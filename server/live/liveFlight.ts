/*
 * Builds the message for one aircraft of the map from a flight, its position and a view. The view
 * fixes the time, the language and which code system leads, so the same flight gives other texts
 * during a playback. A blocked flight gets a fixed word in place of its identity, while the rest
 * of the message is filled as usual. Extra fields of the caller are spread last and replace what
 * was worked out before.
 */
import { type LiveFlight, LiveFlightSchema } from '@/api/live/flights_pb'
import type { Asked } from '../texts/asked'
import { duration } from '../texts/duration'
import { arrivalText, departureText } from '../texts/flightStatus'
import { clockText } from '../texts/localTime'
import type { Airport, Flight, Position } from '../world/types'
import { type Fields, makeMessage } from './message'

interface View extends Asked {
  designator: 'iata' | 'icao'
  /** Receiver that the map shows. */
  station?: string
}

/**
 * The preferred code comes first and the other one second: for Lisbon, iata gives LIS and LPPT,
 * icao gives LPPT and LIS. Without an airport both are undefined and the fields are left out.
 */
const codesOf = (airport: Airport | undefined, designator: View['designator']) => {
  const codes = [airport?.iata, airport?.icao]
  return designator === 'iata' ? codes : codes.reverse()
}

/** One aircraft of the map. */
export function liveFlight(
  view: View,
  flight: Flight,
  position: Position,
  more?: Fields<typeof LiveFlightSchema>,
): LiveFlight {
  const { designator, language, now, station, world } = view
  const { aircraft, leg } = flight
  const { destination, origin } = leg
  const [org, orgAlt] = codesOf(origin, designator)
  const [dst, dstAlt] = codesOf(destination, designator)
  // Fields about the arrival exist only with a destination. A remaining distance of 1234 is sent
  // as 1230, and a landing that already lies before now counts as 0, not as a negative duration.
  return makeMessage(LiveFlightSchema, {
    fid: BigInt(flight.fid),
    la: position.lat,
    lo: position.lon,
    t: BigInt(position.at),
    alt: position.altitude,
    gs: position.speed,
    hd: position.heading,
    vs: position.climb,
    ground: position.onGround,
    sq: position.squawk,
    so: position.source,
    estiso: position.realSource,
    st: station ?? world.receiverOf(position)?.serial ?? 'ESTIMATED',
    act: aircraft!.type.code,
    ...(flight.blocked ? { fn: 'BLOCKED', acr: 'BLOCKED' } : identity(flight, designator)),
    org,
    dst,
    orgAlt,
    dstAlt,
    aporgci: origin?.city,
    apdstci: destination?.city,
    deprel: departureText(view, flight),
    arrrel: arrivalText(view, flight),
    depa: origin && clockText(flight.real.departure, origin.zone),
    ...(destination && {
      pr: position.progress,
      // Every change makes the app ask for the whole flight again.
      dist: Math.round(position.remaining! / 10) * 10,
      arrIn: duration(Math.max(0, flight.real.landing - now), language),
      eta: clockText(flight.real.landing, destination.zone),
    }),
    ...more,
  })
}

function identity(
  { aircraft, leg }: Flight,
  designator: View['designator'],
): Fields<typeof LiveFlightSchema> {
  // A vehicle has no flight number to show, so its callsign stands in for it.
  if (leg.kind === 'vehicle')
    return { fn: leg.callsign, cs: leg.callsign, acr: 'GROUND', ms: aircraft!.modeS }
  const { modeS, photos, registration } = aircraft!
  return {
    fn: leg.flightNumber?.[designator] ?? leg.callsign ?? registration,
    cs: leg.callsign,
    acr: registration,
    ms: modeS,
    al: leg.airline?.icao,
    th1: photos[0]?.file,
  }
}
