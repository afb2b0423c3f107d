import { expect } from '@playwright/test'
import { openMap, probe, showControls } from './support/openMap'
import { test } from './support/test'

test('the options change the map behind them, and a press on it closes them', async ({ page, isMobile }) => {
  await openMap(page)
  await showControls(page, isMobile)
  await page.getByLabel('Map Options').click()
  const sheet = page.getByRole('dialog', { name: 'Map Options' })
  const draws = await probe(page, map => map.baseDraws())
  await sheet.getByRole('radio', { name: 'Satellite' }).click()
  await expect.poll(() => probe(page, map => map.baseDraws())).toBeGreaterThan(draws)

  await page.mouse.click(200, 200)
  await expect(sheet).toBeHidden()
  // The controls are back, and the next press on the empty map hides them.
  const search = page.getByTestId('search-bar')
  await expect(search).toBeInViewport()
  await page.mouse.click(20, 200)
  await expect(search).not.toBeInViewport()
})

test('the main sheet is pulled up to search, and falls back to its menu', async ({ page, isMobile }) => {
  test.skip(!isMobile, 'the same on tablets')
  await openMap(page)
  await expect(page.getByPlaceholder('Search')).toBeAttached() // the sheet has slid in and stands
  await page.getByTestId('search-bar').hover()
  await page.mouse.down()
  await page.mouse.move(195, 0, { steps: 40 }) // all the way, so that nothing is left to glide
  await page.mouse.up()
  const field = page.getByRole('textbox', { name: 'Search' })
  await expect(field).toBeFocused()
  await field.fill('Lisbon')
  await expect(async () => {
    await page.keyboard.press('Escape') // perhaps before a busy page has heard that the sheet was let go
    await expect(field).not.toBeFocused({ timeout: 2000 })
  }).toPass()
  const bar = page.getByTestId('search-bar')
  await bar.click()
  await expect(field).toBeFocused()
  await expect(field).toHaveValue('')
  await page.keyboard.press('Escape')
  await expect(bar).toBeFocused()
})

test('the hidden menu stays out of sight when the window is turned', async ({ page }) => {
  await page.setViewportSize({ width: 844, height: 390 })
  await openMap(page)
  const search = page.getByTestId('search-bar')
  await expect(search).not.toBeInViewport()
  await page.setViewportSize({ width: 390, height: 844 })
  await expect(page.getByLabel('Press here to exit fullscreen')).toBeInViewport()
  await expect(search).not.toBeInViewport()
})
