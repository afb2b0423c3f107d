/*
 * Checks the flight, airline, seat and photo parsers against small server answers that hold just
 * the fields a case is about. The records in the first table are parsed while the table is built,
 * so a parser that throws there breaks the whole file and not a single case.
 */
import { serverSettings } from '@/api/settings'
import { parseApiAirlineInfo } from './parseApiAirlineInfo'
import { parseApiFlight } from './parseApiFlight'
import { parseAPiFlightInfo } from './parseApiFlightInfo'
import { parseApiSearchFlight } from './parseApiSearchFlight'
import { parseApiPictures } from './pictures'
import { parseSeatMaps } from './seatMap'

// Jest lifts this call above the imports, so a module that reads the build configuration while
// loading already gets "true" for whatever key it asks.
jest.mock('@/platform/buildConfig', () => ({ buildConfig: { get: () => 'true' } }))

/**
 * Expected addresses are built from the same setting that the logo addresses use, so the cases
 * hold for any content host.
 */
const content = serverSettings.content
const info = parseAPiFlightInfo
const live = parseApiFlight
const row = parseApiSearchFlight

// Some inputs appear under several parsers because their units differ: a distance of 250 is metres
// in a full record or a list row and becomes 0.25, but is passed on as 250 for the live service.
test.each<[string, object, object]>([
  [
    'a private flight',
    live({ alic: '{PVT}', alna: 'Owner' }),
    { airline: { isPrivate: true, name: 'Owner' } },
  ],
  [
    'an airline',
    live({ alic: 'TAP' }),
    { airline: { icao: 'TAP', logoUrl: `${content}/airlines/sq/TAP.png` } },
  ],
  ['a flight of a nameless airline', live({ alic: 'ZZZ', alna: '0' }), { airline: { name: undefined } }],
  ['a nameless airline', parseApiAirlineInfo({ alic: 'ZZZ', alna: '0' }), { name: undefined }],
  ['15 minutes late', info({ arrdelay: 900 }), { isDelayed: false }],
  ['more than 15 minutes late', info({ arrdelay: 901 }), { isDelayed: true }],
  ['no delay', live({ delayed: 0 }), { isDelayed: false }],
  ['an emergency', row({ sq: 7700 }), { isEmergency: true }],
  ['a low squawk', info({ sq: 12 }), { squawk: '0012', isEmergency: false }],
  [
    'an estimated position',
    live({ so: 'ESTI', estiso: 'ADSB' }),
    { data: { source: 'ADSB', status: 'estimated' } },
  ],
  ['an estimated record', info({ so: 'ESTI' }), { data: { source: undefined, status: 'estimated' } }],
  ['no receiver', live({ st: 'ESTIMATED' }), { station: { id: undefined, isReal: false } }],
  ['a receiver', live({ st: 'EXT-1', stconla: 1, stconlo: 2 }), { station: { id: 'EXT-1', isReal: true } }],
  ['a receiver without a place', info({ st: 'EXT-1' }), { station: { id: 'EXT-1', isReal: false } }],
  ['metres', info({ distance: 250 }), { distance: 0.25 }],
  ['metres in a list', row({ distance: 250 }), { distance: 0.25 }],
  ['kilometres', live({ distance: 250 }), { distance: 250 }],
  ['an empty diversion', live({ apdivic: '' }), { isDiverted: false }],
  ['the ground', live({ gs: 0, alt: 0 }), { groundSpeed: 0, altitude: undefined }],
  [
    'a last place',
    info({ aclastlaloci: 'Brest', aclastlaloco: 'France' }),
    { aircraft: { lastActivityLocation: 'Brest, France' } },
  ],
  ['no squawk', info({ sq: '' as never }), { squawk: undefined }],
  ['the best departure time', row({ tkot: '10:39', depe: '10:27' }), { departure: { time: '10:39' } }],
  ['an unknown flight before', info({}), { lastFlight: { origin: { coords: {} }, flightNumber: {} } }],
])('a record with %s', (_, record, expected) => {
  // Fields that a case leaves out are ignored. A field expected as undefined must still exist as a
  // key, so a parser that stops writing the key fails the case.
  expect(record).toMatchObject(expected)
})

// The time loses its sign, so -300 reads as 5m. The name "constructor" is inherited by plain
// objects, and the case makes sure it is not taken for a translation but shown as a capitalized
// key.
test.each([
  [{ trans: 'common.LANDED_time_AGO', ts: -300 }, 'Landed 5m ago'],
  [{ trans: 'common.constructor', ts: 0 }, 'Constructor'],
  [{ text: 'Delayed' }, 'Delayed'],
])('the status label %p reads "%s"', (statusLabel, text) => {
  expect(row({ statusLabel }).statusMeta?.text).toBe(text)
})

test('seats, photos and fleets', () => {
  // Zero counts drop out, and arrays must match in length, so first and premium may not appear
  // here.
  expect(parseSeatMaps({ seatsConf: '0|24|0|150', isWideBody: '1' })).toMatchObject({
    bodyType: 'wide',
    configuration: [
      { class: 'business', seats: 24 },
      { class: 'economy', seats: 150 },
    ],
  })
  const photos = parseApiPictures([{ th: 'a/b.jpg' }, { th: 'https://x.test/c.jpg' }, { th: '' }])
  expect(photos.map(({ imageUrl }) => imageUrl)).toEqual([
    `${content}/photo/a/b.jpg`,
    'https://x.test/c.jpg',
    '',
  ])
  // The fleet comes as an object here, and its keys are dropped on the way to a list.
  expect(parseApiAirlineInfo({ alic: '{PVT}', fleet: { a: { acr: 'CS-TNX' } } })).toMatchObject({
    icao: undefined,
    logoUrl: undefined,
    fleet: [{ registration: 'CS-TNX' }],
  })
})
