/*
 * Finds a live flight by its two airports and today's date, then has it shown on the map. Text is
 * typed into whichever field holds the focus, so each wait for focus must come before the typing.
 */
import { expect } from '@playwright/test'
import { openMap } from './support/openMap'
import { openPage } from './support/openPage'
import { test } from './support/test'

test('a flight found by its route shows on the map', async ({ page }) => {
  await openMap(page)
  await openPage(page, 'SearchByRouteDeparture')
  await expect(page.getByLabel('Departure Airport')).toBeFocused()
  await page.keyboard.type('lisbon')
  await page.getByRole('button', { name: /LIS/ }).click()
  await expect(page.getByLabel('Arrival Airport')).toBeFocused()
  await page.keyboard.type('heathrow')
  await page.getByRole('button', { name: /LHR/ }).click()
  await page.getByRole('button', { name: 'Today' }).click()

  const flight = page.getByRole('button', { name: /Live/ }).first()
  const number = (await flight.innerText()).match(/^\w+/)![0]
  // Held for 700 ms, as a long press, after which `Locate on Map` is on offer.
  await flight.click({ delay: 700 })
  await page.getByRole('button', { name: 'Locate on Map' }).click()
  await expect(page.getByText('Filter By')).toBeHidden()
  await expect(page.getByText(number).first()).toBeVisible()
})
