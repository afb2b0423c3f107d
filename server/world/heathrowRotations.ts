import { aircraftType } from './aircraftTypes'
import { airline } from './airlines'
import { knownAirport } from './airports'
import { chance, chooseByWeight } from './noise'
import type { Stop } from './rotation'
import type { Timetable } from './timetable'

/**
 * At Heathrow one flight takes off and one lands every two minutes, so that its boards always show an aircraft
 * on the runway and one about to land. 90 aircraft fly each pattern, 16 minutes apart: the trips of all patterns
 * together take off, and land, in all eight even minutes of each 16.
 */
interface Pattern {
  trips: number
  /** Minutes from the take-off to the landing back at Heathrow, a multiple of 16. */
  away: number
  /** Who flies it: types, destinations and share of the aircraft. */
  operators: [airline: string, types: string, destinations: string, share: number][]
}

const aircraftPerPattern = 90
const interval = 16

const patterns: Pattern[] = [
  {
    trips: 4,
    away: 288,
    operators: [
      ['BAW', 'A320 A20N A319 A21N', 'EDDF EKCH EDDB EDDH EDDM LKPR LSZH EDDL LOWW EKBI EDDF EDDV', 0.6],
      ['DLH', 'A320 A20N', 'EDDF EDDM', 0.14],
      ['SAS', 'A20N', 'EKCH', 0.08],
      ['SWR', 'BCS3 A320', 'LSZH', 0.06],
      ['AUA', 'A320', 'LOWW', 0.08],
      ['VLG', 'A320', 'LEBL', 0.04],
    ],
  },
  {
    trips: 3,
    away: 384,
    operators: [
      ['BAW', 'A320 A20N A21N A321', 'ESSA EPWA EFHK LHBP EVRA LIRF ESSA EYVI EPKK', 0.7],
      ['LOT', 'B38M E195', 'EPWA', 0.08],
      ['FIN', 'A321', 'EFHK', 0.08],
      ['ITY', 'A320', 'LIRF', 0.07],
      ['IBE', 'A320 A321', 'LEMD', 0.07],
    ],
  },
  {
    trips: 1,
    away: 1312,
    operators: [
      [
        'BAW',
        'B77W A35K B772 B789 B788 A388',
        'VIDP VABB HKJK VOBL VOMM KJFK KJFK KBOS KLAX KORD KJFK',
        0.58,
      ],
      ['VIR', 'A35K B789 A339', 'KJFK KLAX KJFK VABB', 0.14],
      ['AAL', 'B77W B772', 'KJFK KDFW KORD KMIA', 0.08],
      ['UAL', 'B772 B789 B763', 'KEWR KIAD KORD KSFO', 0.08],
      ['AIC', 'B788', 'VIDP VABB', 0.12],
    ],
  },
]

export function addHeathrow(timetable: Timetable, seed: number) {
  let firstMinute = 0
  for (const pattern of patterns) {
    for (let index = 0; index < aircraftPerPattern; index++)
      addAircraft(timetable, pattern, index, firstMinute, seed)
    firstMinute += 2 * pattern.trips
  }
}

function addAircraft(
  timetable: Timetable,
  pattern: Pattern,
  index: number,
  firstMinute: number,
  seed: number,
) {
  const { trips, away, operators } = pattern
  const roll = (name: number) => chance(seed, firstMinute, index, name)
  const choose = (words: string, name: number) => {
    const choices = words.split(' ')
    return choices[Math.floor(roll(name) * choices.length)]!
  }
  // Spread evenly, so that each airline has its share also of few aircraft.
  const shares = operators.map(([, , , share]) => share)
  const [code, types, destinations] = operators[chooseByWeight(shares, (index * 0.618034) % 1)]!
  const type = aircraftType(choose(types, 1))!
  const heathrow = knownAirport('EGLL')
  const stops = Array.from({ length: trips }, (_, trip): Stop[] => {
    const destination = knownAirport(choose(destinations, 2 + trip))
    const earliest = (trip * 1440) / trips
    const wait = (firstMinute + 2 * trip - earliest + 1440) % interval
    const takeOff = earliest + wait
    return [
      { from: heathrow, to: destination, ground: 45, takeOff, slot: 'takeOff' },
      { from: destination, to: heathrow, ground: 45, landing: takeOff + away, slot: 'landing' },
    ]
  }).flat()
  const operator = airline(code)!
  timetable.addRotation({
    airline: operator,
    type,
    stops,
    aircraft: [timetable.addAircraft({ type, airline: operator })],
    start: index * interval,
  })
}
