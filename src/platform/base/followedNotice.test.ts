/*
 * Checks the wording of a followed flight's notice: which codes name the flight and its airports,
 * which status wins, and how the record's age shifts the times.
 */
import { describeFollowedFlight } from './followedNotice'

const texts = {
  estimatedDeparture: 'Estimated Departure',
  isBeingFollowed: 'is being followed',
  routeLabel: '{{origin}} to {{destination}}',
  unknownStatus: 'Unknown status',
  nA: 'n/a',
  diverting: 'Diverting',
  'IN-FLIGHT': 'IN FLIGHT',
  LANDED_time_AGO: 'LANDED {{time}} AGO',
  EST_DEPART_IN_time: 'EST. DEPART IN {{time}}',
  EST_DEPART_time_AGO: 'EST. DEPART {{time}} AGO',
}
/**
 * Names the text that takes over once the time left falls below zero.
 */
const keyMap = { EST_DEPART_IN_time: 'EST_DEPART_time_AGO' }
const flight = { fnia: 'TP1354', fnic: 'TAP1354', aporgci: 'Lisbon', apdstia: 'LHR', apdstic: 'EGLL' }
/**
 * ts counts seconds from the making of the record; below zero lies in the past.
 */
const status = (trans: string, ts: number) => ({ statusLabel: { trans: `common.${trans}`, ts } })

// -7500 seconds are 125 minutes, hence 2h 5m. An event 300 seconds ahead in a record 600 seconds
// old is 300 seconds past, so the text changes to the one with AGO. A diversion outranks the
// status label, and a city name outranks the airport's codes.
test.each([
  ['iata', { progress: 40 }, 0, 'TP1354 is being followed', 'Lisbon to LHR · In flight'],
  [
    'icao',
    status('LANDED_time_AGO', -7500),
    0,
    'TAP1354 is being followed',
    'Lisbon to EGLL · Landed 2h 5m ago',
  ],
  ['iata', status('EST_DEPART_IN_time', 300), 0, expect.anything(), 'Lisbon to LHR · Est. depart in 5m'],
  [
    'iata',
    status('EST_DEPART_IN_time', 300),
    600_000,
    expect.anything(),
    'Lisbon to LHR · Est. depart 5m ago',
  ],
  ['iata', { ...status('LIVE', 0), apdivic: 'EGKK' }, 0, expect.anything(), 'Lisbon to LHR · Diverting'],
  [
    'iata',
    { fnia: '', fnic: '', apdstia: '', apdstic: '' },
    0,
    'n/a is being followed',
    'Lisbon to n/a · Unknown status',
  ],
] as const)('by %s codes, %j after %i ms', (designator, info, age, title, message) => {
  const settings = { designator, locale: 'en', texts, keyMap }
  expect(describeFollowedFlight({ ...flight, ...info }, settings, age)).toEqual({ title, message })
})

test('a notice that may stay as it is for long tells the time of the clock', () => {
  jest.useFakeTimers({ now: new Date(2026, 5, 10, 9, 30) })
  const info = { ...flight, ...status('EST_DEPART_IN_time', 300) }
  const settings = { designator: 'iata', locale: 'en', texts, keyMap } as const
  const { message } = describeFollowedFlight(info, settings, 60_000, true)
  // 09:30 less one minute of age plus five minutes until departure gives 09:34.
  expect(message).toBe('Lisbon to LHR · Estimated Departure 09:34')
})
