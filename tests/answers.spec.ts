/*
 * Damages single answers of the servers on their way to the app and checks that the damage stays
 * within one card or row. The table pairs each change with the way to open the screen that asks
 * for that address, and with the text that must still show. One test goes through it on a single
 * map, then opens a station and starts the app again with a damaged answer for it. The search bar
 * in view is the sign that the map has survived.
 */
import { expect, type Page } from '@playwright/test'
import type { RouteName, RouteParams } from '@/core/routeNames'
import { openMap } from './support/openMap'
import { openPage } from './support/openPage'
import { test } from './support/test'

test.skip(({ isMobile }) => !isMobile, 'broken answers are the same on tablets')

/** Changes what a server answers, on its way to the app. */
const spoil = (page: Page, address: string, change: (body: any) => void) =>
  page.route(address, async route => {
    // The first label of the host name moves into the path: a request for /stations/x at a host
    // that begins with "data" is fetched from /-/data/stations/x on the same port.
    const url = new URL(route.request().url())
    const [host] = url.hostname.split('.')
    // No name is looked up outside of the browser.
    const response = await route.fetch({
      url: `http://127.0.0.1:${url.port}/-/${host}${url.pathname}${url.search}`,
    })
    const body = await response.json()
    change(body)
    // Status and headers stay those of the real answer; only the body is exchanged.
    await route.fulfill({ response, json: body })
  })

const link = (path: string) => (page: Page) =>
  page.evaluate(address => window.__platform!.openLink(address), new URL(`/${path}`, page.url()).href)
/**
 * The name of the route fixes the type of its parameters, so a wrong pair in the table below
 * doesn't compile.
 */
const open =
  <Name extends RouteName>(name: Name, params?: RouteParams[Name]) =>
  (page: Page) =>
    openPage(page, name, params)

const airport = '**/data/airports/info/**'
const station = '**/stations/*/info?*'

// What is changed, and what then shows; nothing where the card closes by itself.
const answers: [address: string, (body: any) => void, (page: Page) => Promise<void>, shown?: string][] = [
  [
    airport,
    body => Object.assign(body, { name: null, country_code: null, runways: null, nearest: [null] }),
    link('airport/EGLL'),
    'LHR / EGLL',
  ],
  [airport, body => Object.assign(body, { name: {} }), link('airport/LPPT')],
  [
    '**/data/flights/info/**',
    body => body.phs.unshift(null),
    open('AircraftPage', { registration: 'CS-TNX' }),
    'Airbus A320-214',
  ],
  [
    '**/data/airports/search/**',
    body => body.list.unshift(null),
    open('AirportFlightsPage', { icao: 'LPPT' }),
    'Departures',
  ],
]

test('a broken answer costs one card or row; the map, its menu and the next start stand', async ({
  page,
}) => {
  // Triples the time limit of this test.
  test.slow() // two starts and five screens
  // These two are in place before the map opens, as it may ask for them while it starts.
  await spoil(page, '**/runways?*', runways => runways.unshift(null))
  await spoil(page, '**/reports/lightning/**', ({ lightning }) =>
    lightning.data.unshift(null, { intensity: 1 }),
  )
  await openMap(page, {
    region: { latitude: 38.77, longitude: -9.13, latitudeDelta: 0.15, longitudeDelta: 0.1 },
    mapOptions: { showRunwayExtensions: true, weather: { lightning: { selected: true, opacity: 1 } } },
  })
  const menu = page.getByTestId('search-bar')
  await expect(menu).toBeInViewport()

  for (const [address, change, show, shown] of answers) {
    // The route added last is asked first, and it fetches from the server itself. So the second
    // change for airports gets an undamaged body, without the nulls of the first.
    await spoil(page, address, change)
    // Listening starts before the screen opens, so that its answer can't slip by.
    const answered = page.waitForResponse(address)
    await show(page)
    await answered
    if (shown) {
      await expect(page.getByText(shown).first()).toBeInViewport()
      // Closes the card, so that the next round starts from the map again.
      await page.evaluate(() => window.__platform!.pressBack())
    }
    await expect(menu).toBeInViewport()
  }

  // The map comes back to its station when the app starts again.
  await spoil(page, station, body => Object.assign(body, { mlat: [null], nearbyAirports: null }))
  await link('stations/TR1001')(page)
  await expect(page.getByText('TR1001')).toBeInViewport()
  // The reload comes back to the station only if its name has reached the storage by then.
  await expect.poll(() => page.evaluate(() => window.__platform!.readStorage('root'))).toContain('TR1001')
  // Takes the place of the route above: now the value has the wrong type altogether, at the very
  // start.
  await spoil(page, station, body => Object.assign(body, { mlat: 'none' }))
  // Goes on as soon as the new document arrives; the check below does the waiting for the app.
  await page.reload({ waitUntil: 'commit' })
  await expect(menu).toBeInViewport()
})
