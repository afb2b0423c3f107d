/*
 * Checks the requests and answers of the live service with its transport replaced by one mock. The
 * query tests call flightsQuery directly and compare its pairs of key and value. The others queue
 * a reply on mockUnary and then call ajaxFlights, ajaxFlightCard or ajaxRoute, so the real reading
 * code runs on it. Replies are used up in the order they were queued, so each must be queued
 * before the call that takes it.
 */
import { create, fromBinary, toBinary } from '@bufbuild/protobuf'
import { mapDefaults } from '@/api/constants/mapFilter'
import type { FlightMarker } from '@/api/markers/types'
import { ajaxFlightCard } from './flightRequest'
import {
  FlightSchema,
  FlightsQuerySchema,
  type LiveFlight,
  LiveFlightSchema,
  LiveFlightsSchema,
  PackedFlightsSchema,
  TrailsSchema,
} from './flights_pb'
import { type FlightsQueryInput, flightsQuery } from './flightsQuery'
import { ajaxFlights } from './flightsRequest'
import { ajaxRoute } from './routeRequest'

const mockUnary = jest.fn()
// Jest lifts these mocks above the imports, and liveClient creates its transport while being
// imported. The arrow looks mockUnary up only when called, by which time the constant has its
// value.
jest.mock('@/platform/liveTransport', () => ({
  liveTransport: { create: () => ({ unary: (...call: unknown[]) => mockUnary(...call) }) },
}))
jest.mock('@/platform/http', () => ({ http: { create: () => ({}) } }))
jest.mock('@/platform/device', () => ({ device: { os: 'android' } }))

/**
 * The expected bounds follow from the centre and half of each span: 50.3 ± 2.2 gives 52.5 and
 * 48.1, 10.25 ± 3.95 gives 14.2 and 6.3.
 */
const input: FlightsQueryInput = {
  mode: 'live',
  request: { ...mapDefaults.filter, flightid: [null], timestamp: false, zoom: 6, vehicles: false },
  region: { latitude: 50.3, longitude: 10.25, latitudeDelta: 4.4, longitudeDelta: 7.9 },
  designator: 'iata',
  showLastTrails: false,
  bounds: true,
  user: {},
}
const filtersOf = (change: Partial<FlightsQueryInput>) =>
  Object.fromEntries(flightsQuery({ ...input, ...change }).filters.map(({ k, v }) => [k, v]))
const request = (change: Partial<FlightsQueryInput['request']>) => ({
  request: { ...input.request, ...change },
})

test('the default filter asks for everything in view', () => {
  const query = flightsQuery(input)
  expect(query.sources.join()).toBe('adsb,adsbsat,asdi,ocea,mlat,sate,uat,hfdl,esti,asdex,flarm,aust')
  expect(query.options).toEqual(['ground', 'onair', 'mobile'])
  // The joined [null] is an empty text and is dropped like the false values, while durationFrom
  // stays because the query keeps 0.
  expect(query.filters.map(({ k, v }) => `${k}=${v}`)).toEqual([
    'zoom=6',
    'durationFrom=0',
    'durationTo=14',
    'distanceFrom=0',
    'distanceTo=16000',
    'v=1',
    'os=android',
    'designator=iata',
    'bounds=52.5,14.2,48.1,6.3',
    'class=A,B,G,C,M,H,?',
  ])
  expect(toBinary(FlightsQuerySchema, create(FlightsQuerySchema, query))).toHaveLength(284)
})

