/** @jest-environment node */
import { startTestServer } from '../testClient'
import { type Sample, typeErrors } from './typeErrors'

type Server = Awaited<ReturnType<typeof startTestServer>>
let server: Server

beforeAll(async () => {
  server = await startTestServer()
})
afterAll(() => server.stop())

/** Path on the site, or with another host in front ("data /runways"), and the type of its answer. */
const asked: [address: string, type: string][] = [
  ['/data/airports/popular', 'referenceLists.AirportListAnswer'],
  ['/data/airlines/popular', 'referenceLists.AirlineListAnswer'],
  ['/data/aircraft/popular', 'referenceLists.AircraftListAnswer'],
  ['data /airport-info?airport=lpcb', 'referenceLists.AirportInfoAnswer'],
  ['/data/airports/last-metar-taf/EGLL', 'referenceLists.MetarTafAnswer'],
  ['/live-most-tracked?isMobile=true', 'liveLists.MostTrackedAnswer'],
  ['/live-emergencies?isMobile=true', 'liveLists.EmergenciesAnswer'],
  ['data /live-location?type=flight&search=CS-TNX', 'liveLists.LiveLocationAnswer'],
  ['data /random-flight', 'liveLists.RandomFlightAnswer'],
  ['/data/flights/info/?type=acr&query=N779XY', 'flightRecords.FlightInfo'],
  ['/data/flights/info/?type=fnia&query=TP1356', 'flightRecords.FlightInfo'],
  ['/data/flights/search?key=fnia&id=TP1356', 'flightLists.FlightListAnswer'],
  ['/data/flights/search?key=acr&id=CS-TNX', 'flightLists.FlightListAnswer'],
  ['/data/airports/search/EGLL?key=mrgaporgic&limit=30&futureLimit=30', 'flightLists.BoardAnswer'],
  ['/data/airports/search/EGLL?key=mrgapdstic&limit=30&futureLimit=30', 'flightLists.BoardAnswer'],
  ['/data/airlines/search/TAP?key=alic&limit=30&futureLimit=30', 'flightLists.BoardAnswer'],
  ['/data/airports/info/EGLL', 'flightLists.AirportDetails'],
  ['/data/airports/info/VNKT', 'flightLists.AirportDetails'],
  ['/data/airports/statistics/LPPT?key=airports&query=LPPT', 'flightLists.AirportStatistics'],
  ['/data/airlines/info/TAP', 'flightLists.AirlineDetails'],
  ['/data/airlines/statistics/TAP?key=alic&query=TAP', 'flightLists.AirlineStatistics'],
  ['/live-data/EGLL?type=table&limit=20', 'flightLists.LiveBoardAnswer'],
  ['/live-data/KJFK?type=table&limit=20', 'flightLists.LiveBoardAnswer'],
  ['data /runways?minY=40&maxY=41&minX=-74&maxX=-73', 'flightLists.RunwaysAnswer'],
  ['/search/advanced?q=lis&limit=10&isMobile=true', 'search.QuickSearchAnswer'],
  ['/search/advanced?q=TP13&limit=10&isMobile=true', 'search.QuickSearchAnswer'],
  [
    '/search/flights?origin=LPPT&destination=EGLL&mindeps=1736121600&maxdeps=1736208000',
    'search.RouteSearchAnswer',
  ],
  ['/stations/EXT-0042/info', 'stations.StationInfo'],
  ['/stations/range/EXT-0042', 'stations.StationRange'],
  ['/stations/getStationUptime/EXT-0042', 'stations.StationUptime'],
  ['/stations/EXT-0042/statistics', 'stations.StationStatistics'],
  ['/api/vhf', 'stations.VhfAnswer'],
  ['/stations/search?filter=vhf-units&term=Portugal', 'stations.VhfSearchAnswer'],
  ['/weather/credentials', 'weather.WeatherCredentials'],
  ['/weather/meta/sigwx-high/Standard-Mercator', 'weather.WeatherMeta'],
  ['/weather/reports/tfr/all.json', 'weather.TfrAnswer'],
  ['/weather/reports/lightning/region.json?time_start=2025-01-06T11:50:00Z', 'weather.LightningAnswer'],
  ['/weather/reports/volcanic_eruption/all.json', 'weather.VolcanoAnswer'],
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
  const isEmpty = ({ answer }: Sample) => Object.keys(answer as object).length === 0
  expect(samples.filter(isEmpty)).toEqual([])
})

test('an answer that differs is noticed', () => {
  const answer = { sn: 7, coords: { lat: 1, lng: 2 }, countryCode: 'pt' }
  expect(typeErrors([{ name: 'station', type: 'stations.StationInfo', answer }])).toHaveLength(1)
})
