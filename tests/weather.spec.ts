/*
 * Checks on phones how a tap on the map is routed. With the restriction layer on, it opens the
 * notice of the area under it; once the layer is switched off, a tap at the same point hides the
 * search bar instead.
 */
import { expect } from '@playwright/test'
import { defaultOptions } from '@/map/mapOptionsSlice'
import { openMap, probe } from './support/openMap'
import { test } from './support/test'

const washington = { latitude: 38.86, longitude: -77.04, latitudeDelta: 0.3, longitudeDelta: 0.3 }

test('a press reaches the closed area in the weather, and without it the empty map', async ({
  page,
  isMobile,
}) => {
  test.skip(!isMobile, 'the same on tablets')
  const weather = { ...defaultOptions.weather, tfr: { selected: true, opacity: 1 } }
  await openMap(page, { region: washington, mapOptions: { weather, showAirports: false } })
  const layers = () => probe(page, map => map.shapes().map(({ kind, identifier }) => identifier ?? kind))
  await expect.poll(layers).toEqual(expect.arrayContaining(['tiles', 'tfr5-1187']))

  const markers = await probe(page, map => map.markers().map(({ point }) => point))
  // Takes the first height at x = 60 that lies more than 50 pixels from every marker, so no marker
  // catches the tap: one at (60, 120) rules out 100 and 150, giving 200.
  const free = [100, 150, 200, 250, 300, 350, 400].find(y =>
    markers.every(point => Math.hypot(point.x - 60, point.y - y) > 50),
  )!
  await page.mouse.click(60, free)
  const notice = page.getByRole('dialog', { name: 'TFR - FDC 5/1187 - SECURITY' })
  await expect(notice).toContainText('To: 18000FT')
  await notice.getByLabel('Close').click()
  await expect(notice).toBeHidden()

  await page.getByLabel('Map Options').click()
  await page.getByRole('tab', { name: 'Weather' }).click()
  await page.getByRole('switch', { name: 'Temporary Flight Restrictions' }).click()
  await expect.poll(layers).not.toContain('tiles')
  await page.mouse.click(60, free) // closes the options
  const search = page.getByTestId('search-bar')
  // Without this check, a bar that was already hidden would let the last expectation pass.
  await expect(search).toBeInViewport()
  await page.mouse.click(60, free)
  await expect(search).not.toBeInViewport()
})
