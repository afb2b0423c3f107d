/*
 * Finds out what happened to a flight by comparing two snapshots of it. stateOf takes a snapshot
 * from the world; eventsBetween and limitsPassed compare an earlier one with a later one and look
 * at nothing else. Nothing is remembered here: the caller keeps the earlier snapshot and passes
 * the two in order of time. What comes and goes between two looks stays unnoticed.
 */
import type { AlertParameters } from '@/contract/alerts'
import { diversionOf } from '../texts/flightStatus'
import type { Flight, Ms, Phase, Place, World } from '../world/types'
import type { FlightEvent } from './alertTexts'

export const emergencySquawks = [7500, 7600, 7700]
/**
 * In minutes, like minutesLeft, which it is compared with.
 */
const landingSoon = 10

/** What alerts depend on, as it stood at one look. */
export interface FlightState {
  phase: Phase
  squawk?: number
  diversion?: string
  /**
   * Unset on the ground, so taking off or landing does not count as a change of region.
   */
  region?: string
  /**
   * The estimate, or the schedule without one. An estimate that first appears with the scheduled
   * time therefore changes nothing.
   */
  departure: Ms
  arrival: Ms
  place?: Place
  /**
   * Unset without a destination, and negative once the flight has landed.
   */
  minutesLeft?: number
  /** Nautical miles. */
  milesLeft?: number
}

export function stateOf(world: World, flight: Flight, at: Ms): FlightState {
  const phase = world.phase(flight, at)
  const times = world.times(flight, at)
  const state: FlightState = {
    phase,
    departure: times.estimatedDeparture ?? times.scheduledDeparture,
    arrival: times.estimatedArrival ?? times.scheduledArrival,
  }
  // A flight that has not begun or was canceled keeps only its phase and times, so it has no
  // limits to pass.
  const position = phase === 'scheduled' || phase === 'canceled' ? undefined : world.position(flight, at)
  // From here the position is known. Its remaining distance is in kilometers: 92.6 / 1.852 gives
  // 50 nautical miles.
  if (!position) return state
  return {
    ...state,
    squawk: position.squawk,
    diversion: diversionOf(flight, at)?.icao,
    region: position.onGround ? undefined : world.nearestRegion(position).code,
    place: position,
    minutesLeft: flight.leg.destination && (flight.real.landing - at) / 60_000,
    milesLeft: position.remaining && position.remaining / 1.852,
  }
}

/**
 * Both phases count, since a look may miss the taxiing and find the flight airborne straight after
 * "scheduled".
 */
const beforeTakeOff: Phase[] = ['scheduled', 'taxi-out']
const afterLanding: Phase[] = ['taxi-in', 'landed']

/** Whether a value that falls has passed a limit since the last look. */
const fellBelow = (limit: number | undefined, before: number | undefined, now: number | undefined) =>
  limit !== undefined && before !== undefined && now !== undefined && before > limit && now <= limit

function isInside(
  { latitude1, latitude2, longitude1, longitude2 }: AlertParameters,
  place: Place | undefined,
) {
  // Compared with undefined, because 0 is a valid latitude and longitude.
  if (!place || latitude1 === undefined || latitude2 === undefined) return false
  if (longitude1 === undefined || longitude2 === undefined) return false
  // The two corners may come in either order, and the edges belong to the area.
  const isBetween = (value: number, a: number, b: number) =>
    value >= Math.min(a, b) && value <= Math.max(a, b)
  return isBetween(place.lat, latitude1, latitude2) && isBetween(place.lon, longitude1, longitude2)
}

/** What happened to a flight between two looks. */
export function eventsBetween(before: FlightState, now: FlightState): FlightEvent[] {
  // The order counts: a rule for single use is told only the first event that it asks for.
  const happened: [FlightEvent, boolean][] = [
    [{ type: 'TAKEOFF' }, beforeTakeOff.includes(before.phase) && now.phase === 'airborne'],
    [
      { type: 'LANDING' },
      now.phase === 'airborne' && fellBelow(landingSoon, before.minutesLeft, now.minutesLeft),
    ],
    [{ type: 'LANDED' }, before.phase === 'airborne' && afterLanding.includes(now.phase)],
    [{ type: 'DIVERTED' }, now.diversion !== undefined && now.diversion !== before.diversion],
    [{ type: 'FIR_CHANGED' }, hasChanged(before.region, now.region)],
    [
      { type: 'SQUAWK_CHANGED', squawk: now.squawk },
      emergencySquawks.includes(now.squawk ?? 0) && now.squawk !== before.squawk,
    ],
    [{ type: 'DEPARTURE_TIME_CHANGE' }, now.phase === 'scheduled' && now.departure !== before.departure],
    [{ type: 'ARRIVAL_TIME_CHANGE' }, !afterLanding.includes(now.phase) && now.arrival !== before.arrival],
  ]
  return happened.filter(([, isTrue]) => isTrue).map(([event]) => event)
}

const hasChanged = (before: string | undefined, now: string | undefined) =>
  before !== undefined && now !== undefined && before !== now

/** The limits of one rule that a flight has passed between two looks. */
export function limitsPassed(limits: AlertParameters, before: FlightState, now: FlightState): FlightEvent[] {
  const passed: FlightEvent[] = []
  // With a limit of 30, going from 30.1 to 29.9 passes it; from 30 to 29.9 does not, as 30 had
  // already reached it.
  if (fellBelow(limits.minutesToDestination, before.minutesLeft, now.minutesLeft))
    passed.push({ type: 'UPDATED', limit: 'minutes' })
  if (fellBelow(limits.distanceToDestination, before.milesLeft, now.milesLeft))
    passed.push({ type: 'UPDATED', limit: 'distance' })
  // Only entering counts, not staying. A flight without an earlier place counts as outside, so one
  // whose first known position lies in the area has entered it.
  if (isInside(limits, now.place) && !isInside(limits, before.place))
    passed.push({ type: 'UPDATED', limit: 'area' })
  return passed
}
