/*
 * Opens the cards of two special flights and moves the sheet they lie on. The flightOf fixture
 * supplies a flight of the wanted kind, and the map opens around its position so that its marker
 * is in view. The diverted flight is pressed and dragged with the mouse, while the vehicle is
 * selected through the platform's map.
 */
import { expect } from '@playwright/test'
import { aircraft, openMap } from './support/openMap'
import { test } from './support/test'

test('a diverted flight tells everything when its card is pulled up, and leads to its aircraft and back', async ({
  page,
  flightOf,
}) => {
  const { fid, fnia, acr, la, lo } = await flightOf('diverted')
  await openMap(page, { region: { latitude: la, longitude: lo, latitudeDelta: 1, longitudeDelta: 1 } })
  // Markers carry the flight's id in their identifier, which leads to the point on the screen to
  // press.
  const { point } = (await aircraft(page)).find(({ identifier }) => identifier === `flight-${fid}`)!
  await page.mouse.click(point.x, point.y)

  const card = page.getByTestId('flight-card')
  await expect(card).toContainText(fnia)
  const registration = card.getByRole('button', { name: 'Registration' })
  await expect(registration).toBeAttached() // the sheet stands
  const details = card.getByText('Aircraft Information')
  async function drag(from: number, to: number) {
    await page.mouse.move(150, from)
    await page.mouse.down()
    await page.mouse.move(150, to, { steps: 10 })
    await page.mouse.up()
  }
  // Grabs the closed card 205 pixels above the lower edge: in a window 800 high the drag goes from
  // 595 up to 195.
  const low = page.viewportSize()!.height - 205
  // A busy page may take a quick drag for a press.
  await expect(async () => {
    // Drag and check are repeated together, since waiting longer wouldn't help after a drag that
    // was taken for a press.
    await drag(low, low - 400)
    await expect(details).toBeInViewport({ timeout: 4000 })
  }).toPass()
  await expect(card).toContainText(/Diverting to MAN/)
  await registration.click()
  await expect(page.getByRole('heading', { name: `Registration ${acr}` })).toBeVisible()
  await page.getByRole('button', { name: 'Back' }).click()
  // In view, not just attached: the card has to be as far up after the way back as it was before.
  await expect(registration).toBeInViewport()

  // Its header pulls it down, however far the rest is scrolled.
  const source = card.getByText('Source Information')
  // Scrolls the content far down first, so that the drag below can't work merely because the
  // content is at its top.
  await source.scrollIntoViewIfNeeded()
  const header = (await card.getByText(fnia).last().boundingBox())!
  // Moves 400 pixels down from just inside the header, as far as the card was pulled up.
  await drag(header.y + 10, header.y + 410)
  await expect(source).not.toBeInViewport()
})

test('the card of a ground vehicle is lower, and stays open, also without motion', async ({
  page,
  flightOf,
}) => {
  // Set before the map opens, so that the app finds the preference at its start.
  await page.emulateMedia({ reducedMotion: 'reduce' })
  const { fid, cs, la, lo } = await flightOf('vehicle')
  await openMap(page, { region: { latitude: la, longitude: lo, latitudeDelta: 0.01, longitudeDelta: 0.01 } })
  await page.evaluate(fid => window.__platform!.map('map').press(`flight-${fid}`), fid)
  const card = page.getByTestId('flight-card')
  // The two texts are neighbouring elements, and their joined content has no space between them.
  await expect(card).toContainText(`${cs}Ground vehicle`)
  await expect(card.getByText('Live Flight Information')).toBeAttached() // the sheet stands
})
