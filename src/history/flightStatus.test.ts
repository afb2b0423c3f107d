/*
 * Checks how a flight's status turns into colours, texts, groups, sorted days and membership of
 * the departed and scheduled lists. The rows are written in the server's field names and go
 * through the real parsers first, so a change in a parser can fail these tests as well. Most cases
 * are tables whose rows set one rule against another to fix which of them wins.
 */
import type { FlightRecord } from '@/api/parsers/flightRecord'
import { parseAPiFlightInfo } from '@/api/parsers/parseApiFlightInfo'
import { parseApiSearchFlight } from '@/api/parsers/parseApiSearchFlight'
import type { FlightInfo } from '@/contract/flightInfo'
import {
  getFlightProgressColor,
  getFlightStatusColor,
  getFlightStatusText,
  groupFlightsByDateSorted,
  groupFlightsByStatus,
  isDepartedFlight,
  isScheduledFlight,
} from './flightStatus'

const flight = (row: FlightInfo): FlightRecord => parseAPiFlightInfo(row)

const delayed = { arrdelay: 3600 }
const toPorto = { apdivic: 'LPPR', apdivia: 'OPO', apdivci: 'Porto' }

// A delay colours only a flight in the air: the cancelled and landed rows carry one too, and it
// changes nothing. Cancelling reddens the badge but leaves the progress neutral, while an
// emergency or a diversion reddens both, even after landing.
test.each<[string, FlightInfo, string, string]>([
  ['a flight in time', { status: 'live' }, 'green', 'green'],
  ['a delayed flight', { status: 'in-flight', ...delayed }, 'yellow', 'yellow'],
  ['a cancelled flight', { status: 'canceled', ...delayed }, 'red', 'neutral'],
  ['a landed flight', { status: 'landed', ...delayed }, 'blue', 'neutral'],
  ['a flight that landed elsewhere', { status: 'landed', ...toPorto }, 'red', 'red'],
  ['an emergency that has landed', { status: 'landed', sq: 7700 }, 'red', 'red'],
  ['a scheduled flight', { status: 'scheduled' }, 'neutral', 'neutral'],
  ['a flight without a status', {}, 'neutral', 'neutral'],
])('%s has its colours', (_, row, color, progressColor) => {
  expect(getFlightStatusColor(flight(row))).toBe(`status.${color}`)
  expect(getFlightProgressColor(flight(row))).toBe(`status.${progressColor}`)
})

// The squawk row is diverted as well, which shows that an emergency is told first. The last two
// rows differ in the designator, and with it in the code after the city: OPO or LPPR.
test.each<[string | undefined, FlightInfo, 'iata' | 'icao']>([
  ['Landed', { statusLabel: { text: 'LANDED' } }, 'iata'],
  [undefined, {}, 'iata'],
  ['EMERGENCY - Squawk 7700', { sq: 7700, ...toPorto }, 'iata'],
  ['Diverting to Porto - OPO', { status: 'live', ...toPorto }, 'iata'],
  ['Diverted to Porto - LPPR', { status: 'landed', ...toPorto }, 'icao'],
])('a status reads "%s"', (text, row, designator) => {
  expect(getFlightStatusText(flight(row), designator)).toBe(text)
})

// With neither city nor code the destination is an empty text, so the bare word is used instead of
// a sentence with a gap in it.
test('a diversion without a known place', () => {
  const nowhere = { isDiverted: true, divertedDestination: { coords: {}, timezone: {} } }
  expect(getFlightStatusText({ ...flight({}), ...nowhere })).toBe('Diverting')
  expect(getFlightStatusText({ ...flight({ status: 'landed' }), ...nowhere })).toBe('Diverted')
})

/**
 * Seconds, like the timestamps of the rows. The grouping reads the clock again later, so the
 * margins of 60 seconds keep a slow run from changing a group.
 */
