/*
 * Plays past flights in two ways: a whole day over the main map, and a single flight on a map of
 * its own. Both tests read the markers' data instead of the picture, and both end by closing the
 * playback and finding live aircraft on the main map again.
 */
import { expect } from '@playwright/test'
import { aircraft, openMap, showControls } from './support/openMap'
import { openPage } from './support/openPage'
import { test } from './support/test'

const europe = { latitude: 49, longitude: 6, latitudeDelta: 12, longitudeDelta: 8 }

test("yesterday's aircraft fly over the map until playback is closed", async ({ page, isMobile }) => {
  await openMap(page, { region: europe })
  await showControls(page, isMobile)
  const flights = async () => (await aircraft(page)).map(({ identifier }) => identifier)
  const today = new Set(await flights())
  const ofToday = async () => (await flights()).filter(flight => today.has(flight)).length

  await page.getByText('Playback', { exact: true }).click()
  const panel = page.getByTestId('playback')
  await panel.getByLabel('Date').click()
  const dates = page.getByRole('dialog', { name: 'Playback' })
  // Without `exact` the name would also match 19 and 29.
  await dates.getByRole('button', { name: '9', exact: true }).click()
  await dates.getByText('Start Playback').click()
  await expect(panel).toContainText('Jun 9, 2026')
  // Gives `false` until more than ten aircraft are there, and `false` is not 0, so a map that is
  // merely empty between the two days does not pass.
  await expect.poll(async () => (await flights()).length > 10 && (await ofToday())).toBe(0)

  await panel.getByLabel('Play', { exact: true }).click()
  await expect(panel).toContainText(/04:5[1-9]|05:/)
  expect((await flights()).length).toBeGreaterThan(10)

  await page.keyboard.press('Escape')
  await expect(panel).toBeHidden()
  // Some of the first aircraft may have left the view meanwhile, so more than half is enough: 21
  // of 40.
  await expect.poll(ofToday).toBeGreaterThan(today.size / 2)
})

test('a flight over the 180th meridian is flown again', async ({ page, flightOf }) => {
  const { fid } = await flightOf('antimeridian')
  await openMap(page, { region: europe })
  await openPage(page, 'Replay', { id: fid })

  await expect(page.getByTestId('replay-map')).toBeVisible()
  // A missing marker reads as 0, which meets neither limit below. Over the meridian the value
  // jumps from near 180 to near -180.
  const longitude = () =>
    page.evaluate(
      fid =>
        window
          .__platform!.map('replay-map')
          .markers()
          .find(({ identifier }) => identifier === `flight-${fid}`)?.coordinate.longitude ?? 0,
      fid,
    )
  await expect.poll(longitude).toBeGreaterThan(170)
  await page.getByRole('slider', { name: 'time' }).press('PageUp') // a tenth of the way
  await page.getByLabel('Play', { exact: true }).click()
  await expect.poll(longitude, { timeout: 30_000 }).toBeLessThan(-170)
  await page.keyboard.press('Escape')
  await expect(page.getByTestId('replay-map')).toBeHidden()
  expect((await aircraft(page)).length).toBeGreaterThan(10)
})
