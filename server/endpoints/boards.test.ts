/** @jest-environment node */

import { startTestServer, testNow } from '../testClient'
import { clockText } from '../texts/localTime'
import { flightRow } from './records/flightRow'

type Server = Awaited<ReturnType<typeof startTestServer>>
let server: Server
// One server, started once, answers all the tests here; its data is laid out around `testNow`,
// which the tests use as the present.
beforeAll(async () => {
  server = await startTestServer()
})
afterAll(() => server.stop())

interface Board {
  list: { fid: number; mrgdepu: number; mrgarru: number }[]
  hasLater: boolean
  hasEarlier: boolean
}

// The last value of a case names the row field that its board is ordered by: landing for arrivals,
// departure for the others.
test.each([
  ['departures', '/data/airports/search/EGLL?key=mrgaporgic', 'mrgdepu'],
  ['arrivals', '/data/airports/search/LPPT?key=mrgapdstic', 'mrgarru'],
  ['flights of an airline', '/data/airlines/search/TAP?key=alic', 'mrgdepu'],
] as const)('%s can be paged both ways without gaps or doubles', async (_, path, key) => {
  // With nothing in `more`, the page holds rows on both sides of now; `min` or `max` then asks for
  // one side only.
  const load = async (more: string) => (await server.json(`${path}&limit=30&futureLimit=30${more}`)) as Board
  const first = await load('')
  const times = first.list.map(row => row[key])
  expect(times).toEqual([...times].sort((a, b) => b - a))
  expect(times.some(time => time > testNow / 1000)).toBe(true)

  // The list runs from latest to earliest, so `times[0]` is the upper edge and the last time the
  // lower one.
  const later = await load(`&min=${times[0]}`)
  const earlier = await load(`&max=${times.at(-1)}`)
  const all = [...later.list, ...first.list, ...earlier.list]
  expect(new Set(all.map(({ fid }) => fid)).size).toBe(all.length)
  // Going back from the end of the later page leads over exactly the rows that are known.
  const back = await load(`&max=${later.list.at(-1)![key]}`)
  // `back` holds 30 rows at most while the first page can hold 60, so only as many rows as came
  // back are compared.
  expect(back.list.map(({ fid }) => fid)).toEqual(first.list.slice(0, back.list.length).map(({ fid }) => fid))
})

test('the schedule ends three days ahead', async () => {
  // One minute before the end of the schedule. `min` is in seconds, hence the division of
  // `testNow`.
  const inThreeDays = testNow / 1000 + 3 * 86_400 - 60
  const page = await server.json(`/data/airports/search/EGLL?key=mrgaporgic&min=${inThreeDays}`)
  expect(page).toMatchObject({ hasLater: false, hasEarlier: true })
})

// Minutes count from the real landing, so -20 is a flight that lands in 20 minutes.
test.each([
  ['in the air', -20, 'arre'],
  ['on its way to the gate', 3, 'arrival'],
  ['at the gate', 9, 'arrival'],
] as const)('the arrival of a flight %s is at the time that its texts count from', (_, minutes, shown) => {
  const { world } = server.services
  const flight = world.flightsOfCase('flight-plan', testNow)[0]!
  const now = flight.real.landing + minutes * 60_000
  const row = flightRow({ language: 'en', now, world }, flight)
  // `ts` is an offset from now in seconds; it becomes milliseconds before it is added to `now`.
  const told = now + row.statusLabel!.ts! * 1000
  expect(row[shown]).toBe(clockText(told, flight.leg.destination!.zone))
  expect(row.arrivalRelative).toBe(minutes < 0 ? 'Landing in 20m' : `Landed ${minutes}m ago`)
})
