import { expect, test } from '@playwright/test'
import { aircraft, openMap, probe } from './support/openMap'

const ireland = { latitude: 52, longitude: -12, latitudeDelta: 10, longitudeDelta: 10 }

test('a first start leads to the map, where aircraft glide', async ({ page }) => {
  await page.goto('')
  await expect.poll(async () => (await aircraft(page)).length, { timeout: 20_000 }).toBeGreaterThan(10)
  // With fewer than 200 in view they move in every frame.
  await openMap(page, { region: ireland })
  const before = new Map(
    (await aircraft(page)).map(marker => [marker.identifier, marker.coordinate.longitude]),
  )
  await page.waitForTimeout(1000)
  const moved = (await aircraft(page)).filter(
    ({ identifier, coordinate }) => before.get(identifier) !== coordinate.longitude,
  )
  expect(moved.length).toBeGreaterThan(before.size / 4)
})

test('a pressed aircraft shows its card, its trail and its route until the card is closed', async ({
  page,
}) => {
  await openMap(page, { region: ireland })
  const { width, height } = page.viewportSize()!
  const inTheOpen = (await aircraft(page)).find(
    ({ point, picture }) =>
      picture && point.x > 60 && point.x < width - 80 && point.y > 150 && point.y < height - 300,
  )!
  await page.mouse.click(inTheOpen.point.x, inTheOpen.point.y)

  const card = page.getByTestId('flight-card')
  await expect(card).toContainText(/Altitude/i)
  const lines = () => probe(page, map => map.shapes().filter(shape => shape.kind === 'line').length)
  await expect.poll(lines).toBeGreaterThan(0)

  // The followed aircraft stands still on the screen while the map moves under it.
  await card.getByLabel('Follow Flight').click()
  const selected = async () => (await aircraft(page)).find(({ zIndex }) => zIndex === 9)!
  await page.waitForTimeout(500)
  const start = await selected()
  await page.waitForTimeout(1000)
  const end = await selected()
  expect(end.coordinate).not.toEqual(start.coordinate)
  expect(Math.hypot(end.point.x - start.point.x, end.point.y - start.point.y)).toBeLessThan(3)

  await card.getByLabel('Close').click()
  await expect(card).toBeHidden()
  await expect.poll(lines).toBe(0)
})

test('cut off from the server the map says so, and goes on by itself afterwards', async ({ page }) => {
  await openMap(page, { region: ireland })
  await page.route('**/Flights/GetFlights', route => route.abort())
  await expect(page.getByRole('alert')).toContainText('Error fetching data', { timeout: 30_000 })
  expect(await aircraft(page)).toEqual([])
  await page.unroute('**/Flights/GetFlights')
  await expect.poll(async () => (await aircraft(page)).length, { timeout: 15_000 }).toBeGreaterThan(0)
  await expect(page.getByRole('alert')).toBeHidden()
})

test('the map shows aircraft on both sides of the 180th meridian', async ({ page }) => {
  await openMap(page, { region: { latitude: 50, longitude: 179, latitudeDelta: 40, longitudeDelta: 60 } })
  await expect
    .poll(async () => {
      const sides = (await aircraft(page)).map(
        ({ coordinate }) => coordinate.longitude > 0 && coordinate.longitude < 180,
      )
      return new Set(sides).size
    })
    .toBe(2)
})
