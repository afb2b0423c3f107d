/*
 * Tells the phase of a flight and which of its times are known at a given moment, comparing that
 * moment with the real and scheduled times.
 */
import type { Flight, FlightTimes, Ms, Phase } from './types'

const day = 86_400_000

/**
 * Each test relies on the ones before it, so the order of the times must hold.
 */
export function phaseOf({ aircraft, canceled, real }: Flight, at: Ms): Phase {
  if (canceled) return 'canceled'
  if (!aircraft || at < real.departure) return 'scheduled'
  if (at < real.takeOff) return 'taxi-out'
  if (at < real.landing) return 'airborne'
  return at < real.arrival ? 'taxi-in' : 'landed'
}

/** What is known of the times of a flight at a moment. It has arrived once it has landed, as all texts tell it. */
export function timesOf({ aircraft, canceled, real, scheduled }: Flight, at: Ms): FlightTimes {
  // Estimates and past times appear from one day before the scheduled departure.
  const isKnown = !canceled && aircraft !== undefined && scheduled.departure - at <= day
  const known = <T>(value: T) => (isKnown ? value : undefined)
  const past = (time: Ms) => (isKnown && at >= time ? time : undefined)
  return {
    scheduledDeparture: scheduled.departure,
    scheduledArrival: scheduled.arrival,
    estimatedDeparture: known(real.departure),
    estimatedArrival: known(real.landing),
    departure: past(real.departure),
    takeOff: past(real.takeOff),
    arrival: past(real.landing),
    departureDelay: known(late(real.departure - scheduled.departure)),
    arrivalDelay: known(late(real.landing - scheduled.arrival)),
  }
}

/**
 * Whole minutes, given in seconds: 150000 ms becomes 120. Under a minute late, or early, gives
 * undefined.
 */
const late = (ms: Ms) => (ms >= 60_000 ? Math.floor(ms / 60_000) * 60 : undefined)
