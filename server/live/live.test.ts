/** @jest-environment node */
import { createHash } from 'node:crypto'
import { create, toBinary } from '@bufbuild/protobuf'
import { Code, createClient } from '@connectrpc/connect'
import { createGrpcWebTransport } from '@connectrpc/connect-web'
import { FlightQuerySchema, Flights, FlightsQuerySchema, type LiveFlight } from '@/api/live/flights_pb'
import { hostFetch, startTestServer, testNow } from '../testClient'

type Server = Awaited<ReturnType<typeof startTestServer>>
/**
 * Both are set once before the first test and shared by all of them.
 */
let server: Server
let client: ReturnType<typeof createClient<typeof Flights>>

beforeAll(async () => {
  server = await startTestServer()
  const baseUrl = server.settings.liveData
  client = createClient(Flights, createGrpcWebTransport({ baseUrl, useBinaryFormat: true, fetch: hostFetch }))
})
afterAll(() => server.stop())
// Some tests move the server's clock, change its world or plan faults; as the server is shared,
// the next test would otherwise start from that.
afterEach(() => server.post('/__test/reset', {}))

const sources = 'adsb adsbsat asdi ocea mlat sate uat hfdl esti asdex flarm aust'.split(' ')
const pairs = (record: Record<string, string>) => Object.entries(record).map(([k, v]) => ({ k, v }))
const query = (
  { class: classes = 'A,B,G,C,M,H,?', ...filters }: Record<string, string> = {},
  options = ['ground', 'onair', 'mobile'],
) => ({
  sources,
  filters: pairs({
    zoom: '6',
    durationFrom: '0',
    durationTo: '14',
    distanceFrom: '0',
    distanceTo: '16000',
    v: '1',
    os: 'android',
    designator: 'iata',
    ...filters,
    class: classes,
  }),
  options,
  auth: [],
})
const ask = async (filters?: Record<string, string>, options?: string[]) =>
  (await client.getFlights(query(filters, options))).flights
const caseOf = async (name: string) => (await server.json(`/__test/flights?case=${name}`))[0]
/**
 * The message holds `fid` as a bigint, the test endpoint gives a plain number, so one must be
 * converted before `===`.
 */
const byFid = (flights: LiveFlight[], fid: number) => flights.find(flight => Number(flight.fid) === fid)

/**
 * North, east, south, west, in degrees.
 */
const firstView = '55.8,3.7,43.7,-13.4'

test('the schema writes the agreed bytes', () => {
  // This `fid` is 2^53 + 1, which a JavaScript number would round to an even neighbour; as text it
  // keeps its last digit.
  const one = create(FlightQuerySchema, { fid: '9007199254740993', options: pairs({ locale: 'en' }) })
  expect(Buffer.from(toBinary(FlightQuerySchema, one)).toString('hex')).toBe(
    '0a1039303037313939323534373430393933120c0a066c6f63616c651202656e',
  )
  const map = create(FlightsQuerySchema, query({ bounds: '52.5,14.2,48.1,6.3' }))
  const bytes = toBinary(FlightsQuerySchema, map)
  // The length is checked before the hash because its failure says more: how many bytes were added
  // or lost.
  expect(bytes).toHaveLength(284)
  expect(createHash('sha256').update(bytes).digest('hex')).toBe(
    '76f2a572037c4b2af980cf756b56f5921669416ca4564528cbeb0f13a2b94e1e',
  )
})

test('the map shows what lies in its region', async () => {
  const flights = await ask({ bounds: firstView })
  expect(flights.length).toBeGreaterThan(60)
  for (const { la, lo, hd, t } of flights) {
    expect(la! <= 55.8 && la! >= 43.7 && lo! <= 3.7 && lo! >= -13.4).toBe(true)
    expect(hd).toBeGreaterThan(0)
    // `t` is in milliseconds here, so no position may be older than five minutes.
    expect(testNow - Number(t)).toBeLessThanOrEqual(300_000)
  }
})

test('a region can lie across the 180th meridian', async () => {
  // The west edge, 170, is greater than the east edge, -170, which makes the region run across the
  // meridian.
  const flights = await ask({ bounds: '60,-170,-60,170' })
  expect(flights.length).toBeGreaterThan(0)
  expect(flights.every(({ lo }) => lo! >= 170 || lo! <= -170)).toBe(true)
})

