import {
  angle,
  bearing,
  between,
  earthRadius,
  heading,
  moved,
  toPlace,
  toVector,
  turnBetween,
  type Vector,
} from './sphere'
import type { Place, RunwayEnd } from './types'

/** A line over the earth along which an aircraft moves. */
export class Path {
  private lengths: number[] = []
  /** Nautical miles. */
  readonly length: number

  constructor(readonly points: Vector[]) {
    let length = 0
    this.lengths = points.map((point, index) => {
      if (index > 0) length += angle(points[index - 1]!, point) * earthRadius
      return length
    })
    this.length = length
  }

  /** Place and direction at a share of the way, 0 to 1. */
  at(share: number): Place & { heading: number } {
    const miles = Math.min(Math.max(share, 0), 1) * this.length
    let index = 1
    while (index < this.points.length - 1 && this.lengths[index]! < miles) index++
    const from = this.points[index - 1]!
    const to = this.points[index]!
    const start = this.lengths[index - 1]!
    const whole = this.lengths[index]! - start || 1e-9
    const here = between(from, to, (miles - start) / whole, whole / earthRadius)
    // Near its end a line has no direction of its own.
    const direction = miles - start < whole / 2 ? bearing(here, to) : bearing(here, from) + 180
    const { lat, lon } = toPlace(here)
    return { lat, lon, heading: heading(direction) }
  }
}

interface Turn {
  /** Miles straight on before the turn. */
  straight: number
  /** Radius of the turn in miles. */
  radius: number
}

/** Leaves a point in a direction and turns until the target lies ahead. */
export function leave(
  start: Vector,
  direction: number,
  target: Vector,
  { straight, radius }: Turn,
): Vector[] {
  const points = [start, moved(start, direction, straight)]
  const step = 12
  let course = direction
  for (let turned = 0; turned < 360; turned += step) {
    const here = points.at(-1)!
    const turn = turnBetween(course, bearing(here, target))
    if (Math.abs(turn) < step) break
    course += Math.sign(turn) * step
    points.push(moved(here, course - (Math.sign(turn) * step) / 2, (radius * step * Math.PI) / 180))
  }
  return points
}

interface PathEnds {
  takeOff: RunwayEnd
  landing: RunwayEnd
  /** Places on the way, such as the point where a flight is diverted. */
  via?: Vector[]
  /** Propeller aircraft turn tighter. */
  slow?: boolean
}

/** Miles that an aircraft rolls before it lifts off. */
export const rollOut = 0.8

/** From the runway by a turn onto the way, and by another one onto the final approach. */
export function airPath({ takeOff, landing, via = [], slow }: PathEnds) {
  const start = moved(toVector(takeOff), takeOff.heading, rollOut)
  const end = toVector(landing)
  const scale = slow ? 0.5 : 1
  const departure = leave(start, takeOff.heading, via[0] ?? end, { straight: 3 * scale, radius: 3 * scale })
  const approach = { straight: 9 * scale, radius: 3 * scale }
  const arrival = leave(end, landing.heading + 180, via.at(-1) ?? departure.at(-1)!, approach)
  return new Path([...departure, ...via, ...arrival.reverse()])
}
