/*
 * Tells where an aircraft or vehicle is at a moment, and how it moves. Loops answer for
 * themselves; a flight passes through push-back, taxi, line-up, take-off roll, air, landing roll
 * and taxi to the stand. The phase follows from comparing the moment with the real times of the
 * flight, and the course supplies the path for it.
 */
import { clamp } from './clamp'
import type { DayFlight } from './dayFlight'
import type { Course } from './flightCourse'
import type { Path } from './flightPath'
import { motionAt } from './flightProfile'
import type { LoopLeg } from './loops'
import type { FlightLeg } from './rotation'
import type { Ms, Place } from './types'

export interface Motion extends Place {
  /** 1 to 360 */
  heading: number
  altitude: number
  speed: number
  /** Feet per minute. */
  climb: number
  onGround: boolean
  runway?: string
  /** Part of the way, 0 to 1. */
  flown?: number
}

const second = 1000
const minute = 60 * second
const pushBack = 3 * minute
const lineUp = 85 * second
const rollOut = 40 * second
const rollIn = 45 * second
const parked = 1.5 * minute // stands still before the doors open

export function loopMotion(leg: LoopLeg, at: Ms): Motion {
  return { ...leg.at(at), altitude: leg.altitude, climb: 0, onGround: leg.kind === 'vehicle' }
}

/** Where a flight is between leaving one stand and standing at the next one. */
export function flightMotion({ leg, real }: DayFlight & { leg: FlightLeg }, course: Course, at: Ms): Motion {
  // The order matters: each test relies on the earlier ones having failed.
  if (at < real.takeOff) return beforeTakeOff(leg, real, course, at)
  if (at < real.landing) return inTheAir(leg, real, course, at)
  return afterLanding(real, course, at)
}

/**
 * An elevation of 0 becomes 1 foot, so the altitude on the ground is not zero.
 */
const onGround = (altitude: number) => ({ altitude: altitude || 1, climb: 0, onGround: true })

function beforeTakeOff(leg: FlightLeg, real: DayFlight['real'], course: Course, at: Ms): Motion {
  const ground = { ...onGround(leg.origin.elevation), flown: 0 }
  const left = real.takeOff - at
  const runway = course.takeOff.name
  // Phases are found backwards from take-off: 40 seconds of roll, before that 85 seconds standing
  // on the runway, and before that the taxi.
  if (left <= rollOut) {
    const rolled = 1 - left / rollOut
    // Even acceleration: after half the time the aircraft has 75 knots and a quarter of the way
    // behind it.
    return { ...course.rollOut.at(rolled ** 2), speed: 150 * rolled, runway, ...ground }
  }
  if (left <= rollOut + lineUp) return { ...course.rollOut.at(0), speed: 0, runway, ...ground }
  const from = real.departure + pushBack
  return { ...drive(course.taxiOut, from, real.takeOff - rollOut - lineUp, at), ...ground }
}

function inTheAir(
  { profile, origin }: FlightLeg,
  real: DayFlight['real'],
  { air, end }: Course,
  at: Ms,
): Motion {
  const { flown, speed, altitude, climb } = motionAt(
    profile,
    (at - real.takeOff) / minute,
    origin.elevation,
    end.elevation,
  )
  // The turns after take-off and before landing are not the same every day.
  const pace = air.length / profile.length
  // The flown share is applied to the real path, and speed is scaled to match: 520 miles instead
  // of 500 make it 1.04 times as fast.
  const { heading, lat, lon } = air.at(flown)
  return { lat, lon, heading, altitude, climb, flown, speed: speed * pace, onGround: false }
}

function afterLanding(real: DayFlight['real'], course: Course, at: Ms): Motion {
  const ground = { ...onGround(course.end.elevation), flown: 1 }
  // The mirror of the take-off roll: at half time three quarters of the way are done, at 80 knots.
  const rolled = (at - real.landing) / rollIn
  if (rolled < 1)
    return {
      ...course.rollIn.at(rolled * (2 - rolled)),
      speed: 140 - 120 * rolled,
      runway: course.landing.name,
      ...ground,
    }
  // Ends 1.5 minutes before arrival, which leaves the aircraft standing.
  return { ...drive(course.taxiIn, real.landing + rollIn, real.arrival - parked, at), ...ground }
}

/**
 * Even speed over the whole path, in knots: one mile in six minutes is 10. Outside the interval
 * the speed is 0.
 */
function drive(path: Path, from: Ms, to: Ms, at: Ms) {
  const moves = at > from && at < to
  const speed = moves ? path.length / ((to - from) / (60 * minute)) : 0
  return { ...path.at(clamp((at - from) / (to - from))), speed }
}