const now = Math.floor(Date.now() / 1000)
test.each<['scheduled' | 'live' | 'past', string, FlightInfo]>([
  ['live', 'in the air', { status: 'landed', live: true }],
  ['scheduled', 'still to come', { isFuture: true, status: 'landed' }],
  ['past', 'landed', { status: 'landed', arrsts: now + 60 }],
  ['scheduled', 'due to leave', { depsts: now + 60 }],
  ['live', 'due to be on its way', { depsts: now - 60, arrsts: now + 60 }],
  ['past', 'without any time', {}],
])('%s flights are those %s', (group, _, row) => {
  // The computed key replaces one of the three empty lists, so the check also proves that the
  // other two groups stay empty.
  const one = parseApiSearchFlight(row)
  expect(groupFlightsByStatus([one])).toEqual({ scheduled: [], live: [], past: [], [group]: [one] })
})

// Flight 5 has only a departure date and so is missing from the arrivals. Flight 2 has no time and
// stays last in both orders, as its rank does not turn with the direction.
test('days and their flights stand in order of time, flights without a time last', () => {
  const rows: FlightInfo[] = [
    { fid: 1, arrdate: 'Fri, 10 Jan 2025', mrgarru: 900 },
    { fid: 2, arrdate: 'Thu, 09 Jan 2025' },
    { fid: 3, arrdate: 'Thu, 09 Jan 2025', mrgarru: 300 },
    { fid: 4, arrdate: 'Thu, 09 Jan 2025', mrgarru: 100 },
    { fid: 5, depdate: 'Thu, 09 Jan 2025' },
  ]
  const sorted = (order: 'asc' | 'desc') =>
    Object.entries(groupFlightsByDateSorted(rows.map(flight), order, 'arrivals')).map(([day, flights]) => [
      day.slice(0, 3),
      flights.map(({ fid }) => fid).join(' '),
    ])
  expect(sorted('asc')).toEqual([
    ['Thu', '4 3 2'],
    ['Fri', '1'],
  ])
  expect(sorted('desc')).toEqual([
    ['Fri', '1'],
    ['Thu', '3 4 2'],
  ])
})

test('days stand in order in any language, each counted where it begins', () => {
  const [tokyo, losAngeles] = [9, -7]
  // Noon UTC on 2 May. The first row leaves at 16:00 UTC, which is 01:00 on 3 May in Tokyo; the
  // second leaves at 04:00 UTC on 3 May, still 21:00 on 2 May in Los Angeles. By UTC alone
  // Saturday would come before Friday.
  const noon = Date.UTC(2025, 4, 2, 12) / 1000
  const rows: FlightInfo[] = [
    { depdate: 'Sa., 03. Mai 2025', depsts: noon + 4 * 3600, aporgtz: tokyo },
    { depdate: 'Fr., 02. Mai 2025', depsts: noon + 16 * 3600, aporgtz: losAngeles },
    { depdate: 'Do., 01. Mai 2025', depsts: noon - 24 * 3600 },
  ]
  const days = Object.keys(groupFlightsByDateSorted(rows.map(parseApiSearchFlight), 'asc'))
  expect(days.map(day => day.slice(0, 2))).toEqual(['Do', 'Fr', 'Sa'])
})

// The second row stands on both lists: an actual departure time makes it departed, while the
// status "scheduled" is accepted before that time is looked at. Without a status, a scheduled time
// alone puts a flight on neither.
test.each<[FlightInfo, boolean, boolean]>([
  [{ status: 'scheduled' }, false, true],
  [{ status: 'scheduled', departure: '10:00' }, true, true],
  [{ status: 'departed', deps: '10:00' }, true, false],
  [{ status: 'delayed', deps: '10:00' }, false, true],
  [{ deps: '10:00' }, false, false],
])('%j is departed: %s, scheduled: %s', (row, isDeparted, isScheduled) => {
  expect([isDepartedFlight(flight(row)), isScheduledFlight(flight(row))]).toEqual([isDeparted, isScheduled])
})
