import type { Ms, Place } from './types'

/** Smooth fields over place and time that move east; pictures, reports and records read the same ones. */
export interface Weather {
  at(place: Place, at: Ms): Conditions
}

export interface Conditions {
  /** Share of the sky, 0 to 1. */
  cloud: number
  /** 0 = dry, 1 = the heaviest rain. */
  rain: number
  wind: { /** Where it comes from, 1 to 360. */ direction: number /** Knots. */; speed: number }
  /** Degrees Celsius on the ground. */
  temperature: number
  dewPoint: number
  /** Hectopascals. */
  pressure: number
  /** Statute miles. */
  visibility: number
  /** Feet; missing = no cloud base. */
  cloudBase?: number
  /** 0 to 1 */
  turbulence: number
  icing: number
}
