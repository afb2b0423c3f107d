/*
 * Works out how long a flight of a given length takes and how high it gets, then tells speed,
 * height and share of the way for a minute of it. The profile is made once from type, length and
 * course; `motionAt` reads it without changing it. Both use the same straight-line changes of
 * speed, so that distances flown add up to the length.
 */
import type { AircraftType } from './types'

const climbRate = 2000 // feet per minute
const descentRate = 1800
const takeOffSpeed = 150
const landingSpeed = 140
/** The last minutes are flown down the glide path from 3,000 feet above the runway. */
const finalMinutes = 4
const finalHeight = 3000

/** Speed and height of a flight by the minutes since take-off. */
export interface FlightProfile {
  /** Nautical miles. */
  length: number
  cruiseAltitude: number
  /** From take-off to landing. */
  minutes: number
  climbMinutes: number
  descentMinutes: number
  cruiseSpeed: number
}

export function flightProfile(type: AircraftType, length: number, course: number): FlightProfile {
  const cruiseSpeed = Math.max(type.cruiseSpeed, takeOffSpeed)
  // Short flights stay low: 100 miles allow at most 13,000 feet.
  let altitude = cruisingLevel(Math.min(type.cruiseAltitude, 130 * length), course)
  // Lowers the level by 1,000 feet at a time until climb and descent take at most nine tenths of
  // the way. The level of 3,000 feet ends the loop in any case.
  for (;;) {
    const climbMinutes = altitude / climbRate
    const descentMinutes = altitude / descentRate
    const climb = (((takeOffSpeed + cruiseSpeed) / 2) * climbMinutes) / 60
    const descent = (((cruiseSpeed + landingSpeed) / 2) * descentMinutes) / 60
    if (altitude <= 3000 || climb + descent <= 0.9 * length) {
      // On very short ways climb and descent can exceed the length, and the time in cruise must
      // not become negative.
      const cruise = Math.max(0, (60 * (length - climb - descent)) / cruiseSpeed)
      const minutes = climbMinutes + descentMinutes + cruise
      return { length, cruiseAltitude: altitude, minutes, climbMinutes, descentMinutes, cruiseSpeed }
    }
    altitude -= 1000
  }
}

/** Eastbound flights use odd thousands of feet, westbound ones even thousands. */
function cruisingLevel(most: number, course: number) {
  const thousands = Math.floor(most / 1000)
  const odd = course >= 1 && course < 180
  // With 37,500 feet at most, course 90 gives 37,000 and course 270 gives 36,000.
  return Math.max(3, thousands % 2 === (odd ? 1 : 0) ? thousands : thousands - 1) * 1000
}

interface Motion {
  /** Part of the way, 0 to 1. */
  flown: number
  speed: number
  /** Feet above sea level. */
  altitude: number
  climb: number
}

export function motionAt(profile: FlightProfile, minute: number, from: number, to: number): Motion {
  const { climbMinutes, cruiseAltitude, cruiseSpeed, descentMinutes, length, minutes } = profile
  const left = minutes - minute
  if (minute < climbMinutes) {
    const speed = takeOffSpeed + ((cruiseSpeed - takeOffSpeed) * minute) / climbMinutes
    const climb = (cruiseAltitude - from) / climbMinutes
    // Speed grows evenly, so the mean of first and present speed times the hours gives the miles.
    const miles = ((takeOffSpeed + speed) / 2) * (minute / 60)
    return { flown: miles / length, speed, altitude: from + climb * minute, climb }
  }
  if (left < descentMinutes) {
    // Counted back from the landing, so that the flight ends with exactly the whole way flown.
    const speed = landingSpeed + ((cruiseSpeed - landingSpeed) * left) / descentMinutes
    const miles = ((landingSpeed + speed) / 2) * (left / 60)
    return { flown: 1 - miles / length, speed, ...descent(profile, left, to) }
  }
  const descentMiles = (((landingSpeed + cruiseSpeed) / 2) * descentMinutes) / 60
  // Also counted back, from the start of the descent, so the two phases join without a jump.
  const miles = length - descentMiles - (cruiseSpeed * (left - descentMinutes)) / 60
  return { flown: miles / length, speed: cruiseSpeed, altitude: cruiseAltitude, climb: 0 }
}

function descent({ cruiseAltitude, descentMinutes }: FlightProfile, left: number, to: number) {
  // Above a low cruise the glide path begins at half the height over the runway.
  const final = Math.min(finalHeight, (cruiseAltitude - to) / 2)
  const finalRate = final / finalMinutes
  if (left < finalMinutes) return { altitude: to + finalRate * left, climb: -finalRate }
  // From 36,000 feet to sea level in 20 minutes: 33,000 feet in the first 16, about 2,060 a
  // minute, then 750 a minute. Both formulas give `to + final` at four minutes.
  const rate = (cruiseAltitude - to - final) / (descentMinutes - finalMinutes)
  return { altitude: to + final + rate * (left - finalMinutes), climb: -rate }
}
