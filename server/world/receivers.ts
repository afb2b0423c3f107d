/*
 * Builds the list of ground receivers once, when the module loads, and answers which of them hear
 * an aircraft. A fixed list comes first, then airports with traffic fill the gaps it leaves. The
 * receivers and their vectors grow together and share one index, which the search for the nearest
 * relies on.
 */
import { airports, knownAirport } from './airports'
import { trafficOf } from './airportTraffic'
import { countryName } from './countries'
import { share } from './hash'
import { angle, distance, dot, earthRadius, toVector } from './sphere'
import type { Airport, Position, Receiver } from './types'

/** Those that accounts, links and tests count on; their order gives the numbers. */
const exts = `
SBGR KORD KLAX KATL KDFW KDEN LFRB KMIA KSEA CYYZ CYVR MMMX EGCC EGPH EIDW LFPG LFLL EHAM EBBR EKCH ESSA ENGM EFHK EPWA LKPR
LHBP LROP LGAV LTFM LIRF LIMC LSZH OMDB HECA FAOR VIDP VTBS WSSS VHHH RKSI YSSY LPPT LPFR NZAA`
  .trim()
  .split(/\s+/)

const radio: [airport: string, facility: string][] = [
  ['KLAX', 'Los Angeles Approach'],
  ['KORD', 'Chicago Tower'],
  ['LPPT', 'Lisbon Approach'],
  ['LEMD', 'Madrid Tower'],
  ['LEBL', 'Barcelona Approach'],
  ['EDDF', 'Frankfurt Tower'],
  ['EDDM', 'Munich Approach'],
  ['EDDB', 'Berlin Tower'],
  ['LOWW', 'Vienna Approach'],
  ['RJTT', 'Tokyo Tower'],
  ['RJBB', 'Kansai Approach'],
  ['KJFK', 'New York Approach'],
]

const numbered = (prefix: string, number: number, digits: number) =>
  prefix + String(number).padStart(digits, '0')

/**
 * The place in this list also picks the online state, so an entry put in the middle can change the
 * state of those after it.
 */
const named: [serial: string, airport: string, facility?: string][] = [
  ...exts.map((icao, index): [string, string] => [numbered('EXT-', index + 1, 4), icao]),
  ['PGA-0001', 'EGKK'],
  ['PP-0001', 'MYNN'],
  ['TR1001', 'LPPR'],
  ['TR1042', 'UUEE'],
  ...radio.map(([icao, facility], index): [string, string, string] => [
    numbered('EXTVHF', index + 1, 4),
    icao,
    facility,
  ]),
]

/**
 * Only false keeps a receiver from hearing; undefined does not. EXT-0008 has index 7 and is
 * therefore offline.
 */
const states = [true, true, true, true, true, true, true, false, undefined]
const known: Record<string, boolean | undefined> = { 'EXT-0042': true, TR1001: true, TR1042: false }

/**
 * The online state is settled in order: a serial with a fixed state, then a radio name, which
 * means true, then the cycle of states.
 */
function makeReceiver(serial: string, airport: Airport, index: number, radioName?: string): Receiver {
  const max = Math.round(120 + share('range', serial) * 130)
  return {
    serial,
    airport,
    radio: radioName,
    city: airport.city,
    country: airport.country,
    countryName: countryName(airport.country),
    lat: Number((airport.lat + (share('lat', serial) - 0.5) * 0.12).toFixed(2)),
    lon: Number((airport.lon + (share('lon', serial) - 0.5) * 0.12).toFixed(2)),
    online: serial in known ? known[serial] : radioName ? true : states[index % states.length],
    range: { max, average: Math.round(max * (0.6 + share('average', serial) * 0.2)) },
  }
}

export const receivers = named.map(([serial, icao, radioName], index) =>
  makeReceiver(serial, knownAirport(icao), index, radioName),
)
const vectors = receivers.map(toVector)

/** Nautical miles to the next receiver: the busier a place, the more people there listen. */
const spacing = (traffic: number) => (traffic >= 10 ? 20 : traffic >= 3 ? 80 : 250)

/** The rest of the world is covered from its airports, the greatest first. */
function coverTheWorld() {
  const places = airports
    .map(airport => ({ airport, traffic: trafficOf(airport) }))
    .filter(({ traffic }) => traffic > 0)
    .sort((a, b) => b.traffic - a.traffic)
  // Numbers go on after the 44 listed airports, so the first receiver added is EXT-0045.
  let number = exts.length
  for (const { airport, traffic } of places) {
    // Cosines fall as angles grow: a dot product above this one means closer than the spacing. An
    // airport with traffic 5 is skipped if a receiver, even one added in this loop, stands within
    // 80 miles.
    const far = Math.cos(spacing(traffic) / earthRadius)
    if (vectors.some(vector => dot(vector, airport.vector) > far)) continue
    number += 1
    const receiver = makeReceiver(numbered('EXT-', number, 4), airport, number)
    receivers.push(receiver)
    vectors.push(toVector(receiver))
  }
}

// Has to run before the map is built, or the receivers added here could not be found by serial.
coverTheWorld()

const bySerial = new Map(receivers.map(receiver => [receiver.serial, receiver]))
export const receiver = (serial: string) => bySerial.get(serial)

/** Range and horizon: the higher an aircraft, the further it is heard. */
const isInReach = ({ online, range }: Receiver, { altitude, onGround }: Position, miles: number) =>
  online !== false && miles <= (onGround ? 12 : Math.min(range.max, 1.23 * Math.sqrt(altitude)))

/**
 * Five degrees of latitude are about 300 nautical miles, so far stations drop out before the
 * costlier distance is worked out. At altitude 10000 the horizon is 1.23 * 100 = 123 miles, even
 * if the range is greater.
 */
export const hears = (station: Receiver, position: Position) =>
  Math.abs(station.lat - position.lat) < 5 && isInReach(station, position, distance(station, position))

const estimated = ['ESTI', 'OCEA', 'ADSBSAT', 'SATE']

/** The nearest receiver that hears the aircraft. */
export function receiverOf(position: Position): Receiver | undefined {
  if (estimated.includes(position.source)) return undefined
  const place = toVector(position)
  let [best, nearest]: [Receiver | undefined, number] = [undefined, 0.99]
  // Starting from a cosine of 0.99 limits the search to about 8 degrees, some 487 nautical miles.
  // A near receiver that is out of reach does not count, so a farther one with more range can
  // still win.
  for (const [index, vector] of vectors.entries()) {
    const nearness = dot(vector, place)
    if (nearness <= nearest) continue
    if (isInReach(receivers[index]!, position, angle(vector, place) * earthRadius))
      [best, nearest] = [receivers[index], nearness]
  }
  return best
}
