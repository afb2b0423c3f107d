import { clamp } from './clamp'
import { noise } from './noise'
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
  wind: Wind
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

export interface Wind {
  /** Where it comes from, 1 to 360. */
  direction: number
  /** Knots. */
  speed: number
}

const hour = 3_600_000
const day = 24 * hour
/** Degrees that the weather moves east in an hour: 20 knots. */
const drift = 1 / 3

export const makeWeather = (seed: number): Weather => ({
  at: (place, at) => new LocalWeather(seed, place, at),
})

/** Each value is worked out when it is read: maps ask for one of them at many places. */
class LocalWeather implements Conditions {
  constructor(
    private seed: number,
    private place: Place,
    private time: Ms,
  ) {}

  /** Two layers of noise, 0 to 1, with waves of so many degrees; 360 must be a multiple of them. */
  private field(number: number, degrees: number, hours = 12) {
    const x = (this.place.lon - (this.time / hour) * drift) / degrees
    const y = this.place.lat / degrees
    const z = this.time / hour / hours
    const seed = this.seed * 101 + number
    const coarse = noise(seed, x, y, z, 360 / degrees)
    return 0.68 * coarse + 0.32 * noise(seed + 50, x * 3, y * 3, z * 2, 1080 / degrees)
  }

  private get moisture() {
    return this.field(1, 12)
  }

  get cloud() {
    return clamp((this.moisture - 0.3) * 2.4, 0, 1)
  }

  get rain() {
    return clamp((this.moisture - 0.62) * 4, 0, 1)
  }

  get wind(): Wind {
    const { lat } = this.place
    // Trade winds blow from the east, those of the middle latitudes from the west.
    const usual = Math.abs(lat) < 25 ? 90 : 260
    const direction = Math.round(usual + (this.field(2, 20, 18) - 0.5) * 420)
    const speed = Math.round(clamp((this.field(3, 15) - 0.2) * 45, 0, 35))
    return { direction: ((((direction - 1) % 360) + 360) % 360) + 1, speed }
  }

  get temperature() {
    const { lat, lon } = this.place
    const season = Math.cos(((this.time / day - 200) / 365.25) * 2 * Math.PI) * Math.sign(lat)
    const sun = Math.cos((((this.time % day) / hour + lon / 15 - 15) / 24) * 2 * Math.PI)
    const climate = 28 - 0.009 * Math.abs(lat) ** 1.9 + season * Math.abs(lat) * 0.17
    return Math.round(clamp(climate + sun * 4 + (this.field(4, 15) - 0.5) * 12, -15, 40))
  }

  get dewPoint() {
    return Math.round(this.temperature - 1 - 14 * (1 - this.moisture) ** 1.5)
  }

  get pressure() {
    return Math.round(clamp(1012 + (this.field(5, 24, 24) - 0.5) * 70, 980, 1040))
  }

  get visibility() {
    const mist = clamp((this.field(6, 8, 6) - 0.75) * 40, 0, 9)
    return Math.round(clamp(10 - this.rain * 7 - mist, 0.5, 10) * 10) / 10
  }

  get cloudBase() {
    if (this.cloud < 0.2) return undefined
    return Math.round(clamp(9000 * (1.05 - this.moisture) * this.field(7, 8, 6) + 300, 300, 9000) / 100) * 100
  }

  get turbulence() {
    return clamp((this.field(8, 10) - 0.5) * 3, 0, 1)
  }

  get icing() {
    return clamp((this.field(9, 10) - 0.5) * 3, 0, 1) * this.cloud
  }
}
