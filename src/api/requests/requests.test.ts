/*
 * Checks the requests for live flights, stations, fleets and replays by spying on the shared HTTP
 * client, so no request leaves the test. Some tests look at the address and parameters that go
 * out, others at how an answer is cleaned and reshaped. Requests that replace one another are
 * tested with `silence`, an answer that comes only as a cancellation.
 */
import { API_CANCELLED, API_FAILED, requestError } from '@/api/http/errors'
import { httpClient, setBearerToken } from '@/api/http/httpClient'
import { latestRequest } from '@/api/http/latestRequest'
import { url } from '@/api/http/url'
import { ajaxFleetTracker } from './fleetTrackerRequest'
import { ajaxLiveMostTracked } from './liveListsRequest'
import { ajaxSearchLiveFlight, ajaxSearchRandomFlight } from './liveLookupRequest'
import { ajaxReplay } from './replayRequest'
import { ajaxStationData, ajaxStationRange } from './stationRequest'

const get = jest.spyOn(httpClient, 'get')
const post = jest.spyOn(httpClient, 'post')
const answer = (data: unknown) => ({ data, status: 200, config: {} })
// Stays unanswered until it is cancelled.
const silence: typeof httpClient.get = (_address, options) =>
  new Promise((_resolve, reject) => {
    // The promise of a cancel token resolves with the reason when it is cancelled; passing that to
    // `reject` ends the request as a real client would.
    const token = options!.cancelToken as unknown as { promise: Promise<unknown> }
    token.promise.then(reject)
  })
beforeEach(() => {
  // Drops answers that an earlier test queued and did not use.
  get.mockReset()
  post.mockReset()
})

test('a request that gave way is told from one that took too long', async () => {
  get.mockImplementation(silence)
  const latest = latestRequest()
  const ask = (timeout?: number) =>
    latest(cancelToken => httpClient.get('/', { cancelToken }), timeout).catch(
      error => requestError(error).message,
    )
  // The second call cancels the first at once, then runs out of its own 5 ms. Both end through the
  // same token, so only the message tells giving way from taking too long.
  const first = ask()
  const second = ask(5)
  expect(await Promise.all([first, second])).toEqual([API_CANCELLED, API_FAILED])
})

test('the bearer token goes with the account', () => {
  // This is the client's own headers object and not a copy, so it shows each later change.
  const { common } = httpClient.defaults.headers
  setBearerToken('abc')
  expect(common.Authorization).toBe('Bearer abc')
  // Signing out must remove the header; setting it to an absent token would send the text "Bearer
  // undefined".
  setBearerToken(undefined)
  expect(common).not.toHaveProperty('Authorization')
})

test('a fault in the body of a live list empties it, an entry without a flight is left out', async () => {
  // Text in place of a list gives an empty list and no error, so callers can always go through the
  // result.
  get.mockResolvedValueOnce(answer('Server Error'))
  expect(await ajaxLiveMostTracked()).toEqual([])
  // Both null and the entry without `fid` are dropped.
  get.mockResolvedValueOnce(answer([null, { order: 3 }, { fid: 1, order: 2 }]))
  expect(await ajaxLiveMostTracked()).toEqual([{ fid: 1, order: 2 }])
})

test('lookups of a station owner are posted with the credentials', async () => {
  get.mockResolvedValue(answer({ id: '5' }))
  post.mockResolvedValue(answer({ id: '5' }))
  expect(await ajaxSearchLiveFlight('TP 1&2', {})).toEqual({ id: '5' })
  // The space and the `&` are encoded, so the whole text stays one search term.
  expect(get.mock.calls[0]![0]).toBe(`${url.api.flightLocation}TP%201%262`)

  const owner = { qz_token: 'q', token: 'u' }
  // `token` alone tells the server nothing about its kind here; `app_token` goes along as a flag,
  // and the token itself keeps its name.
  const credentials = { qz_token: 'q', app_token: true, token: 'u' }
  await ajaxSearchLiveFlight('TP1', owner)
  await ajaxSearchRandomFlight(owner)
  // Only address and body are compared; further arguments of the call are left out.
  expect(post.mock.calls.map(([address, body]) => [address, body])).toEqual([
    [url.api.flightLocation, { params: { search: 'TP1', type: 'flight', ...credentials } }],
    [url.api.flightRandom, { params: credentials }],
  ])
})

