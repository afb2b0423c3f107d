/*
 * Turns the motion of a flight into what a receiver would report: the latest position and the
 * track behind it. Both go through the private `motion`, which picks loop or flight and builds the
 * course when first needed. The source of a report depends on that motion, and it in turn decides
 * how old the latest position is. Two things are kept on the flight itself, its course and its
 * last position.
 */
import { isRemote } from './coverage'
import { DayFlight } from './dayFlight'
import { Course } from './flightCourse'
import { LoopLeg } from './loops'
import { flightMotion, loopMotion, type Motion } from './motion'
import { chance } from './noise'
import { FlightLeg } from './rotation'
import { periodOf, sourceOf } from './sources'
import { coordinate } from './sphere'
import type { Flight, Ms, Position, TrackPoint } from './types'
import type { Weather } from './weather'

const minute = 60_000

/** An aircraft is seen for so long after it has reached its stand. */
export const seenAtStand = 3 * minute

/** Tracks of local traffic only reach back so far. Vehicles turn often, and come round in two or three minutes. */
const loopMemory = { local: 120 * minute, vehicle: 10 * minute }
const vehicleStep = 5000

export class Positions {
  constructor(private weather: Weather) {}

  /** The last report up to `at`. */
  position(flight: Flight, at: Ms): Position | undefined {
    // No position before departure, nor for a flight without an aircraft; the code below relies on
    // that aircraft.
    if (!(flight instanceof DayFlight) || !flight.aircraft || at < flight.real.departure) return undefined
    const { leg, real } = flight
    const last = Math.min(at, real.arrival + seenAtStand)
    // Shifts the reports of a leg by up to five minutes, so that aircraft do not all report at the
    // same moment.
    const phase = Math.floor(chance(leg.number, 9) * 300_000)
    // The last moment on the period's grid, but not before departure. With period 8,000, phase
    // 3,000 and `last` 100,000 the rest is 7,000, so the report is from 93,000.
    const reported = (period: number) => Math.max(real.departure, last - ((last + phase) % period))
    const time = reported(periodOf('ADSB'))
    // Until the next report is due, the stored position is returned without computing it again.
    if (flight.lastSeen?.time !== time)
      flight.lastSeen = { time, position: this.newPosition(flight, time, reported) }
    return flight.lastSeen.position
  }

  private newPosition(flight: DayFlight, latest: Ms, reported: (period: number) => Ms): Position {
    const { leg, patch } = flight
    let time = latest
    let motion = this.motion(flight, time)
    const source = this.source(flight, motion)
    // The source is only known from a motion, so the first one is taken at the ADSB time. A source
    // with another period then gets its own time and a second motion, while the source itself
    // stays as chosen.
    if (periodOf(source) !== periodOf('ADSB')) {
      time = reported(periodOf(source))
      motion = this.motion(flight, time)
    }
    const { flown, altitude, onGround, speed } = motion
    // Values of the patch win over computed ones. In `climb`, `|| 0` turns the -0 that rounding a
    // slight descent gives into 0.
    return {
      at: time,
      lat: coordinate(patch.position?.[0] ?? motion.lat),
      lon: coordinate(patch.position?.[1] ?? motion.lon),
      altitude: patch.altitude ?? (onGround ? altitude : Math.round(altitude / 25) * 25),
      speed: patch.speed ?? Math.round(speed),
      heading: patch.heading ?? motion.heading,
      climb: Math.round(motion.climb / 64) * 64 || 0,
      onGround,
      runway: motion.runway,
      source,
      realSource: source === 'ESTI' ? 'ADSB' : undefined,
      progress: leg.destination && flown !== undefined ? Math.round(flown * 100) : undefined,
      remaining: leg.destination && flown !== undefined ? Math.round((1 - flown) * leg.distance) : undefined,
      squawk: squawkOf(flight),
    }
  }

  /**
   * From take-off, or from the loop's memory, up to the last report or the landing, whichever is
   * first. Taxiing is left out: before take-off the end lies ahead of the start and the list is
   * empty.
   */
  track(flight: Flight, at: Ms, step = minute): TrackPoint[] {
    const last = this.position(flight, at)
    if (!last || !(flight instanceof DayFlight)) return []
    const end = Math.min(last.at, flight.real.landing)
    const { leg } = flight
    const start = leg instanceof LoopLeg ? end - loopMemory[leg.kind] : flight.real.takeOff
    // A larger step would cut the corners of a vehicle's small circle.
    const pause = leg.kind === 'vehicle' ? Math.min(step, vehicleStep) : step
    const gap = this.gap(flight)
    const points: TrackPoint[] = []
    // Maps know the points by their second: the last one must have its own.
    for (let time = start; time <= end - 1000; time += pause)
      if (!gap || time <= gap.from || time >= gap.to) points.push(this.trackPoint(flight, time))
    // Added even inside a gap, so that the track reaches the latest report.
    if (end > start) points.push(this.trackPoint(flight, end))
    return points
  }

  private trackPoint(flight: DayFlight, at: Ms): TrackPoint {
    const motion = this.motion(flight, at)
    const { heading, lat, lon } = motion
    return {
      at,
      heading,
      source: this.source(flight, motion),
      lat: coordinate(lat),
      lon: coordinate(lon),
      altitude: Math.round(motion.altitude),
      speed: Math.round(motion.speed),
      climb: Math.round(motion.climb),
    }
  }

  /** Of long ocean flights half an hour is missing, which maps show as a gap. */
  private gap(flight: DayFlight) {
    const { leg, real } = flight
    // Four hours in the air are the least for a gap, and the middle of the flight must be remote.
    // After eight hours' flight the minutes between 225 and 255 are missing; points exactly on
    // these limits stay.
    if (!(leg instanceof FlightLeg) || leg.profile.minutes < 240) return undefined
    const middle = (real.takeOff + real.landing) / 2
    if (!isRemote(this.motion(flight, middle))) return undefined
    return { from: middle - 15 * minute, to: middle + 15 * minute }
  }

  private source({ aircraft, leg, patch }: DayFlight, motion: Motion) {
    // A source set for the stop counts in the air but not on the ground; one from the patch counts
    // in both and goes first.
    const forced = leg instanceof FlightLeg && !motion.onGround ? leg.stop.source : undefined
    if (patch.source ?? forced) return (patch.source ?? forced)!
    if (aircraft!.type.code === 'LS9') return 'FLARM'
    if (leg.kind === 'vehicle') return 'ASDEX'
    return sourceOf(motion, aircraft!.class, motion.onGround, chance(leg.number, 10))
  }

  private motion(flight: DayFlight, at: Ms): Motion {
    const { leg } = flight
    if (leg instanceof LoopLeg) return loopMotion(leg, at)
    // Built once and kept on the flight, so that positions and track follow the same course.
    flight.course ??= new Course(leg as FlightLeg, flight, this.weather)
    return flightMotion(flight as DayFlight & { leg: FlightLeg }, flight.course, at)
  }
}

/** Flights by sight share one code, all others have their own; 7500 to 7777 are kept for emergencies. */
function squawkOf({ aircraft, leg, patch }: DayFlight) {
  const marked = leg instanceof FlightLeg ? leg.stop.squawk : undefined
  if (patch.squawk ?? marked) return (patch.squawk ?? marked)!
  if (leg instanceof LoopLeg) return aircraft!.country === 'us' ? 1200 : 7000
  // 512 to 3,583 are 1000 to 6777 in octal, which stays below 7000. The octal digits are then read
  // as a decimal number.
  const roll = Math.floor(chance(leg.number, 11) * 6 * 512) + 512
  return Number(roll.toString(8).padStart(4, '0'))
}