// Each row has a name, the filters and what every returned flight must fulfil. Airports may be
// asked by either code: `LPPT` is found as `LIS`, since the designator is `iata`. `LIS-` leaves
// the destination open. The duration row only checks that both times are known.
test.each<[string, Record<string, string>, (flight: LiveFlight) => boolean]>([
  [
    'airport',
    { airport: 'LHR,LPPT' },
    ({ org, dst }) => [org, dst].some(code => ['LHR', 'LIS'].includes(code)),
  ],
  ['route', { route: 'LHR-JFK,LIS-' }, ({ org, dst }) => org === 'LIS' || (org === 'LHR' && dst === 'JFK')],
  ['airline', { airline: 'TAP,UAE' }, ({ al }) => ['TAP', 'UAE'].includes(al)],
  ['aircraft', { aircraft: 'A388,B77W' }, ({ act }) => ['A388', 'B77W'].includes(act)],
  ['squawk', { squawk: '7700,1200' }, ({ sq }) => sq === 7700 || sq === 1200],
  ['duration', { durationFrom: '11' }, ({ depa, eta }) => depa !== '' && eta !== ''],
  ['country', { country: 'pt' }, ({ acr }) => acr.startsWith('CS-')],
])('the filter by %s lets only such flights pass', async (_, filters, fits) => {
  const flights = await ask(filters)
  // Without this line an empty answer would pass the next check.
  expect(flights.length).toBeGreaterThan(0)
  // Comparing the misfits with an empty list shows the offending flights when the test fails.
  expect(flights.filter(flight => !fits(flight))).toEqual([])
})

test('no class, no source and no kind of flight means no aircraft', async () => {
  expect(await ask({ class: '' })).toEqual([])
  // `mobile` alone names neither aircraft on the ground nor in the air.
  expect(await ask({}, ['mobile'])).toEqual([])
  expect((await client.getFlights({ ...query(), sources: [] })).flights).toEqual([])
})

test('large regions are thinned, but the wanted flights and the selected one stay', async () => {
  const { fid: selected } = await caseOf('military')
  const { fid: wanted } = await caseOf('emergency')
  const flights = await ask({ zoom: '2', flightid: `${selected},${wanted}` })
  expect(flights.length).toBeLessThanOrEqual(401)
  expect(byFid(flights, selected)).toBeDefined()
  expect(byFid(flights, wanted)).toBeDefined()
  // The place in `flightid` matters: the first is the selected flight and comes even from outside
  // the region, while the following ones are only spared from thinning.
  const elsewhere = await ask({ bounds: '-10,10,-20,0', flightid: `${selected},${wanted}` })
  expect(byFid(elsewhere, selected)).toBeDefined()
  expect(byFid(elsewhere, wanted)).toBeUndefined()
})

test('the focus shows the fleet and the selected flight alone', async () => {
  const { fid } = await caseOf('tracked')
  // The tiny region shows that bounds do not limit the focus. `G-BLKD` is asked for, too, but is
  // blocked and must not appear in the answer.
  const flights = await ask({ far: 'CS-TNX,G-BLKD', flightid: String(fid), bounds: '1,1,0,0' }, [
    'ff',
    'onair',
  ])
  expect(flights.map(({ acr }) => acr).sort()).toEqual(['CS-TNX', byFid(flights, fid)!.acr].sort())
  // With neither a fleet nor a selected flight the focus is empty, even over a busy region.
  expect(await ask({ bounds: firstView }, ['ff', 'onair'])).toEqual([])
})

test('an aircraft without a newer position comes without a time', async () => {
  const before = await ask({ bounds: firstView })
  // The newest time of the first answer, sent back as the client's state of knowledge.
  const timestamp = String(Math.max(...before.map(({ t }) => Number(t))))
  const again = await ask({ bounds: firstView, timestamp })
  expect(again).toHaveLength(before.length)
  // The flights themselves still come, so that the client keeps them; 0n is what an unset time
  // reads as.
  expect(again.every(({ t }) => t === 0n)).toBe(true)
  // Six seconds later more than half must have a newer position, not all of them.
  await server.post('/__test/clock', { advance: 6000 })
  const later = await ask({ bounds: firstView, timestamp })
  expect(later.filter(({ t }) => t > 0n).length).toBeGreaterThan(before.length / 2)
})

test('playback shows the past and the place of the next step', async () => {
  const t = testNow - 200 * 86_400_000
  const past = await ask({ bounds: firstView, t: String(t), pastFlightsInterval: '500000' })
  expect(past.length).toBeGreaterThan(60)
  expect(past.every(({ nextposla, nextposlo }) => nextposla && nextposlo)).toBe(true)
  // Fast and well short of its destination, so that the next step surely lies at a distance; a
  // flight about to land might hardly move.
  const cruising = past.find(({ gs, pr }) => gs! > 400 && pr! < 60)!
  // A rough distance in degrees, enough to tell a real step from a repeated position.
  expect(Math.hypot(cruising.nextposla! - cruising.la!, cruising.nextposlo! - cruising.lo!)).toBeGreaterThan(
    0.5,
  )
})

test('a blocked flight does not tell who it is', async () => {
  const { fid } = await caseOf('blocked')
  expect(byFid(await ask({ bounds: firstView }), fid)).toMatchObject({
    fn: 'BLOCKED',
    acr: 'BLOCKED',
    al: '',
    ms: '',
    cs: '',
    th1: '',
  })
  // The card is built apart from the map's list, so it has to hide the identity on its own.
  expect(await client.getFlight({ fid: String(fid) })).toMatchObject({
    bl: true,
    acr: 'BLOCKED',
    phs: [],
    ms: '',
  })
  // Finding the flight by its registration would give away what the answer hides.
  expect(await ask({ far: 'G-BLKD' })).toEqual([])
})

