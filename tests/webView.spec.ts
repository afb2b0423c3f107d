/*
 * Loads a framed page on phones and checks that it gets no hold on its parent, storage, cookies,
 * popups or top window, and that link clicks are recorded in the outer window's `asked` list.
 */
import { expect } from '@playwright/test'
import { test } from './support/test'

declare global {
  interface Window {
    asked: string[]
  }
}

test.skip(({ isMobile }) => !isMobile, 'frames know no tablets')

test('a page from outside reaches nothing of the app, and its links ask first', async ({ page }) => {
  const { servePage } = await import('../scripts/lib/servePage.mjs')
  const { server, address } = await servePage('tests/support/webPage.tsx')
  await page.goto(address)
  const outside = page.frameLocator('iframe')
  await expect(outside.locator('#result')).toHaveText('no-parent no-storage no-cookie no-popup no-top')

  await outside.getByText('Refused').click()
  await outside.getByText('Script').click()
  // This message comes from the outer window, not the frame, and must leave no entry in `asked`.
  await page.evaluate(() => window.postMessage({ kind: 'click', url: 'http://elsewhere.test/' }, '*'))
  await outside.getByText('Allowed').click()
  await expect.poll(() => page.frames().at(-1)?.url()).toBe(`${address}allowed`)
  expect(await page.evaluate(() => window.asked)).toEqual(['click /refused', 'click /allowed'])
  server.close()
})
