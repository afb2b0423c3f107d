/** @jest-environment node */
import dns from 'node:dns'
import { startTestServer } from '@server/testClient'
import { mapDefaults } from './constants/mapFilter'

// Jest lifts both mocks above the imports, so modules that are imported at the top get them as
// well.
jest.mock('@/platform/device', () => ({ device: { os: 'android', buildNumber: '1' } }))
jest.mock('@/platform/storage', () => ({
  storage: {
    // Each read finds nothing and each write is dropped, so no test depends on what another one
    // stored.
    getItem: async () => null,
    multiSet: async () => {},
    setItem: async () => {},
    multiRemove: async () => {},
  },
}))

// Every kind of request, answered by the local servers. Only browsers know their host names.
const lookUpHost = dns.lookup as (host: string, ...rest: unknown[]) => void
jest
  .spyOn(dns, 'lookup')
  .mockImplementation(((host: string, ...rest: unknown[]) =>
    lookUpHost(host.endsWith('.localhost') ? '127.0.0.1' : host, ...rest)) as never)

// Loaded once the address of the server is known.
const loadRequests = () => ({
  ...(require('./live/flightsRequest') as typeof import('./live/flightsRequest')),
  ...(require('./live/flightRequest') as typeof import('./live/flightRequest')),
  ...(require('./live/routeRequest') as typeof import('./live/routeRequest')),
  ...(require('@/api/playback/replayRequest') as typeof import('@/api/playback/replayRequest')),
  ...(require('@/map/liveListsRequest') as typeof import('@/map/liveListsRequest')),
  ...(require('@/map/liveLookupRequest') as typeof import('@/map/liveLookupRequest')),
  ...(require('@/stations/stationRequest') as typeof import('@/stations/stationRequest')),
  ...(require('./reference/airports') as typeof import('./reference/airports')),
  ...(require('./reference/airlines') as typeof import('./reference/airlines')),
  ...(require('./reference/aircraftTypes') as typeof import('./reference/aircraftTypes')),
  ...(require('./reference/weatherReports') as typeof import('./reference/weatherReports')),
})

let server: Awaited<ReturnType<typeof startTestServer>>
let api: ReturnType<typeof loadRequests>
beforeAll(async () => {
  server = await startTestServer()
  // Must come before loadRequests: serverSettings reads this variable once, when its module is
  // loaded, and later changes do not reach it.
  process.env.EXPO_PUBLIC_SITE = server.settings.webApi
  api = loadRequests()
})
afterAll(() => server.stop())

const region = { latitude: 48, longitude: 5, latitudeDelta: 12, longitudeDelta: 17 }
/**
 * The later keys win over the defaults of the filter.
 */
const request = { ...mapDefaults.filter, flightid: [], zoom: 6, vehicles: false }
/**
 * Without "as const" the mode would be typed as any string. The card and the route get the same
 * object as the markers.
 */
const live = { mode: 'live', user: {} } as const
/**
 * Resolves to a list whose first item holds the markers. Each call starts from an empty list, so
 * nothing is carried over from the call before.
 */
const loadMarkers = () =>
  api.ajaxFlights({
    ...live,
    request,
    region,
    markers: [],
    designator: 'iata',
    showLastTrails: true,
    bounds: true,
  })

test('aircraft of the map, with card, track, replay and receiver', async () => {
  const [markers] = await loadMarkers()
  // Takes an aircraft in the air that has an origin. If there is none, the destructuring throws
  // and the test fails here.
  const { id, info } = markers.find(marker => marker.info.org && !marker.info.ground)!
  const card = await api.ajaxFlightCard(id, live)
  // Markers have their id as text, the card has it as a number.
  expect(card).toMatchObject({ fid: Number(id), acr: info.acr })
  expect(await api.ajaxRoute(id, card, false, live)).not.toHaveLength(0)
  expect(await api.ajaxReplay({ fid: id })).toMatchObject({ marker: { id } })

  // Markers without a serial count as empty text, so that startsWith can run on each of them.
  const sn = markers.map(marker => marker.info.st ?? '').find(serial => serial.startsWith('EXT'))!
  expect(await api.ajaxStationData({ sn }, {})).toMatchObject({ sn })
  // One point with a numeric latitude is enough; the other points may hold anything.
  expect(await api.ajaxStationRange({ sn }, {})).toMatchObject({
    sn,
    range: expect.arrayContaining([expect.objectContaining({ latitude: expect.any(Number) })]),
  })
})

test('lists and lookups', async () => {
  expect(await api.ajaxLiveMostTracked()).toHaveLength(10)
  const { fid, cs } = await api.ajaxSearchRandomFlight({})
  // The random flight is found again by its callsign field, now with its id as text.
  expect(await api.ajaxSearchLiveFlight(cs!, {})).toEqual({ id: String(fid) })
  expect(await api.getAirportInfo('lhr')).toMatchObject({ icao: 'EGLL' })
  expect(await api.getAirportInfo('lpcb')).toMatchObject({ icao: 'LPCB' }) // missing in the list
  // For arrays toMatchObject also compares the length: exactly one airline may be found.
  expect((await api.getAirlinesTrie()).search('tap')).toMatchObject([{ alic: 'TAP' }])
  expect((await api.getAircraftTrie()).search('a388')).toMatchObject([{ act: 'A388' }])
  expect(await api.getLatestMetarTAF('EGLL')).toMatchObject({ metar: [{}, {}, {}] })
})

test.each([
  ['a fault in the body', { route: 'GET www /live-most-tracked', kind: 'text' }],
  ['an error status', { route: 'GET www /live-most-tracked', kind: 'status' }],
  ['a closed connection', { route: 'GET www /live-most-tracked', kind: 'drop' }],
])('a list is empty after %s', async (_, fault) => {
  // The fault is asked for once, so that it is used up by the request below and does not reach the
  // next test.
  await server.post('/__test/faults', { ...fault, times: 1 })
  expect(await api.ajaxLiveMostTracked()).toEqual([])
})

test('a live request that is refused fails, one that gave way ends quietly', async () => {
  await server.post('/__test/faults', { route: 'POST live /Flights/GetFlights', kind: 'grpc', times: 1 })
  await expect(loadMarkers()).rejects.toThrow('API request failed')
  // Neither call waits for the other. Promise.all keeps the order of its arguments, so "older" is
  // the call made first, whichever ends first. It resolves without markers instead of rejecting.
  const [[older], [newer]] = await Promise.all([loadMarkers(), loadMarkers()])
  expect(older).toEqual([])
  expect(newer).not.toEqual([])
})
