/*
 * Walks a new user through the first run, the sign-up and the sign-in, then saves an aircraft as a
 * bookmark. The bookmark has to come back after a reload and in a second browser context, which
 * shares only the account with the first.
 */
import { expect, type Page } from '@playwright/test'
import { openPage } from './support/openPage'
import { test } from './support/test'

test.skip(({ isMobile }) => !isMobile, 'accounts know no tablets')

/**
 * Several open pages may hold a button of the same name; the last in the document is taken.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click()
const fill = (page: Page, name: string, text: string) =>
  page.getByRole('textbox', { name, exact: true }).fill(text)

async function finishFirstRun(page: Page) {
  await page.goto('')
  await press(page, 'Get started')
  await press(page, 'Continue')
  await expect(page.getByTestId('menu-button')).toBeVisible()
}

async function signIn(page: Page, email: string) {
  await openPage(page, 'LoginPage')
  await fill(page, 'Email', email)
  await fill(page, 'Password', 'flyhigh1')
  await press(page, 'Sign in')
  // The password field goes away only once the sign-in is through, so later steps don't run ahead
  // of it.
  await expect(page.getByRole('textbox', { name: 'Password' })).toHaveCount(0)
}

test('a new user is welcomed, signs up, and finds a bookmark again after a restart and elsewhere', async ({
  page,
  browser,
  baseURL,
}) => {
  // The time makes the address new in each run, so signing up again meets no existing account.
  const email = `new.${Date.now()}@tovren.test`
  await finishFirstRun(page)

  await openPage(page, 'RegisterPage')
  await fill(page, 'Name', 'Noor')
  await fill(page, 'Email', email)
  await fill(page, 'Password', 'flyhigh1')
  await fill(page, 'Confirm Password', 'flyhigh1')
  await press(page, 'Sign up')
  await press(page, 'GOT IT')

  await signIn(page, email)
  await openPage(page, 'AircraftPage', { registration: 'CS-TNX' })
  await expect(page.getByText('Airbus A320-214')).toBeVisible()
  // The wait begins before the press, or a quick answer could be missed. Reloading before that
  // answer could cut the saving off.
  const isSaved = page.waitForResponse('**/account/bookmarks?*')
  await press(page, 'Bookmarks')
  await isSaved
  await page.reload()
  const bookmark = (device: Page) => device.getByRole('button', { name: /^CS-TNX/ })
  await openPage(page, 'Bookmarks')
  await expect(bookmark(page)).toBeVisible()

  // A page made by the browser itself gets a context of its own, with empty storage, so the first
  // run comes again.
  const other = await browser.newPage({ baseURL })
  await finishFirstRun(other)
  await signIn(other, email)
  await openPage(other, 'Bookmarks')
  await expect(bookmark(other)).toBeVisible()
})
