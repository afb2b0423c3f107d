import { buildFlightCard } from './buildFlightCard'
import { processFlights } from './processFlights'
import { processRoutes } from './processRoutes'
import type { FlightMarker, LiveFlightTuple, TrailPoints } from './types'

jest.mock('@/platform/buildConfig', () => ({ buildConfig: { get: () => 'true' } }))

type Slots = { [slot: number]: unknown }
function tuple(slots: Slots): LiveFlightTuple {
  const values: unknown[] = Array(46).fill('')
  values[37] = [undefined, undefined]
  for (const [slot, value] of Object.entries(slots)) values[Number(slot)] = value
  return values as LiveFlightTuple
}
const flightsOf = (flights: Record<string, LiveFlightTuple>) => new Map(Object.entries(flights))
const position = { 1: 10, 2: 20, 3: 1000, 4: 30_000, 7: 90 }
const only = (markers: FlightMarker[]) => {
  expect(markers).toHaveLength(1)
  return markers[0]!
}

test('each slot reaches its place in the marker', () => {
  const [markers] = processFlights(
    [],
    flightsOf({ 7: tuple(Array.from({ length: 46 }, (_, slot) => (slot === 37 ? [] : slot))) }),
    false,
  )
  const { info } = only(markers)
  expect(info).toMatchObject({
    fch: 3,
    fal: 4,
    model: 5,
    speed: 6,
    angle: 7,
    source: 8,
    acr: 9,
    org: 10,
    dst: 11,
    air: 12,
    vspeed: 13,
    ground: 16,
    sq: 20,
    eta: 21,
    th: 22,
    depa: 23,
    apdivic: 24,
    distance: 25,
    arrivalIn: 26,
    departureRelative: 38,
    arrivalRelative: 39,
    apdstia: 40,
    apdstic: 41,
    aporgia: 42,
    aporgic: 43,
    apdstci: 44,
    aporgci: 45,
  })
})

test('a value of 0 keeps the last known one, and a flight that is missing loses its marker', () => {
  const [known] = processFlights([], flightsOf({ a: tuple(position), b: tuple(position) }), false)
  const [markers, newest] = processFlights(
    known,
    flightsOf({ a: tuple({ ...position, 1: 0, 3: 2000, 4: 0, 7: 0 }) }),
    1000,
  )
  const marker = only(markers)
  expect(marker).not.toBe(known[0])
  expect([marker.coords.latitude, marker.info.fal, marker.info.angle, newest]).toEqual([10, 30_000, 90, 2000])
})

test('playback shows only flights that go on', () => {
  const flights = flightsOf({ a: tuple({ ...position, 37: [11, 21] }), b: tuple(position) })
  const [markers, newest] = processFlights([], flights, undefined, { enabled: true, playing: true })
  expect(newest).toBeUndefined()
  expect(only(markers)).toMatchObject({ id: 'a', nextposla: 11, nextposlo: 21 })
  expect(processFlights([], flights, undefined, { enabled: true, playing: false })[0]).toHaveLength(2)

  const [later] = processFlights(markers, flightsOf({ a: tuple({}) }), undefined, {
    enabled: true,
    playing: true,
  })
  expect(later).toEqual([])
})

const minute = 60
const track = (...minutes: number[]): TrailPoints => ({
  pos: Object.fromEntries(
    minutes.map((at, index) => [1e9 + at * minute, [index + 1, 5, 35_000, 400, 'ADSB']]),
  ),
})
const state = (so: string, minutes: number) => ({
  ts: (1e9 + minutes * minute) * 1000,
  coords: { latitude: 9, longitude: 9 },
  alt: 1000,
  so,
})
const shape = (pieces: ReturnType<typeof processRoutes>) =>
  pieces.map(({ coords, color, dst, fpla }) => {
    const kind = (dst && 'destination') || (fpla && 'plan') || (color === '#000000' ? 'gap' : 'track')
    return `${kind} ${coords.map(({ latitude }) => latitude).join()}`
  })
const toLisbon = { apdstla: 38, apdstlo: -9 }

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
const flight = {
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
  const { flightDetails, options } = buildFlightCard(flight, units)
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
  expect(options.map(({ text }) => text)).toEqual(['TP1 FLIGHTS', 'CS-TNX INFO', 'LIS DEPARTURES'])
})

test('the card of a blocked flight names neither flight nor aircraft', () => {
  const { flightDetails, options } = buildFlightCard({ ...flight, bl: true, alic: 'TAP' }, units)
  expect(flightDetails).toMatchObject({ mainFN: 'BLOCKED', secondaryFN: '', acr: 'BLOCKED', alic: '' })
  expect(options.map(({ text }) => text)).toEqual(['LIS DEPARTURES'])
})
