/*
 * Checks the marker code from the outside: how an answer is merged with the markers already known,
 * how a track is cut into pieces, and how a flight card is worded. Small builders make flights,
 * tracks and marker states with easily recognised coordinates, and shape reduces route pieces to
 * short texts, so that a whole route can be compared at a glance.
 */
import { buildFlightCard } from './buildFlightCard'
import { processFlights } from './processFlights'
import { processRoutes } from './processRoutes'
import type { FlightMarker, TrailPoints } from './types'

// Jest lifts this call above the imports, so modules that read the configuration while they load
// already get it. Any key answers 'true'.
jest.mock('@/platform/buildConfig', () => ({ buildConfig: { get: () => 'true' } }))

/**
 * Fields in info are merged one by one, while any other field, coords included, replaces its
 * default whole. An explicit undefined also overrides, which is how a test leaves out a reading.
 */
const flight = (id: string, { info, ...more }: { info?: object; [field: string]: unknown } = {}) =>
  ({
    id,
    coords: { latitude: 10, longitude: 20 },
    info: { fch: 1000, fal: 30_000, angle: 90, ...info },
    ...more,
  }) as unknown as FlightMarker
const answer = (...flights: FlightMarker[]) => new Map(flights.map(one => [one.id, one]))
const ids = (markers: FlightMarker[]) => markers.map(({ id }) => id)

test('a reading that is missing stays as it was, and a flight that is missing loses its marker', () => {
  const [known] = processFlights([], answer(flight('a'), flight('b')), false)
  // Latitude, altitude and angle are missing here, once as undefined and otherwise as the empty
  // text. The expected marker has 10, 30,000 and 90 from the earlier one, but the new longitude
  // 21.
  const moved = { coords: { latitude: '', longitude: 21 }, info: { fch: 2000, fal: undefined, angle: '' } }
  const [markers, newest] = processFlights(known, answer(flight('a', moved)), 1000)
  expect(markers).toEqual([flight('a', { coords: { latitude: 10, longitude: 21 }, info: { fch: 2000 } })])
  // The newest time rises from the given 1000 to the 2000 of the moved flight.
  expect(newest).toBe(2000)
})

test('playback shows only flights that go on', () => {
  const flights = () => answer(flight('a', { nextposla: 11, nextposlo: 21 }), flight('b'))
  const [markers, newest] = processFlights([], flights(), undefined, { playing: true })
  expect([ids(markers), newest]).toEqual([['a'], undefined])
  expect(ids(processFlights([], flights(), undefined, { playing: false })[0])).toEqual(['a', 'b'])

  // A time of 0 keeps the known marker, but its next position has just been cleared, so playback
  // no longer draws it.
  const still = answer(flight('a', { info: { fch: 0 } }))
  expect(processFlights(markers, still, undefined, { playing: true })[0]).toEqual([])
})

const minute = 60
/**
 * The latitude of each point is its place in the track, counted from 1, so "1,2,2,3" in an
 * expected text names the points themselves.
 */
const track = (...minutes: number[]): TrailPoints => ({
  pos: Object.fromEntries(
    minutes.map((at, index) => [1e9 + at * minute, [index + 1, 5, 35_000, 400, 'ADSB']]),
  ),
})
/**
 * Marker times are in milliseconds while track keys are in seconds. Latitude 9 stands for the
 * aircraft in the expected texts.
 */
const state = (so: string, minutes: number) => ({
  ts: (1e9 + minutes * minute) * 1000,
  coords: { latitude: 9, longitude: 9 },
  alt: 1000,
  so,
})
const shape = (pieces: ReturnType<typeof processRoutes>) =>
  pieces.map(({ coords, color, dst, fpla }) => {
    // The flags are tested before the colour, because only gaps and reported tracks have to be
    // told apart by it.
    const kind = (dst && 'destination') || (fpla && 'plan') || (color === '#000000' ? 'gap' : 'track')
    return `${kind} ${coords.map(({ latitude }) => latitude).join()}`
  })
const toLisbon = { apdstla: 38, apdstlo: -9 }

// The second case sits on the limit: 15.9 minutes are cut to 15 and stay connected, the next 16
// make a gap. In the flight plan, "x,3" and "4,5,6" are dropped, which leaves latitudes 1 and 7.
test.each<[string, ...Parameters<typeof processRoutes>, string[]]>([
  ['three close points', track(0, 1, 2), {}, false, false, ['track 1,2,2,3']],
  ['a gap of 16 minutes', track(0, 15.9, 31.9), {}, false, false, ['track 1,2', 'gap 2,3']],
  ['an aircraft after a gap', track(0, 20), {}, false, state('ADSB', 21), ['track 9', 'gap 1,2']],
  ['an estimated aircraft', track(0, 1), {}, false, state('ESTI', 2), ['track 1,2', 'gap 2,9']],
  ['a track ahead of its marker', track(0, 1), {}, false, state('ADSB', 0.5), ['track 1,9,9']],
  ['a destination', track(0, 1), toLisbon, false, state('ADSB', 2), ['destination 9,38', 'track 1,2,9']],
  [
    'a flight plan',
    { ...track(0, 1), fpla: '1,2;x,3;4,5,6;7,8' },
    toLisbon,
    false,
    false,
    ['plan 1,7', 'track 1,2'],
  ],
  ['no track but an aircraft', {}, toLisbon, false, state('ADSB', 0), ['destination 9,38', 'track 9']],
  ['nothing but a destination', {}, toLisbon, false, false, []],
  ['no route', undefined, toLisbon, false, state('ADSB', 0), []],
])('the route of %s', (_, route, flight, historic, markerState, pieces) => {
  expect(shape(processRoutes(route, flight, historic, markerState))).toEqual(pieces)
})

const units = { designator: 'iata', altitude: 'm', speed: 'kts', distance: 'NM' } as const
const record = {
  fid: 1,
  fnia: 'TP1',
  cs: 'TAP1',
  acr: 'CS-TNX',
  sq: 7,
  gs: 0,
  vs: -600,
  alt: 100,
  distance: 1000,
  duration: '2h 5m',
  aporgia: 'LIS',
  aporgic: 'LPPT',
  aporgci: 'Lisbon',
  tkot: '10:39',
  st: 'EXT-1',
  stconla: 1,
  stconlo: 2,
}

test('the flight card is written in the units of the user', () => {
  const { flightDetails, options } = buildFlightCard(record, units)
  expect(flightDetails).toMatchObject({
    mainFN: 'TP1',
    secondaryFN: 'TAP1',
    sq: '0007',
    alt: '30 m',
    gs: '-',
    vs: '-3 m/s',
    flightTime: 'Duration: 2h 5m - Distance: 540 NM',
    departure: { title: 'Actual Departure', airport: { code: 'LIS', code_secondary: 'LPPT' } },
    stationLocation: { map: { sn: 'EXT-1' } },
  })
  // The record has no destination code, so no search for arrivals is expected.
  expect(options.map(({ text }) => text)).toEqual(['TP1 FLIGHTS', 'CS-TNX INFO', 'LIS DEPARTURES'])
})

// The airport search stays, as it tells nothing about who is flying.
test('the card of a blocked flight names neither flight nor aircraft', () => {
  const { flightDetails, options } = buildFlightCard({ ...record, bl: true, alic: 'TAP' }, units)
  expect(flightDetails).toMatchObject({ mainFN: 'BLOCKED', secondaryFN: '', acr: 'BLOCKED', alic: '' })
  expect(options.map(({ text }) => text)).toEqual(['LIS DEPARTURES'])
})
