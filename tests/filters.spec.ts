/*
 * Drags the lower thumb of the altitude filter with the mouse and compares the number of aircraft
 * before, during and after. While the button is held only the label may change; the map has to
 * follow after it is let go.
 */
import { expect } from '@playwright/test'
import { aircraft, openMap, showControls } from './support/openMap'
import { test } from './support/test'

test('the map follows a range once its thumb is let go', async ({ page, isMobile }) => {
  await openMap(page)
  await showControls(page, isMobile)
  const all = (await aircraft(page)).length
  await page.getByRole('button', { name: 'Filters' }).click()
  const lowest = page.getByRole('slider', { name: /altitude, from/i })
  await lowest.scrollIntoViewIfNeeded()
  const { x, y } = (await lowest.boundingBox())!
  const end = (await page.getByRole('slider', { name: /altitude, to/i }).boundingBox())!.x
  await page.mouse.move(x + 10, y + 10)
  await page.mouse.down()
  // Goes 60% of the way to the upper thumb: from x 40 with the other at 340, to 220. The steps in
  // between make it a drag rather than a jump.
  await page.mouse.move(x + 0.6 * (end - x), y + 10, { steps: 10 })
  await expect(page.getByText(/^[1-9]\d{4} - 70000ft$/)).toBeVisible()
  expect((await aircraft(page)).length).toBeGreaterThan(all / 2)
  await page.mouse.up()
  await expect.poll(async () => (await aircraft(page)).length).toBeLessThan(all / 2)
})
