/** @jest-environment node */
import { startTestServer } from '../testClient'
import { type Sample, typeErrors } from './typeErrors'

type Server = Awaited<ReturnType<typeof startTestServer>>
let server: Server

beforeAll(async () => {
  server = await startTestServer()
})
afterAll(() => server.stop())

/** Path on the site, or with its host in front ("data /runways"), and the type of its answer. */
const asked: [address: string, type: string][] = [
  ['/data/flights/info/?type=acr&query=N779XY', 'flightRecords.FlightInfo'],
  ['/stations/EXT-0042/info', 'stations.StationInfo'],
]

async function sample([address, type]: [address: string, type: string]): Promise<Sample> {
  const [path, host = 'webApi'] = address.split(' ').reverse() as [
    string,
    keyof Server['settings'] | undefined,
  ]
  return { name: address, type, answer: await server.json(server.settings[host] + path) }
}

test('all answers are what the app relies on', async () => {
  const samples: Sample[] = []
  for (const each of asked) samples.push(await sample(each))
  expect(typeErrors(samples)).toEqual([])
})

test('an answer that differs is noticed', () => {
  const answer = { sn: 7, coords: { lat: 1, lng: 2 }, countryCode: 'pt' }
  expect(typeErrors([{ name: 'station', type: 'stations.StationInfo', answer }])).toHaveLength(1)
})
