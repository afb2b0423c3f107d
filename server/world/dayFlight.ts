/*
 * Turns a leg and a day into a flight with fixed times. Planned times are the leg's minutes
 * counted from the day's midnight; real times start from the take-off plus a delay, or from the
 * phase that a patch asks for. Everything is settled in the constructor, so a changed patch needs
 * a new object, which the flight index makes. `course` and `lastSeen` start empty and can be set
 * later.
 */
import { knownAirport } from './airports'
import type { FleetAircraft } from './fleet'
import type { Course } from './flightCourse'
import { LoopLeg } from './loops'
import { chance } from './noise'
import { FlightLeg, taxiIn, taxiOut } from './rotation'
import type { AnyLeg } from './timetable'
import type { Airport, Flight, FlightPatch, Ms, Position } from './types'

const minute = 60_000
const dayLength = 1440 * minute

/** One day's flight of a leg. */
export class DayFlight implements Flight {
  readonly fid: number
  readonly aircraft?: FleetAircraft
  readonly diversion?: Airport
  readonly canceled: boolean
  readonly blocked: boolean
  readonly scheduled: Flight['scheduled']
  readonly real: Flight['real']
  course?: Course
  /** The position that was asked for last: most questions are about the same moment. */
  lastSeen?: { time: Ms; position: Position }

  constructor(
    seed: number,
    readonly leg: AnyLeg,
    readonly day: number,
    readonly patch: FlightPatch & { at?: Ms } = {},
  ) {
    // Leg numbers must stay below 1,000,000, or they would run into the next day's fids.
    this.fid = day * 1_000_000 + leg.number
    const midnight = day * dayLength
    const departure = midnight + leg.departure * minute
    this.scheduled = { departure, arrival: departure + leg.duration * minute }
    // A leg of kind 'schedule' is also canceled on days when its roll is below 1/3.
    this.canceled =
      patch.phase === 'canceled' || (leg.kind === 'schedule' && chance(seed, leg.number, day) < 1 / 3)
    if (leg instanceof FlightLeg) {
      this.aircraft = leg.rotation.aircraftOn(leg, day)
      this.diversion = patch.diverted ? knownAirport(patch.diverted) : leg.stop.diversion
      // With `??` a patched delay of 0 counts as on time and is not replaced by a roll.
      const delay = patch.delayMinutes ?? delayOf(seed, leg, day)
      this.real = realTimes(leg, midnight + (leg.takeOff + delay) * minute, patch)
    } else {
      // Legs without a rotation keep to the plan: no taxiing, no delay.
      const { arrival } = this.scheduled
      this.aircraft = leg instanceof LoopLeg ? leg.aircraft : undefined
      this.real = { departure, takeOff: departure, landing: arrival, arrival }
    }
    // A patch with `blocked: false` also lifts the block of the aircraft itself.
    this.blocked = patch.blocked ?? this.aircraft?.blocked ?? false
  }
}

/**
 * Works back from the phase to a take-off that puts `at` inside it, and ignores the delay then. A
 * flight of 120 minutes patched to 'airborne' at 12:00 took off at 11:00; 'taxi-out' means that it
 * left the stand three minutes before `at`.
 */
function realTimes(leg: FlightLeg, takeOff: Ms, { phase, at = 0 }: DayFlight['patch']): Flight['real'] {
  const air = leg.profile.minutes * minute
  // A phase that a test asks for has just begun, or is half over in the air.
  const starts = {
    scheduled: at + (taxiOut + 30) * minute,
    'taxi-out': at + (taxiOut - 3) * minute,
    airborne: at - air / 2,
    'taxi-in': at - air - 2 * minute,
    landed: at - air - (taxiIn + 10) * minute,
    canceled: takeOff,
  }
  const start = Math.round(phase ? starts[phase] : takeOff)
  const landing = Math.round(start + air)
  return {
    departure: start - taxiOut * minute,
    takeOff: start,
    landing,
    arrival: landing + taxiIn * minute,
  }
}

/** Minutes that a flight is late; below 0 = early. */
function delayOf(seed: number, leg: FlightLeg, day: number) {
  // A fixed delay goes first, then the exchange of places for legs with a slot; the rest roll for
  // it.
  const { delay, ground, slot } = leg.stop
  if (delay !== undefined) return delay
  if (slot) return changeOfPlace(seed, leg, day, slot)
  const roll = chance(seed, leg.number, day, 1)
  const within = chance(seed, leg.number, day, 2)
  // The cap keeps 25 minutes of `ground` free: 40 allows at most 15 minutes of delay, 25 or less
  // allows none. Early flights stay early.
  return Math.min(usualDelay(roll, within), Math.max(0, ground - 25))
}

function usualDelay(roll: number, within: number) {
  // Rolls below 0.7 give 4 minutes early to 4 late, those below 0.9 give 5 to 14. The rest are 16
  // to 60 minutes late, or from 0.99 on 61 to 181.
  if (roll < 0.7) return Math.round(within * 8 - 4)
  if (roll < 0.9) return Math.round(5 + within * 9)
  return Math.round(roll < 0.99 ? 16 + within * 44 : 61 + within * 120)
}

/** Four flights that follow each other every two minutes change places, so that none stays empty. */
function changeOfPlace(seed: number, leg: FlightLeg, day: number, slot: 'takeOff' | 'landing') {
  // Counts places of two minutes, four to a group. Minute 610 of day 0 is place 305, which is
  // place 1 of group 76.
  const planned = Math.round(day * 1440 + leg.takeOff + (slot === 'landing' ? leg.profile.minutes : 0)) / 2
  const group = Math.floor(planned / 4)
  const place = planned - group * 4
  // The group shares one number from 0 to 3, and XOR with it swaps places without giving one away
  // twice. With 2, place 1 becomes 3, four minutes later, and place 3 becomes 1, four minutes
  // earlier.
  return 2 * ((place ^ Math.floor(chance(seed, group, slot.length) * 4)) - place)
}
