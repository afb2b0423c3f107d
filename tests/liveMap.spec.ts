/*
 * Tests the map with moving aircraft: drawing, gliding, selecting, following, losing the server,
 * and crossing the 180th meridian. Positions come from the map through probe and aircraft, and
 * presses go through the real mouse at those points. As the aircraft move all the time, helpers
 * choose one that is easy to hit and read its place just before the press, and most checks are
 * polled instead of made once.
 */
import { expect, type Page } from '@playwright/test'
import { aircraft, openMap, probe } from './support/openMap'
import { test } from './support/test'

const ireland = { latitude: 52, longitude: -12, latitudeDelta: 10, longitudeDelta: 10 }

/** Aircraft that a finger can tell from the others, clear of the buttons and of the card. */
async function pressable(page: Page) {
  const { width, height } = page.viewportSize()!
  const all = await aircraft(page)
  // In a window of 390 by 844 that leaves x from 60 to 310 and y from 150 to 544. A neighbour at
  // another x must be more than 40 pixels away, or the press could hit it instead.
  return all.filter(
    ({ point }) =>
      point.x > 60 &&
      point.x < width - 80 &&
      point.y > 150 &&
      point.y < height - 300 &&
      all.every(({ point: { x, y } }) => point.x === x || Math.hypot(x - point.x, y - point.y) > 40),
  )
}

/** One that glides: some have just landed. */
async function flying(page: Page) {
  // The poll only hands on whether there is one, so the aircraft itself is kept out here.
  let found: Awaited<ReturnType<typeof aircraft>>[0] | undefined
  await expect
    .poll(async () => {
      found = await glider(page)
      return !!found
    })
    .toBe(true)
  return found!
}

async function glider(page: Page) {
  const before = await aircraft(page)
  // Half a second between two looks is enough for a gliding aircraft to change its longitude,
  // while a parked one keeps it.
  await page.waitForTimeout(500)
  const isSame = (one: (typeof before)[0]) =>
    before.some(
      ({ identifier, coordinate }) =>
        identifier === one.identifier && coordinate.longitude === one.coordinate.longitude,
    )
  // Asked for after the pause, so that the point is the present one. An aircraft that has only
  // just come into view also passes, as it has no earlier place to compare.
  return (await pressable(page)).find(one => !isSame(one))
}

/** Of a small part of the page: red, green and blue. */
async function colorAt(page: Page, x: number, y: number) {
  // Takes a square of 20 by 20 pixels around the point, so that a single line or letter there
  // weighs little.
  const picture = await page.screenshot({ clip: { x: x - 10, y: y - 10, width: 20, height: 20 } })
  return page.evaluate(
    async source => {
      const image = new Image()
      image.src = source
      await image.decode()
      const canvas = new OffscreenCanvas(1, 1).getContext('2d')!
      // Drawing the picture into one pixel boils the square down to a single colour.
      canvas.drawImage(image, 0, 0, 1, 1)
      return [...canvas.getImageData(0, 0, 1, 1).data]
    },
    `data:image/png;base64,${picture.toString('base64')}`,
  )
}

test('the start screen gives way to a map with land and sea', async ({ page }) => {
  await openMap(page, { region: ireland })
  await expect(page.locator('#splash')).toHaveCount(0)
  // Two places known to be water and land, turned into points of the screen.
  const [sea, land] = await probe(page, map => [
    map.pointOf({ latitude: 54, longitude: -14 }),
    map.pointOf({ latitude: 52.3, longitude: -8.9 }),
  ])
  const [seaRed, , seaBlue] = await colorAt(page, sea!.x, sea!.y)
  const [landRed, , landBlue] = await colorAt(page, land!.x, land!.y)
  // Compares tints rather than fixed colours. If the sea has red 170 and blue 225 and the land red
  // 230 and blue 215, that is 55 against -15, well over the 20 asked for.
  expect(seaBlue! - seaRed!).toBeGreaterThan(landBlue! - landRed! + 20)
})

test('aircraft glide on the map', async ({ page }) => {
  // With fewer than 200 in view they move in every frame.
  await openMap(page, { region: ireland })
  const before = new Map(
    (await aircraft(page)).map(marker => [marker.identifier, marker.coordinate.longitude]),
  )
  await page.waitForTimeout(1000)
  const moved = (await aircraft(page)).filter(
    ({ identifier, coordinate }) => before.get(identifier) !== coordinate.longitude,
  )
  // Some may stand on the ground, so a quarter is enough: of 80 aircraft more than 20 must have
  // moved. Those new in view count as moved.
  expect(moved.length).toBeGreaterThan(before.size / 4)
})

