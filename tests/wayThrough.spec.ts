/*
 * Walks through the app as a user does, by presses and the Escape key, and checks that the way
 * back to the map is clear. `expectMap` is the common end of these walks. The second test presses
 * on without waiting for closing slides, where a late end of one could take away what has just
 * opened.
 */
import { expect, type Page } from '@playwright/test'
import { aircraft, openMap, probe } from './support/openMap'
import { test } from './support/test'

test.skip(({ isMobile }) => !isMobile, 'on tablets pages stand beside the map')

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()
const card = (page: Page) => page.getByTestId('flight-card')

/** The map can be seen and pressed, for nothing lies over it. */
async function expectMap(page: Page) {
  await expect(page.locator('#splash')).toHaveCount(0)
  // A trial click makes all the checks of a real one, also that nothing else would receive it, but
  // does not press.
  await page.getByRole('button', { name: 'Map Options' }).click({ trial: true })
  expect((await aircraft(page)).length).toBeGreaterThan(0)
}

/** Presses an aircraft that has the place around it for itself. */
async function pressAircraft(page: Page, besides?: string) {
  // Keeps markers whose point shows the canvas itself; one under a button or outside the window
  // falls out.
  const markers = await probe(page, map =>
    map
      .markers()
      .map(({ identifier = '', point: { x, y } }) => ({ identifier, x, y }))
      .filter(({ x, y }) => document.elementFromPoint(x, y)?.tagName === 'CANVAS'),
  )
  // A neighbour 20 pixels right and 20 down is about 28 away and rules a marker out; at 30 and 10
  // it is about 32 away and does not. If no marker fits, the click below throws.
  const target = markers.find(
    ({ identifier, x, y }) =>
      identifier.startsWith('flight-') &&
      identifier !== besides &&
      x < 300 && // where no button slides in
      markers.every(other => other.identifier === identifier || Math.hypot(other.x - x, other.y - y) > 30),
  )!
  await page.mouse.click(target.x, target.y)
  return target.identifier
}

test('a first visit leads by presses alone from the welcome to the map, and from each page back to it', async ({
  page,
}) => {
  await page.goto('')
  await press(page, 'Get started')
  await press(page, 'Continue')
  await expectMap(page)

  for (const entry of ['Settings', 'About']) {
    await press(page, 'More')
    await press(page, entry)
    // The second tap of an impatient user must not reach the map.
    await page.getByRole('button', { name: 'Back' }).dblclick()
    await expectMap(page)
  }

  await pressAircraft(page)
  await expect(card(page)).toBeVisible()
  await page.keyboard.press('Escape')
  await expectMap(page)

  await press(page, 'More')
  await page.keyboard.press('Escape')
  await expectMap(page)
})

test('what opens while the last one still closes stays open', async ({ page }) => {
  await openMap(page, { region: { latitude: 39.8, longitude: -6.5, latitudeDelta: 8, longitudeDelta: 5 } })
  const slide = 400 // ms, with some room

  const options = page.getByRole('dialog', { name: 'Map Options' })
  await press(page, 'Map Options')
  await press(page, 'Close')
  await press(page, 'Map Options')
  // The wait comes only after the reopening, so that the earlier closing has had time to end and
  // would have taken the sheet along.
  await page.waitForTimeout(slide)
  await options.getByRole('radio', { name: 'Satellite' }).click()
  await press(page, 'Close')
  await expectMap(page)

  const first = await pressAircraft(page)
  await expect(card(page)).toBeVisible()
  await page.waitForTimeout(slide)
  await page.keyboard.press('Escape')
  // Pressed while the first card is still closing; `first` is left out so that another aircraft
  // has to open the card anew.
  await pressAircraft(page, first)
  await page.waitForTimeout(slide)
  await expect(card(page)).toBeInViewport()
})
