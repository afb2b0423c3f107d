/*
 * Takes something away from the app, such as WebGL, fonts, the database, its code or a sound
 * record, and checks that it still starts or says what is wrong. Faults of the browser are put in
 * by init scripts, which run before the app's own code; faults of the network are routes. Both
 * have to be set up before the app is opened.
 */
import { expect } from '@playwright/test'
import { openApp, openMap, probe } from './support/openMap'
import { test } from './support/test'

test.skip(({ isMobile }) => !isMobile, 'these faults are the same on tablets')

test('without WebGL the app says why there is no map, and the rest of it works', async ({ page }) => {
  await page.addInitScript(() => {
    // The real method is kept, so that other kinds of canvas, such as 2d, go on working.
    const { getContext } = HTMLCanvasElement.prototype
    HTMLCanvasElement.prototype.getContext = function (this: HTMLCanvasElement, kind: string) {
      // The prefix covers both "webgl" and "webgl2"; null is what a browser without them returns.
      return kind.startsWith('webgl') ? null : getContext.call(this, kind)
    } as typeof getContext
  })
  await openApp(page)
  await expect(page.getByRole('alert')).toContainText('WebGL')
  await page.getByTestId('menu-button').click()
  await page.getByRole('button', { name: 'About' }).click()
  await expect(page.getByRole('heading', { name: 'About' })).toBeVisible()
})

test('fonts that never arrive do not hold the map up', async ({ page }) => {
  // A handler that does nothing leaves the request pending for good. Aborting it would be another
  // case, as the page would then learn of the failure.
  await page.route('**/*.woff2', () => {})
  await openMap(page)
})

test('a browser that does not tell how its screen is held runs the app', async ({ page }) => {
  await page.addInitScript(() => Object.defineProperty(Screen.prototype, 'orientation', { value: undefined }))
  await openMap(page)
})

test('a database that never answers leaves first values, and keeps what it holds', async ({ page }) => {
  await page.addInitScript(() => {
    // The request returned is a bare object on which no event ever fires, so neither success nor
    // error is reported.
    IDBObjectStore.prototype.get = () => ({}) as IDBRequest
  })
  await openApp(page, {}, { storage: {} })
  // The start screen may stay until the app gives up waiting, which can take longer than the usual
  // limit of an expectation.
  await expect(page.locator('#splash')).toHaveCount(0, { timeout: 20_000 })
  // Reading has to fail rather than pass for empty storage; catch turns the error into its text,
  // which is then checked.
  expect(await page.evaluate(() => window.__platform!.readStorage('root').catch(String))).toContain('answer')
})

test('code that does not run says so', async ({ page }) => {
  // A lone brace is a syntax error, so the scripts arrive but none of their code runs.
  await page.route('**/code/*.js', route => route.fulfill({ contentType: 'text/javascript', body: '{' }))
  await openApp(page)
  await expect(page.getByRole('alert')).toContainText('could not start')
})

test('what does not arrive at first comes by itself: the airports, a part of the screen', async ({
  page,
}) => {
  // After the given number of failures the route lapses, and the next request gets through.
  const fail = (address: string, times: number) => page.route(address, route => route.abort(), { times })
  await fail('**/data/airports/popular', 1)
  await fail('**/controls*.js', 2) // once ahead of time, once as they are drawn
  await openMap(page, { region: { latitude: 51, longitude: 5, latitudeDelta: 6, longitudeDelta: 6 } })
  await page.getByRole('button', { name: 'Filters' }).click()
  await expect(page.getByText('Aircraft Class')).toBeVisible()
  const hasAirports = () =>
    probe(page, map => map.markers().some(({ identifier }) => identifier?.startsWith('airport')))
  // Nothing here asks for the airports again, so their markers prove that the app repeated the
  // request.
  await expect.poll(hasAirports).toBe(true)
})

test('a damaged record locks nobody out: the app can start afresh', async ({ page }) => {
  await page.route('**/api/account', route => route.abort()) // or the server's answer would mend it
  // An object stands where the app expects a text, which is enough to break what draws it.
  const user = { data: { email: { no: 'text' } } }
  await openApp(page, { user }, { secrets: { 'user-token': 'token' } })
  await expect(page.locator('#splash')).toHaveCount(0)
  await page.getByRole('button', { name: 'Try again' }).click()
  await page.getByRole('button', { name: 'Settings: Default' }).click()
  await expect(page.getByRole('button', { name: 'Get started' })).toBeVisible()
  // The damaged record is put aside under another key rather than lost: "no" is the key inside the
  // email above.
  expect(await page.evaluate(() => window.__platform!.readStorage('root-failed'))).toContain('no')
})
