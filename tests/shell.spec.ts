/*
 * Checks how pages, the side menu, links and notices open and close over the map. Where the app
 * stands is read from its own analytics records through `lastScreen`, and polled, since a page
 * takes a moment to arrive. Phones and tablets run the same steps but differ in whether a page
 * covers the map.
 */
import { expect, type Page } from '@playwright/test'
import { aircraft, openApp, openMap, showControls } from './support/openMap'
import { test } from './support/test'

/**
 * Takes the newest `screen_view` among the analytics records. Before the first one it gives
 * undefined, which equals no name, so a poll simply goes on.
 */
const lastScreen = (page: Page) =>
  page.evaluate(() => {
    const views = window.__platform?.records('analytics').filter(({ name }) => name === 'screen_view')
    return (views?.at(-1)?.data as { screen_name: string } | undefined)?.screen_name
  })

test('every entry of the side menu leads to its page and back', async ({ page, isMobile }) => {
  await openMap(page)
  // Wide windows start without the map's controls.
  await showControls(page, isMobile)

  // Label in the menu on the left, name in the analytics on the right. Spread after `others`,
  // these two come last on a phone, which makes six rounds there and two on a tablet.
  const placed = { Settings: 'Settings', 'Sign In': 'LoginPage' }
  const others = { 'Airband Radio': 'VHF', Contact: 'ContactPage', About: 'About', Blog: 'Blog' }
  // One page of each kind tells how a tablet places them. The menu stays open below the sign-in, which goes last.
  const entries = isMobile ? { ...others, ...placed } : placed
  for (const [entry, name] of Object.entries(entries)) {
    await page.getByTestId('menu-button').click()
    await page.getByRole('button', { name: entry, exact: true }).click()
    await expect.poll(() => lastScreen(page)).toBe(name)

    // A page stands beside the map on a tablet and covers it on a phone; signing in always covers it.
    const mapStart = isMobile || name === 'LoginPage' ? 0 : 400
    await expect.poll(async () => (await page.getByTestId('map').boundingBox())?.x).toBe(mapStart)

    await page.getByRole('button', { name: 'Back' }).click()
    await expect.poll(() => lastScreen(page)).toBe('Map')
  }
})

test('back closes the side menu alone, and what opened above it first', async ({ page, isMobile }) => {
  await openMap(page)
  await showControls(page, isMobile)
  const menu = page.getByRole('button', { name: 'About' })

  await page.getByTestId('menu-button').click()
  await expect(menu).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(menu).toBeHidden()
  // Focus must return to the button that opened the menu, so that the keyboard goes on from there.
  await expect(page.getByTestId('menu-button')).toBeFocused()

  // Signing in opens above the menu.
  await page.getByTestId('menu-button').click()
  await page.getByRole('button', { name: 'Sign In' }).click()
  await expect(page.getByText('Welcome back')).toBeVisible()
  await page.keyboard.press('Escape')
  await expect.poll(() => lastScreen(page)).toBe('Map')
})

test('links and tapped notices open what they name, at the start and later', async ({ page, isMobile }) => {
  // The link is handed over before the app's own scripts run, so this is a start by link;
  // `openLink` below reaches the app while it runs.
  await openApp(page, {}, { link: 'plovra://flight?query=TP123', permissions: { notifications: 'granted' } })
  await expect.poll(() => lastScreen(page)).toBe('NewFlightPage')

  await page.evaluate(() => window.__platform!.openLink('plovra://replay?fid=123'))
  await expect.poll(() => lastScreen(page)).toBe('Replay')

  // Delivery alone only puts a notice in the tray; the tap on it, by its id, opens the page. The
  // message names both an aircraft and a flight, and the aircraft's page is the one expected.
  await page.evaluate(message => window.__platform!.deliverPush(message), {
    data: { msgId: 'a1', event_target: 'REGISTRATION', acr: 'CS-TJF', fid: '5' },
    notification: { title: 'Landed', body: 'CS-TJF has landed' },
  })
  const tray = await page.evaluate(() => window.__platform!.tray())
  expect(tray.map(({ title }) => title)).toEqual(['Landed'])
  await page.evaluate(id => window.__platform!.tapNotification(id), tray[0]!.id)
  await expect.poll(() => lastScreen(page)).toBe('AircraftPage')
  // On a tablet beside the map, which the replay below had hidden.
  if (!isMobile) await expect(page.getByTestId('map')).toBeInViewport()
})

test('the app that starts with the feed has the map beside it on a tablet, and below it on a phone', async ({
  page,
  isMobile,
}) => {
  await openApp(page, { settings: { initFlightFeed: true } })
  await expect.poll(() => lastScreen(page)).toBe('FlightFeed')
  // Beside the feed the map must already be at work. On a phone its aircraft are asked for only
  // after the feed is closed.
  if (!isMobile) await expect.poll(async () => (await aircraft(page)).length).toBeGreaterThan(0)
  await page.keyboard.press('Escape')
  await expect.poll(() => lastScreen(page)).toBe('Map')
  await expect.poll(async () => (await aircraft(page)).length).toBeGreaterThan(0)
})