// An undefined value means that the key must be missing. A null keeps the place of the selected
// flight, hence ",2". For past traffic, t is 1.7e12 less the buffer of 1000, and the interval is
// 10000 times the rate of 50.
test.each<[string, Partial<FlightsQueryInput>, Record<string, string | undefined>]>([
  ['selected and highlighted flights', request({ flightid: [1, '2'] }), { flightid: '1,2' }],
  ['highlighted flights alone', request({ flightid: [null, '2'] }), { flightid: ',2' }],
  ['two classes', request({ B: false, G: false, M: false, H: false, '?': false }), { class: 'A,C' }],
  ['a preset and a route', request({ preset: 7, routes: 'LHR-JFK' }), { preset: '7', route: 'LHR-JFK' }],
  ['a long distance', request({ distance: [52.5, 100] }), { distanceFrom: '52.5' }],
  ['a fleet', { mode: 'fleet-tracker' }, { bounds: undefined }],
  ['a receiver about to open', { mode: { sn: 'EXT-1' } }, { bounds: '52.5,14.2,48.1,6.3' }],
  [
    'a receiver',
    { mode: { sn: 'EXT-1' }, ...request({ station: 'EXT-1' }) },
    { station: 'EXT-1', bounds: undefined },
  ],
  [
    'a radio receiver',
    { mode: 'fleet-tracker', ...request({ station: 'EXTVHF1' }) },
    { station: undefined, bounds: '52.5,14.2,48.1,6.3' },
  ],
  [
    'past traffic',
    { past: { t: 1.7e12, rate: 50, playing: true }, ...request({ timestamp: 5 }) },
    { timestamp: undefined, pastFlightsInterval: '500000', t: '1699999999000' },
  ],
])('the request for %s', (_, change, filters) => {
  expect(filtersOf(change)).toMatchObject(Object.fromEntries(Object.entries(filters).filter(([, v]) => v)))
  for (const key of Object.keys(filters)) if (!filters[key]) expect(filtersOf(change)).not.toHaveProperty(key)
})

test('a station owner sends credentials', () => {
  const { auth } = flightsQuery({ ...input, user: { qz_token: 'q', token: 'u' } })
  expect(auth.map(({ k, v }) => `${k}=${v}`)).toEqual(['qz_token=q', 'app_token=true', 'token=u'])
})

const ask = (markers: FlightMarker[] = []) => ajaxFlights({ ...input, designator: 'icao', markers })
const flight = (fields: Partial<LiveFlight>) => create(LiveFlightSchema, fields as object)
/**
 * Writes whole messages and reads the same bytes back with the packed schema, so readMarkers gets
 * its aircraft as views of one buffer, as it requires.
 */
const answer = (...flights: LiveFlight[]) =>
  fromBinary(PackedFlightsSchema, toBinary(LiveFlightsSchema, create(LiveFlightsSchema, { flights })))

test('an answer becomes markers; ids stay exact and unchanged flights keep their marker', async () => {
  // This is 2 ** 53 + 1, which a plain number would round to 9007199254740992; readWhole has to
  // fall back to a big integer.
  const fid = 9007199254740993n
  mockUnary.mockResolvedValueOnce(
    answer(
      flight({ fid, la: 1.5, lo: 2.5, t: 1000n, org: 'LPPT', orgAlt: 'LIS', sq: 7700, hd: 90 }),
      flight({ fid: 20094000412n, la: 3, lo: 4, t: 2000n, alt: 0, hd: 0 }),
    ),
  )
  const [markers, newest] = await ask()
  expect(newest).toBe(2000)
  expect(markers[0]).toMatchObject({
    id: '9007199254740993',
    coords: { latitude: 1.5, longitude: 2.5 },
    info: { aporgia: 'LIS', aporgic: 'LPPT', sq: 7700, angle: 90, departureRelative: '' },
  })
  expect(markers[1]!.info).toMatchObject({ fal: '', angle: '' })

  // The record now lacks its time and airports, yet toBe demands the very same marker object. The
  // second aircraft is not in this answer and has to go.
  mockUnary.mockResolvedValueOnce(answer(flight({ fid, la: 1.5, lo: 2.5 })))
  const [next] = await ask(markers)
  expect(next).toHaveLength(1)
  expect(next[0]).toBe(markers[0])
})