test('a receiver shows what it hears and stands in each flight', async () => {
  const flights = await ask({ station: 'EXT-0042' })
  expect(flights.length).toBeGreaterThan(0)
  // A set holds each serial once, so this fails both for a foreign station and for an empty
  // answer.
  expect(new Set(flights.map(({ st }) => st))).toEqual(new Set(['EXT-0042']))
})

test('the log holds the decoded question', async () => {
  await client.getFlight({ fid: '7', options: pairs({ locale: 'en' }) })
  // `encodeURIComponent` writes the blanks of the pattern as `%20`; a "+" would stay a plus sign
  // in `parseQuery`.
  const log = await server.json(
    `/__test/requests?route=${encodeURIComponent('POST live /Flights/GetFlight')}`,
  )
  // The log is ordered oldest first, so the last entry is this call. Its body is the decoded
  // message without `$typeName`, and with the empty `auth` that the client did not set.
  expect(log.at(-1).body).toEqual({ fid: '7', options: [{ k: 'locale', v: 'en' }], auth: [] })
})

test('tests can ask for an exact number of aircraft', async () => {
  await server.post('/__test/world', { exactFlights: 210 })
  expect(await ask({ bounds: firstView })).toHaveLength(210)
  // No reset lies between the two settings, so the cap of 12 has to show although 210 were asked
  // for before.
  await server.post('/__test/world', { maxFlights: 12 })
  expect(await ask({ bounds: firstView })).toHaveLength(12)
})

test('every listed flight is known to the card', async () => {
  for (const { fid, fn, dst } of (await ask({ bounds: firstView })).slice(0, 40)) {
    const flight = await client.getFlight({ fid: String(fid), options: pairs({ locale: 'en' }) })
    expect(flight.fid).toBe(fid)
    // The label on the map may be the flight number, the callsign or the registration, depending
    // on what is known.
    expect([flight.fnia, flight.cs, flight.acr]).toContain(fn)
    expect([flight.apdstia, flight.apdstic, '']).toContain(dst)
    // `flightAnswer` fills `arra` only once the flight has landed, as the app takes it for ended
    // from then on.
    if (!flight.ground) expect(flight.arra).toBe('')
  }
  // An unknown flight is no error but the empty message, whose `fid` reads as 0n.
  expect((await client.getFlight({ fid: '1' })).fid).toBe(0n)
})

test('a diverted flight names its new airport', async () => {
  const { fid } = await caseOf('diverted')
  // The planned destination stays in its own field beside the new one.
  expect(await client.getFlight({ fid: String(fid) })).toMatchObject({ apdivia: 'MAN', apdstia: 'DUB' })
})

test('the route leads from take-off to the last position', async () => {
  const { fid } = await caseOf('flight-plan')
  const { trails, fpla } = await client.getRoute({ fid: String(fid) })
  const times = trails.map(({ t }) => Number(t))
  expect(trails.length).toBeGreaterThan(1)
  // No two points may share a time.
  expect(new Set(times).size).toBe(times.length)
  // Times of the trail are in seconds, unlike those on the map, hence the factor.
  expect(Math.max(...times) * 1000).toBeLessThanOrEqual(testNow)
  expect(fpla.split(';').length).toBeGreaterThanOrEqual(8)
  expect((await client.getRoute({ fid: String((await caseOf('no-plan')).fid) })).fpla).toBe('')
})

test('faults come as the protocol wants them', async () => {
  // Gives the code of a failed call and undefined for a successful one, so both can be compared.
  const codeOf = (call: Promise<unknown>) =>
    call.then(
      () => undefined,
      error => error.code,
    )
  const auth = pairs({ qz_token: 'nobody', app_token: 'true' })
  expect(await codeOf(client.getFlights({ ...query(), auth }))).toBe(Code.Unauthenticated)
  // Planned for a single call: the first fails, and the second shows that the fault is used up.
  await server.post('/__test/faults', { route: 'POST live /Flights/*', kind: 'grpc', times: 1 })
  expect(await codeOf(client.getFlights(query()))).toBe(Code.Unavailable)
  expect(await codeOf(client.getFlights(query()))).toBeUndefined()
  // Sent without the client, which would only write proper frames. One byte is shorter than the
  // frame's header of five, so no message can be read.
  const unreadable = await server.ask(`${server.settings.liveData}/Flights/GetFlight`, {
    method: 'POST',
    body: 'x',
  })
  expect(await unreadable.text()).toContain('grpc-status:3')
  // A method that no route declares still gets an answer in the protocol's own form.
  const unknown = await server.ask(`${server.settings.liveData}/Flights/GetNothing`, { method: 'POST' })
  expect(await unknown.text()).toContain('grpc-status:12')
})
