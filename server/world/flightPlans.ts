/*
 * Turns a flight leg into a short list of points along its way and, from those, into a route text.
 * Both exports sample the same path from origin through the way points to the destination. Names
 * are worked out from the place alone, so no list of them is stored.
 */
import { wayPoints } from './flightCourse'
import { Path } from './flightPath'
import { chance } from './noise'
import { FlightLeg } from './rotation'
import { coordinate, toVector } from './sphere'
import type { Flight, Place } from './types'

/**
 * The ends are the stops themselves; with a count of 8 the inner points lie at 1/7 to 6/7 of the
 * path.
 */
function pointsOf(leg: FlightLeg, count: number): Place[] {
  const { from, to } = leg.stop
  const path = new Path([toVector(from), ...wayPoints(leg), toVector(to)])
  const inner = Array.from({ length: count - 2 }, (_, index) => path.at((index + 1) / (count - 1)))
  return [from, ...inner, to].map(({ lat, lon }) => ({ lat: coordinate(lat), lon: coordinate(lon) }))
}

/** Every second connection has a filed plan. */
export function planOf({ leg }: Flight): Place[] | undefined {
  if (!(leg instanceof FlightLeg) || !leg.destination || leg.number % 2) return undefined
  // 1,800 miles give 8 + 2 = 10 points.
  return pointsOf(leg, Math.min(15, 8 + Math.floor(leg.distance / 900)))
}

/** "INBOM UN741 TUPEM UN873 DELOG": points of the airspace and the airways between them. */
export function routeTextOf({ leg }: Flight) {
  if (!(leg instanceof FlightLeg) || !leg.destination) return undefined
  // Cutting off both airports leaves 2 to 7 points.
  const points = pointsOf(leg, Math.min(9, 4 + Math.floor(leg.distance / 1200))).slice(1, -1)
  // An airway takes its name from the point where it begins.
  return points
    .flatMap((point, index) => (index ? [airway(points[index - 1]!), name(point)] : [name(point)]))
    .join(' ')
}

/** One name for all flights that come by. */
const cell = ({ lat, lon }: Place) => [Math.floor(lat), Math.floor(lon)] as const

function name(place: Place) {
  // A different part number for each letter keeps the five rolls independent.
  const sound = (letters: string, part: number) =>
    letters[Math.floor(chance(...cell(place), part) * letters.length)]!
  const consonants = 'BDGKLMNPRSTV'
  return (
    sound(consonants, 1) + sound('AEIOU', 2) + sound(consonants, 3) + sound('AEIOU', 4) + sound(consonants, 5)
  )
}

const airway = (place: Place) => {
  const roll = chance(...cell(place), 6)
  return `${['UN', 'UM', 'L', 'UL', 'Z'][Math.floor(roll * 5)]}${100 + (Math.floor(roll * 8999) % 900)}`
}