test('each field of an answer reaches its place in the marker', async () => {
  const names = {
    ...{
      fn: 'fn',
      act: 'model',
      so: 'source',
      acr: 'acr',
      al: 'air',
      st: 'st',
      estiso: 'estiso',
      eta: 'eta',
    },
    ...{
      th1: 'th',
      depa: 'depa',
      arrIn: 'arrivalIn',
      deprel: 'departureRelative',
      arrrel: 'arrivalRelative',
    },
    ...{ aporgci: 'aporgci', apdstci: 'apdstci', org: 'aporgic', dst: 'apdstic', orgAlt: 'aporgia' },
    ...{ dstAlt: 'apdstia', gs: 'speed', vs: 'vspeed', dist: 'distance', sq: 'sq', alt: 'fal', hd: 'angle' },
  }
  // Number fields get their index as value, 19 to 24, and text fields their own name, so two
  // swapped fields would show. None of the numbers may be 0, since alt and hd turn 0 into an empty
  // text.
  const numbers = ['gs', 'vs', 'dist', 'sq', 'alt', 'hd']
  const fields = Object.keys(names).map((name, index) => [name, numbers.includes(name) ? index : name])
  mockUnary.mockResolvedValueOnce(answer(flight({ fid: 7n, t: 1n, ...Object.fromEntries(fields) })))
  const [[marker]] = await ask()
  for (const [name, value] of fields)
    expect([name, marker!.info[names[name as keyof typeof names] as 'fn']]).toEqual([name, value])
})

test('an aircraft whose id makes no sense is passed over', async () => {
  // A negative id takes ten bytes and first adds up to a huge number, so readWhole reads it again
  // with its sign. The second aircraft has no id at all.
  mockUnary.mockResolvedValueOnce(
    answer(flight({ fid: -5n, t: 1n }), flight({ t: 1n }), flight({ fid: 7n, t: 1n })),
  )
  expect((await ask())[0].map(({ id }) => id)).toEqual(['7'])
})

test('a replaced call ends quietly, any other failure is reported', async () => {
  mockUnary.mockImplementationOnce(
    (_method, _query, { signal }) =>
      new Promise((_, reject) => signal.addEventListener('abort', () => reject(new Error('aborted')))),
  )
  mockUnary.mockRejectedValueOnce(new Error('deadline exceeded'))
  // Not awaited yet: the first reply settles only when its signal aborts, which the next ask
  // brings about.
  const replaced = ask()
  await expect(ask()).rejects.toThrow('API request failed')
  expect((await replaced)[0]).toEqual([])
})

test('one flight: its time is that of its position, and an unknown one gives an empty record', async () => {
  mockUnary.mockResolvedValueOnce(
    create(FlightSchema, { fid: 5n, t: 1000n, acr: 'CS-TNX', statusLabel: { ts: -60n } }),
  )
  const station = { sn: 'EXT-1' }
  const card = await ajaxFlightCard('5', { mode: station, user: {} }, 'de')
  // JSON.stringify throws on a big integer, so the round trip also proves that none is left in the
  // card.
  expect(JSON.parse(JSON.stringify(card))).toMatchObject({
    fid: 5,
    svd: 1000,
    acr: 'CS-TNX',
    statusLabel: { ts: -60 },
  })
  expect(mockUnary.mock.lastCall[1]).toMatchObject({
    fid: '5',
    options: [
      { k: 'locale', v: 'de' },
      { k: 'station', v: 'EXT-1' },
    ],
  })
  mockUnary.mockResolvedValueOnce(create(FlightSchema))
  expect(await ajaxFlightCard('6', input)).toEqual({})
})

test('a track is drawn in the order of its times, a missing one leaves the way to the destination', async () => {
  const trail = (t: bigint, la: number) => ({ t, la, lo: 5, alt: 1000 })
  const flight = { la: 9, lo: 9, apdstla: 38, apdstlo: -9 }
  const latitudes = async () =>
    (await ajaxRoute(5, flight, false, input)).map(({ coords }) => coords.map(point => point.latitude))

  // Two points share the time 60. Sorted by time, the track starts at 1, keeps the later listed 3
  // in place of 2, and ends at the aircraft's own 9. The way to the destination comes first, from
  // 9 to 38.
  mockUnary.mockResolvedValueOnce(
    create(TrailsSchema, { trails: [trail(60n, 2), trail(0n, 1), trail(60n, 3)] }),
  )
  expect(await latitudes()).toEqual([
    [9, 38],
    [1, 3, 9],
  ])
  mockUnary.mockResolvedValueOnce(create(TrailsSchema))
  expect(await latitudes()).toEqual([[9, 38], [9]])
})
