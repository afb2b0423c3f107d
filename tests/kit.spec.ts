/*
 * Tries the shared components on their own test page, which is opened on top of the map before
 * each test. Keyboard and focus are tested by opening things with Enter, as a user without a mouse
 * would. The other tests look at colours, at the nesting of controls and at sending a form.
 */
import { expect, type Locator, type Page } from '@playwright/test'
import { openMap } from './support/openMap'
import { openPage } from './support/openPage'
import { test } from './support/test'

test.skip(({ isMobile }) => !isMobile, 'the kit is the same on tablets')

test.beforeEach(async ({ page }) => {
  await openMap(page)
  await openPage(page, 'ScreenTest')
})

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).first()

/**
 * Focusing first matters: the opener is where the focus must return, and the checks below rely on
 * it.
 */
async function openWithKeys(page: Page, opener: string) {
  await button(page, opener).focus()
  await page.keyboard.press('Enter')
}

const holdsFocus = (dialog: Locator) => dialog.evaluate(node => node.contains(document.activeElement))

test('Escape closes what lies on top and hands the focus back', async ({ page }) => {
  // The key is the name of the button that opens, the value what must then appear.
  const opened = {
    'More options': page.getByRole('menu'),
    Question: page.getByRole('alertdialog', { name: 'Sign out?' }),
    'Actions of a flight': page.getByRole('dialog', { name: 'LX38' }),
  }
  for (const [opener, dialog] of Object.entries(opened)) {
    await openWithKeys(page, opener)
    // Waits for the focus to move in; an Escape pressed earlier would still go to the opener.
    await expect.poll(() => holdsFocus(dialog)).toBe(true)
    await page.keyboard.press('Escape')
    await expect(dialog).toBeHidden()
    await expect(button(page, opener)).toBeFocused()
  }
  // Closing with Escape counts as an answer, the one that changes nothing, and the page is told of
  // it.
  await expect(page.getByText('Answered: no')).toBeVisible()
  await expect(page.getByText('Chosen: close')).toBeVisible()

  // Now two layers lie on each other: a list above a full screen. Each Escape may take away only
  // the upper one, so the first leads to the field and the second to the button that opened the
  // full screen.
  await openWithKeys(page, 'Full screen')
  const field = button(page, 'Sort by, Departure')
  await openWithKeys(page, 'Sort by, Departure')
  await expect(page.getByRole('menuitem', { name: 'Departure' })).toBeFocused()
  await page.keyboard.press('ArrowDown')
  await expect(page.getByRole('menuitem', { name: 'Arrival' })).toBeFocused()
  await page.keyboard.press('Escape')
  await expect(field).toBeFocused()
  await page.keyboard.press('Escape')
  await expect(field).toBeHidden()
  await expect(button(page, 'Full screen')).toBeFocused()
})

test('themed components follow the appearance of the browser', async ({ page }) => {
  // The text has no background itself; its parent element is the card.
  const card = page.getByText('Colours', { exact: true }).locator('..')
  await expect(card).toHaveCSS('background-color', 'rgb(252, 252, 252)')
  // The page isn't loaded again, so the colours have to change while it is open.
  await page.emulateMedia({ colorScheme: 'dark' })
  await expect(card).toHaveCSS('background-color', 'rgb(18, 26, 20)')
})

test('no control lies within another', async ({ page }) => {
  // Joined with a space the selector means one control anywhere inside another, however deep, in
  // all 36 pairs of kinds. Browsers and screen readers treat such nesting unpredictably.
  const control = ':is(a, button, [role="button"], [role="radio"], [role="checkbox"], [role="switch"])'
  await expect(page.locator(`${control} ${control}`)).toHaveCount(0)
})

test('the Enter key sends a form and leaves the page open', async ({ page }) => {
  await page.getByLabel('Email', { exact: true }).fill('ada@example.org')
  // More than one field may bear this label; the last one is used.
  const password = page.getByLabel('Password', { exact: true }).last()
  await password.fill('secret')
  await password.press('Enter')
  // The text appears on the same page, so Enter has reached the form's handler and has not loaded
  // another document.
  await expect(page.getByText('Signed in as ada@example.org')).toBeVisible()
})
