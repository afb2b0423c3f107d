/*
 * Opens the augmented reality screen with a fixed position and measures where the user's point
 * lies on its small round map. The measuring happens inside the page, and the test repeats it
 * until the size, the zoom and the distance from the middle are right together.
 */
import { expect, type Page } from '@playwright/test'
import { openMap } from './support/openMap'
import { openPage } from './support/openPage'
import { test } from './support/test'

const lisbon = { latitude: 38.77, longitude: -9.13 }

/** How far the user stands from the middle of the round map, and how wide it is. */
const roundMap = (page: Page) =>
  page.evaluate(user => {
    const map = window.__platform!.map('ar-map')
    const circle = document.querySelector('[aria-label="Map"][aria-expanded]')!.getBoundingClientRect()
    const { x, y } = map.pointOf(user)
    // Distance in pixels between the user and the centre of the circle: with the circle at x 20
    // and 110 wide the centre is at 75, so a user at x 78 and at the right height is 3 away.
    const away = Math.hypot(x - circle.x - circle.width / 2, y - circle.y - circle.height / 2)
    // The wide map has to pass a higher zoom than the small one, so a map still zooming in after
    // the press doesn't count as at rest.
    return { width: circle.width, isAtRest: map.camera().zoom > (circle.width > 150 ? 6.9 : 6), away }
  }, lisbon)

test('the round map has the user in its middle, also when it is made larger', async ({ page }) => {
  const position = { coords: { ...lisbon, altitude: 50 } }
  await openMap(page, {}, { permissions: { camera: 'granted', location: 'granted' }, position })
  await openPage(page, 'AR')
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click() // no compass here
  const isCentred = async (width: number) => {
    const map = await roundMap(page)
    return map.width === width && map.isAtRest && map.away < 1
  }
  await expect.poll(() => isCentred(110)).toBe(true)
  await page.getByRole('button', { name: 'Map', exact: true, expanded: false }).click()
  await expect.poll(() => isCentred(200)).toBe(true)
})
