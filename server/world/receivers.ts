import { knownAirport } from './airports'
import { countryName } from './countries'
import { share } from './hash'
import { distance } from './sphere'
import type { Position, Receiver } from './types'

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

const stations: [serial: string, airport: string, facility?: string][] = [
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

const states = [true, true, true, true, true, true, true, false, undefined]
/** Receivers that accounts and links count on. */
const known: Record<string, boolean | undefined> = { 'EXT-0042': true, TR1001: true, TR1042: false }

export const receivers: Receiver[] = stations.map(([serial, icao, radioName], index) => {
  const airport = knownAirport(icao)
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
})

const bySerial = new Map(receivers.map(receiver => [receiver.serial, receiver]))
export const receiver = (serial: string) => bySerial.get(serial)

/** Range and horizon: the higher an aircraft, the further it is heard. */
const isInReach = ({ range }: Receiver, { altitude, onGround }: Position, miles: number) =>
  !onGround && miles <= range.max && miles <= 1.23 * Math.sqrt(altitude)

export const hears = (station: Receiver, position: Position) =>
  isInReach(station, position, distance(station, position))

const estimated = ['ESTI', 'OCEA', 'ADSBSAT', 'SATE']

/** The nearest receiver that hears the aircraft. */
export function receiverOf(position: Position): Receiver | undefined {
  if (estimated.includes(position.source)) return undefined
  let [best, least]: [Receiver | undefined, number] = [undefined, Number.POSITIVE_INFINITY]
  for (const station of receivers) {
    if (Math.abs(station.lat - position.lat) > 5) continue
    const miles = distance(station, position)
    if (miles < least && isInReach(station, position, miles)) [best, least] = [station, miles]
  }
  return best
}
