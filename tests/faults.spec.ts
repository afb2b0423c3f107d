import { expect } from '@playwright/test'
import { openApp, openMap } from './support/openMap'
import { test } from './support/test'

test.skip(({ isMobile }) => !isMobile, 'these faults are the same on tablets')

test('without WebGL the app says why there is no map, and the rest of it works', async ({ page }) => {
  await page.addInitScript(() => {
    const { getContext } = HTMLCanvasElement.prototype
    HTMLCanvasElement.prototype.getContext = function (this: HTMLCanvasElement, kind: string) {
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
  await page.route('**/*.woff2', () => {})
  await openMap(page)
})

test('a fault outside of the pages leaves no blank window', async ({ page }) => {
  await openApp(page, { user: { data: { email: { no: 'text' } } } })
  await expect(page.getByText('Something went wrong.')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible()
  await expect(page.locator('#splash')).toHaveCount(0)
})