test('only the newest question about a station is answered', async () => {
  get.mockImplementationOnce(silence)
  // Left unanswered on purpose. The range request below cancels it although it asks for something
  // else, and the cancelled one resolves to an empty list instead of rejecting.
  const data = ajaxStationData({ sn: 'EXT-1' }, {})
  // Points come as longitude, then latitude, the reverse of the expected result. The one with
  // longitude 0 is left out.
  const coordinates = [
    [
      [5, 45],
      [0, 45],
      [6, 46],
    ],
  ]
  get.mockResolvedValueOnce(answer({ coords: { geometry: { coordinates } } }))
  const range = ajaxStationRange({ sn: 'EXT-1' }, {})
  expect(await data).toEqual([])
  expect(await range).toEqual({
    sn: 'EXT-1',
    range: [
      { latitude: 45, longitude: 5 },
      { latitude: 46, longitude: 6 },
    ],
  })
  // The second form of the answer is a record of named points, and a longitude of 0 is dropped
  // here too.
  get.mockResolvedValueOnce(answer({ coords: { a: { lat: 45, lng: 5 }, b: { lat: 45, lng: 0 } } }))
  expect(await ajaxStationRange({ sn: 'EXT-1' }, {})).toMatchObject({
    range: [{ latitude: 45, longitude: 5 }],
  })
})

test('the fleet is asked for at the time of the map', async () => {
  get.mockResolvedValue(answer([]))
  // With `playing` false the clock adds no running time, so the expected time is exactly `t`, one
  // second ago, however long the test takes.
  const playback = { enabled: false, playing: false, t: Date.now() - 1000, rate: 0, start: null }
  const ask = (enabled: boolean) =>
    ajaxFleetTracker(
      2,
      { ...playback, enabled } as Parameters<typeof ajaxFleetTracker>[1],
      { token: 'u' },
      'en',
    )
  await ask(false)
  await ask(true)
  // Without playback no time is sent, although `t` is set.
  expect(get.mock.calls.map(([, options]) => options!.params!.t)).toEqual([undefined, playback.t])
})

/**
 * Keyed by time, and each point begins with latitude and longitude.
 */
const trails = { 1000: [45, 5, 0, 90, 100], 2000: [46, 6, 500, 0, 120] }
// The rows go down in order of preference: the first position, then the last, then the earliest
// point of the track. In the third row the flight's `alt` of 900 is used where the point has 0,
// while the angle of 90 comes from the point and not from the flight's `hd` of 9.
test.each<[string, object, object]>([
  [
    'the first position',
    { firstla: 1, firstlo: 2, lastla: 3, lastlo: 4 },
    { coords: { latitude: 1, longitude: 2 } },
  ],
  ['the last position', { lastla: 3, lastlo: 4 }, { coords: { latitude: 3, longitude: 4 } }],
  [
    'the track',
    { alt: 900, hd: 9 },
    { coords: { latitude: 45, longitude: 5 }, info: { fal: 900, angle: 90, speed: 100 } },
  ],
])('a replay starts at %s', async (_, flight, marker) => {
  get.mockResolvedValue(answer({ flight, trails }))
  // The numeric `fid` becomes text in the marker.
  expect(await ajaxReplay({ fid: 7 })).toMatchObject({
    marker: { id: '7', ...marker },
    route: [{ color: '#bd3d9d' }],
  })
})

test('there is no replay without a track', async () => {
  get.mockResolvedValue(answer({ flight: {}, trails: {} }))
  // An empty record, not a rejection, tells the caller that there is nothing to play.
  expect(await ajaxReplay({ fid: 7 })).toEqual({})
})
