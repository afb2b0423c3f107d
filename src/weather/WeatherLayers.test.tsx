/*
 * Runs WeatherLayers with the real store and request code, while the HTTP client and the map
 * components are replaced. Tiles appear as i elements holding their address and areas as b
 * elements holding their points, so the tests read the map from the DOM. The clock is fake and
 * starts at the same moment for each test; pass moves it on. The store and the module state behind
 * the tiles outlive a single test, which is why tests switch their tile layers off again at the
 * end.
 */
import { act, render } from '@testing-library/react'
import { Provider } from 'react-redux'
import { httpClient } from '@/api/http/httpClient'
import { makeStore } from '@/app/store'
import { defaultOptions, setWeather, type WeatherLayerId } from '@/map/mapOptionsSlice'
import type { PolygonProps, UrlTileProps } from '@/platform/map/types'
import { WeatherLayers } from './WeatherLayers'

jest.mock('@/platform/map/MapView', () => ({
  UrlTile: ({ urlTemplate }: UrlTileProps) => <i>{urlTemplate}</i>,
  Polygon: ({ coordinates }: PolygonProps) => <b>{JSON.stringify(coordinates)}</b>,
  Marker: () => null,
}))

const MINUTE = 60_000
const start = Date.parse('2026-06-10T07:00:00Z')
const isoTime = (time: number) => new Date(time).toISOString()
/**
 * While this holds a part of an address, requests to matching addresses fail.
 */
let isDown = ''
/**
 * The first path contained in the address wins, so the wind entry has to stand before the general
 * one for meta. The key tells when credentials were fetched: K0 at the start, K10 ten minutes
 * later. Valid times are listed newest first, and the second restriction has no geometry, to see
 * it left out.
 */
const answers: [path: string, answer: () => unknown][] = [
  ['/weather/credentials', () => ({ key: `K${(Date.now() - start) / MINUTE}`, sig: 'a/b' })],
  [
    '/weather/meta/gfs-halfdeg-windvector-1kft-msl/WindBarb-Mercator',
    () => [
      { time: 'T', created: isoTime(start), valid_times: ['09', '06'].map(h => `2026-06-10T${h}:00:00Z`) },
    ],
  ],
  ['/weather/meta/', () => [{ time: isoTime(Date.now()), created: isoTime(Date.now()) }]],
  [
    '/weather/reports/tfr',
    () => ({
      tfrs: {
        data: [
          {
            id: '1',
            geometry: {
              coordinates: [
                [
                  [
                    [0, 5],
                    [2, 6],
                    [3, 0],
                    [4, 7],
                  ],
                ],
              ],
            },
          },
          { id: '2' },
        ],
      },
    }),
  ],
]

/**
 * A failure is a text body with status 200, not a rejected request, so the code under test has to
 * notice it from the body. An address without an entry throws here and rejects the request.
 */
const get = jest.spyOn(httpClient, 'get').mockImplementation(async address => {
  const [, answer] = answers.find(([path]) => address.includes(path))!
  const data = isDown && address.includes(isDown) ? 'Server Error' : answer()
  return { data, status: 200, config: {} }
})

const { store } = makeStore()
const toggle = (id: WeatherLayerId, selected: boolean, altitude?: number) =>
  act(async () => {
    // Starting from the defaults keeps an altitude set by one test out of the next. The async act
    // lets the requests set off by the change settle before the test goes on.
    store.dispatch(setWeather(id, { ...defaultOptions.weather[id], selected, ...(altitude && { altitude }) }))
  })
const pass = (minutes: number) => act(() => jest.advanceTimersByTimeAsync(minutes * MINUTE))

let map: HTMLElement
const tiles = () => [...map.querySelectorAll('i')].map(tile => tile.textContent)
// The clock must be set before rendering, so that timers started by the component are fake ones.
beforeEach(() => {
  jest.useFakeTimers({ now: start })
  isDown = ''
  map = render(<WeatherLayers />, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  }).container
})

test('a layer whose first product did not come asks again soon', async () => {
  isDown = '/weather/meta/'
  await toggle('wind', true)
  expect(tiles()).toEqual([])
  isDown = ''
  // A tenth of a minute is six seconds, far below the regular wait for a new product.
  await pass(0.1)
  expect(tiles()).toHaveLength(1)
  await toggle('wind', false)
})

test('tiles carry altitude, valid time and credentials; without a layer nothing is asked', async () => {
  await toggle('wind', true, 30)
  // The altitude appears twice, in the product as 30kft and in the query. At 07:00, with 06:00 and
  // 09:00 on offer, the earlier one is chosen. Colons and the slash of sig must stay unescaped.
  expect(tiles()).toEqual([
    expect.stringMatching(
      /\/v1\/K0\/tms\/1\.0\.0\/gfs-halfdeg-windvector-30kft-msl\+WindBarb-Mercator\+T\/{z}\/{x}\/{y}\?altitude=30&valid_time=2026-06-10T06:00:00Z&sig=a\/b$/,
    ),
  ])
  await toggle('wind', false)
  expect(tiles()).toEqual([])
  // Earlier calls are cleared so that only requests made after the layer went off count.
  get.mockClear()
  await pass(400)
  expect(get).not.toHaveBeenCalled()
})

test('a failure costs a moment, neither the credentials nor the layer', async () => {
  await toggle('northAmericanRadar', true)
  expect(tiles()).toEqual([expect.stringContaining('/K0/')])
  isDown = '/weather/'
  await pass(10)
  // After ten minutes of failures the tile still has its first key and product time.
  expect(tiles()).toEqual([expect.stringMatching(/\/K0\/.*T07:00/)])
  isDown = ''
  await pass(1)
  // The fraction in the key shows that the new credentials came from a retry between two full
  // minutes.
  expect(tiles()).toEqual([expect.stringMatching(/\/K10\.\d+\/.*T07:1\d/)])
  await toggle('northAmericanRadar', false)
})

test('a start that failed is tried again with the next choice', async () => {
  isDown = '/weather/credentials'
  await toggle('cloud', true)
  expect(tiles()).toEqual([])
  isDown = ''
  // Both layers get an address now: the second choice fetches the credentials that the first one
  // lacked.
  await toggle('intensePrecipitation', true)
  expect(tiles()).toHaveLength(2)
  await toggle('cloud', false)
  await toggle('intensePrecipitation', false)
})

test('an area leaves out the points that are no places', async () => {
  await toggle('tfr', true)
  const areas = [...map.querySelectorAll('b')].map(area => JSON.parse(area.textContent!))
  // Of the four points, [0, 5] and [3, 0] are left out, and the others come out with latitude and
  // longitude in their named fields.
  expect(areas).toEqual([
    [
      { latitude: 6, longitude: 2 },
      { latitude: 7, longitude: 4 },
    ],
  ])
})