test('a pressed aircraft shows its card, its trail and its route until the card is pulled down', async ({
  page,
}) => {
  await openMap(page, { region: ireland })
  // One that moves is needed, since the part on following waits for its coordinate to change.
  const { point } = await flying(page)
  await page.mouse.click(point.x, point.y)

  const card = page.getByTestId('flight-card')
  await expect(card).toContainText(/Altitude/i)
  // Counts the lines drawn on the map, which are there only while a flight is selected.
  const lines = () => probe(page, map => map.shapes().filter(shape => shape.kind === 'line').length)
  await expect.poll(lines).toBeGreaterThan(0)

  // The followed aircraft stands still on the screen while the map moves under it.
  await card.getByLabel('Follow Flight').click()
  // The selected aircraft is recognised by its zIndex of 9, which lifts it above the others.
  const selected = async () => (await aircraft(page)).find(({ zIndex }) => zIndex === 9)!
  const drift = async () => {
    const { point: before } = await selected()
    await page.waitForTimeout(300)
    const { point: after } = await selected()
    return Math.hypot(after.x - before.x, after.y - before.y)
  }
  await expect.poll(drift).toBeLessThan(1) // the map has brought it to its place
  const start = await selected()
  // Without a change of coordinate the comparison below would prove nothing: an aircraft at rest
  // stays in place on the screen anyway.
  await expect.poll(async () => (await selected()).coordinate).not.toEqual(start.coordinate)
  const end = await selected()
  // Leaves room for less than 3 pixels, as the map and the marker are read while both are moving.
  expect(Math.hypot(end.point.x - start.point.x, end.point.y - start.point.y)).toBeLessThan(3)

  const low = page.viewportSize()!.height - 205
  await page.mouse.move(200, low)
  await page.mouse.down()
  // Pulls the closed card down by 180 of the 205 pixels between the grip and the lower edge.
  await page.mouse.move(200, low + 180, { steps: 5 })
  await page.mouse.up()
  await expect(card).toBeHidden()
  await expect.poll(lines).toBe(0)
})

test('back returns to the aircraft before, then closes its card', async ({ page }) => {
  await openMap(page, { region: ireland })
  const card = page.getByTestId('flight-card')
  const selected = async () => (await aircraft(page)).find(({ zIndex }) => zIndex === 9)?.identifier
  const select = async () => {
    const before = await selected()
    // Leaves out the one already selected, so that the second call makes a real change and back
    // has somewhere to go.
    const { point, identifier } = (await pressable(page)).find(one => one.identifier !== before)!
    await page.mouse.click(point.x, point.y)
    await expect.poll(selected).toBe(identifier)
    await page.waitForTimeout(500) // the map moves to it
    return identifier
  }
  const first = await select()
  await select()
  // Escape stands for back here: it first undoes the second choice, and with nothing before the
  // first it closes the card.
  await page.keyboard.press('Escape')
  await expect.poll(selected).toBe(first)
  await page.keyboard.press('Escape')
  await expect(card).toBeHidden()
})

test('cut off from the server the map says so, and goes on by itself afterwards', async ({
  page,
  isMobile,
}) => {
  test.skip(!isMobile, 'the same on tablets')
  await openMap(page, { region: ireland })
  // Added after the map has opened, so that there are aircraft to lose.
  await page.route('**/Flights/GetFlights', route => route.abort())
  // Each move of the map asks at once.
  await page.mouse.move(200, 300)
  // The message is expected after three failures, each brought about by a small turn of the wheel.
  for (let failure = 1; failure <= 3; failure++) {
    await page.mouse.wheel(0, -40)
    await page.waitForEvent('requestfailed')
  }
  await expect(page.getByRole('alert')).toContainText('Error fetching data')
  // Old positions must not stay on the map as if they were live.
  expect(await aircraft(page)).toEqual([])
  await page.unroute('**/Flights/GetFlights')
  // The map isn't moved any more, so the app has to ask again on its own; that may take a while,
  // hence the longer limit.
  await expect.poll(async () => (await aircraft(page)).length, { timeout: 15_000 }).toBeGreaterThan(0)
  await expect(page.getByRole('alert')).toBeHidden()
})

test('the map shows aircraft on both sides of the 180th meridian', async ({ page, isMobile }) => {
  test.skip(!isMobile, 'the same on tablets')
  // Centred on 179 and 60 wide, the view runs from 149 to 209, which is the same as -151.
  await openMap(page, { region: { latitude: 50, longitude: 179, latitudeDelta: 40, longitudeDelta: 60 } })
  await expect
    .poll(async () => {
      // True west of the meridian, false east of it, whether a place there is written as 185 or as
      // -175. Two different values in the set mean that both sides have aircraft.
      const sides = (await aircraft(page)).map(
        ({ coordinate }) => coordinate.longitude > 0 && coordinate.longitude < 180,
      )
      return new Set(sides).size
    })
    .toBe(2)
})
