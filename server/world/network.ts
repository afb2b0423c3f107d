import { rangeOf } from './aircraftTypes'
import { airports, knownAirport } from './airports'
import { trafficOf } from './airportTraffic'
import { earthRadius } from './sphere'
import type { AircraftType, Airline, Airport } from './types'

/** Countries whose airspace is closed to airlines. */
const closed = ['ua', 'kp', 'sy', 'ye', 'sd', 'ly', 'af', 'aq']

/** Pairs of countries without flights between them. */
const apart = [
  'in pk',
  'ir il',
  'ir us',
  'sa il',
  'qa il',
  'kw il',
  'lb il',
  'iq il',
  'dz ma',
  'dz il',
  'pk il',
  'om il',
].flatMap(pair => [pair, pair.split(' ').reverse().join(' ')])

/** Countries that Russian airlines serve, and whose airlines serve Russia. */
const russianPartners =
  'ru by kz uz kg tj tm am az ge tr ae qa sa eg in cn th vn lk mv rs mn ir il ma cu ve bh om'.split(' ')

function mayFly({ country }: Airline, from: Airport, to: Airport) {
  const countries = [country, from.country, to.country]
  if (countries.includes('ru') && !countries.every(each => russianPartners.includes(each))) return false
  if (closed.includes(to.country)) return false
  return !apart.includes(`${country} ${to.country}`) && !apart.includes(`${from.country} ${to.country}`)
}

/** Large countries whose airlines mostly fly at home. */
const domesticMarkets = 'us cn in br jp au id ru ca mx tr'.split(' ')

/** The first view of the app's map shows these countries: few enough aircraft there that all of them glide. */
const calmed: Record<string, number> = { gb: 0.3, ie: 0.3, fr: 0.25, es: 0.3, pt: 0.3 }

const served = airports
  .map(airport => ({ airport, traffic: trafficOf(airport) }))
  .filter(({ traffic }) => traffic > 0)
  .map(({ airport, traffic }) => ({
    airport,
    traffic,
    weight: (calmed[airport.country] ?? 1) * traffic ** 0.85,
  }))
  .sort((a, b) => b.traffic - a.traffic)

/** Large aircraft only fly to large airports, small ones everywhere. */
function leastTraffic(type: AircraftType) {
  if (type.code === 'A388') return 40
  if (type.wideBody) return 14
  return type.engine === 'turboprop' || type.class === 'B' ? 0 : 1
}

export interface Connection {
  airport: Airport
  /** Nautical miles. */
  length: number
}

interface Choices {
  connections: Connection[]
  /** Running sums of the weights. */
  sums: number[]
}

const known = new Map<string, Choices>()

/** A destination that this airline plausibly serves from a base; `roll` 0 to 1 chooses it. */
export function chooseDestination(airline: Airline, base: Airport, type: AircraftType, roll: number) {
  const key = `${airline.icao} ${base.icao} ${type.code}`
  const choices = known.get(key) ?? choicesOf(airline, base, type)
  known.set(key, choices)
  const { connections, sums } = choices
  const wanted = roll * (sums.at(-1) ?? 0)
  let low = 0
  for (let high = sums.length - 1; low < high; ) {
    const middle = (low + high) >> 1
    if (sums[middle]! > wanted) high = middle
    else low = middle + 1
  }
  return connections[low]
}

function choicesOf(airline: Airline, base: Airport, type: AircraftType): Choices {
  const [shortest, longest] = rangeOf(type)
  const [x, y, z] = knownAirport(base.icao).vector
  const nearest = Math.cos(shortest / earthRadius)
  const farthest = Math.cos(longest / earthRadius)
  const least = leastTraffic(type)
  const connections: Connection[] = []
  const sums: number[] = []
  let sum = 0
  for (const { airport, traffic, weight } of served) {
    if (traffic < least) break
    const [ax, ay, az] = airport.vector
    const cosine = x * ax + y * ay + z * az
    if (cosine < farthest || cosine > nearest) continue
    if (!mayFly(airline, base, airport)) continue
    const length = Math.acos(cosine) * earthRadius
    const home = airport.country === airline.country && domesticMarkets.includes(airline.country) ? 3 : 1
    // Short ways are flown most often; wide bodies go far.
    const nearness = type.wideBody ? 1 : 1 / (1 + (length / 900) ** 2)
    sum += weight * home * nearness
    connections.push({ airport, length })
    sums.push(sum)
  }
  return { connections, sums }
}
