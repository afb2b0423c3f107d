import { turnBetween } from './sphere'
import type { Airport, Ms, RunwayEnd, RunwayShare } from './types'
import type { Weather } from './weather'

type Movement = 'takeOff' | 'landing'

const span = 3 * 3_600_000 // the runways in use change with the wind, but not all the time

/** Shares of two runways that serve the same purpose. */
const shares = [0.65, 0.35]

/** Runway ends into the wind; where there are several, some serve take-offs and the others landings. */
function endsInUse(airport: Airport, weather: Weather, at: Ms, movement: Movement): RunwayEnd[] {
  const { direction } = weather.at(airport, Math.floor(at / span) * span).wind
  const longest = Math.max(...airport.runways.map(({ length }) => length))
  const usable = airport.runways.filter(({ length }) => length > longest * 0.6)
  const against = (end: RunwayEnd) => Math.abs(turnBetween(direction, end.heading))
  const best = usable.reduce((a, b) => (against(b) < against(a) ? b : a))
  const parallel = usable
    .filter(end => Math.abs(turnBetween(best.heading, end.heading)) < 15)
    .sort((a, b) => b.length - a.length)
  const half = Math.ceil(parallel.length / 2)
  const chosen =
    movement === 'takeOff' ? parallel.slice(0, half) : parallel.slice(parallel.length === 1 ? 0 : half)
  return chosen.slice(0, shares.length)
}

/** The runway of one flight; `roll` 0 to 1 belongs to it. */
export function runwayFor(airport: Airport, weather: Weather, at: Ms, movement: Movement, roll: number) {
  const ends = endsInUse(airport, weather, at, movement)
  return ends[roll < shares[0]! ? 0 : 1] ?? ends[0]!
}

/** Shares of the movements of the last 3 hours in percent, most first. */
export function runwayShares(airport: Airport, weather: Weather, at: Ms, movement: Movement): RunwayShare[] {
  const percent = new Map<string, number>()
  const newer = (at % span) / span
  for (const [time, part] of [[at, newer] as const, [at - span, 1 - newer] as const]) {
    const ends = endsInUse(airport, weather, time, movement)
    for (const [index, { name }] of ends.entries())
      percent.set(name, (percent.get(name) ?? 0) + 100 * part * (ends.length === 1 ? 1 : shares[index]!))
  }
  return [...percent]
    .map(([runway, share]) => ({ runway, percent: Math.round(share * 10) / 10 }))
    .filter(share => share.percent > 0)
    .sort((a, b) => b.percent - a.percent)
}
