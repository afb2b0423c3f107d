/*
 * Drives the map component in a browser through a small page of its own, apart from the app. One
 * server serves that page, and before each test it is loaded afresh and left until ground, markers
 * and draws have settled. Tests then act by mouse, touch or the functions on `window`, and what
 * the map tells lands in the page's `events`. Reading that list through `takeEvents` also empties
 * it, so the `region` left by the opening must be taken before later events are compared.
 */
import { expect, type Page } from '@playwright/test'
import type { LatLng, ScreenPoint } from '@/platform/capabilities'
import type { MapHandle, MapProbe, MapViewProps } from '@/platform/map/types'
import { test } from './support/test'

declare global {
  interface Window {
    map: { current: MapHandle }
    probe: MapProbe
    events: string[]
    hasGround?: true
    glide(frames: number): Promise<void>
    setProps(props: Partial<MapViewProps>): void
    reactDraws(): number
  }
}

test.skip(({ isMobile }) => !isMobile, 'the map knows no tablets')

let served: Awaited<ReturnType<typeof import('../scripts/lib/servePage.mjs').servePage>>

test.beforeAll(async () => {
  const { servePage } = await import('../scripts/lib/servePage.mjs')
  served = await servePage('tests/support/mapPage.tsx')
})
test.afterAll(() => {
  served.server.close()
})

const baseDraws = (page: Page) => page.evaluate(() => window.probe.baseDraws())

/**
 * Passes once two readings 400 ms apart agree: counts of 12, 15 and 15 end it at the third. The
 * start of -1 matches no count, so the first reading alone cannot pass.
 */
async function untilStill(page: Page) {
  let before = -1
  await expect
    .poll(
      async () => {
        const [last, now] = [before, await baseDraws(page)]
        before = now
        return now === last
      },
      { intervals: [400] },
    )
    .toBe(true)
}

test.beforeEach(async ({ page }) => {
  await page.goto(served.address)
  // The page mounts its markers only after the map's first layout, so their number tells that this
  // second step is done too.
  await page.waitForFunction(() => window.hasGround && window.probe.markers().length > 100)
  await untilStill(page)
})

const takeEvents = (page: Page) => page.evaluate(() => window.events.splice(0))
/** Waits for an event, however slow the machine is, and a moment for others that should not follow. */
async function nextEvents(page: Page) {
  await page.waitForFunction(() => window.events.length > 0)
  await page.waitForTimeout(500)
  return takeEvents(page)
}
const pointOf = (page: Page, place: LatLng): Promise<ScreenPoint> =>
  page.evaluate(coordinate => window.probe.pointOf(coordinate), place)

test('a press finds the topmost marker at once, else the topmost polygon after a second tap could follow', async ({
  page,
}) => {
  expect(await takeEvents(page)).toEqual(['region'])

  // Three markers share this place: `low`, `high` above it, and on top one without a handler,
  // which must let the press through to `high`.
  const marker = await pointOf(page, { latitude: 45, longitude: 10 })
  await page.touchscreen.tap(marker.x, marker.y - 10)
  expect(await takeEvents(page)).toEqual(['high'])

  // Both polygons hold this point, and `restriction` wins with zIndex 3 over 2. Right after the
  // click the list is still empty, because a second tap could yet make it a zoom.
  const inside = await pointOf(page, { latitude: 45, longitude: 11.5 })
  await page.mouse.click(inside.x, inside.y)
  expect(await takeEvents(page)).toEqual([])
  expect(await nextEvents(page)).toEqual(['restriction'])

  const outside = await pointOf(page, { latitude: 43.5, longitude: 10 })
  await page.mouse.click(outside.x, outside.y)
  expect(await nextEvents(page)).toEqual(['ground'])

  // Two quick clicks at different places are two presses, not a double one, and keep their order.
  await page.mouse.click(outside.x, outside.y)
  await page.mouse.click(inside.x, inside.y)
  expect(await nextEvents(page)).toEqual(['ground', 'restriction'])

  await page.mouse.click(outside.x, outside.y, { button: 'right' })
  await page.mouse.click(outside.x, outside.y, { delay: 600 })
  expect(await takeEvents(page)).toEqual(['long press', 'long press'])

  const { zoom } = await page.evaluate(() => window.probe.camera())
  await page.mouse.dblclick(outside.x, outside.y)
  await expect.poll(() => page.evaluate(() => window.probe.camera().zoom)).toBeCloseTo(zoom + 1)
  await expect.poll(() => takeEvents(page)).toEqual(['region'])
})

test('a drag that begins while the page is busy is no long press', async ({ page }) => {
  await takeEvents(page)
  await page.mouse.move(200, 300)
  await page.mouse.down()
  // Not awaited here, so that the moves are sent while the loop blocks the page. A timer for the
  // long press would be overdue by the time they are handled, yet 80 pixels of travel must count
  // as a drag.
  const busy = page.evaluate(() => {
    const end = performance.now() + 2000 // the first move arrives meanwhile
    while (performance.now() < end);
  })
  await Promise.all([busy, page.mouse.move(240, 300), page.mouse.move(280, 300)])
  await page.mouse.up()
  expect(await nextEvents(page)).toEqual(['region'])
})

test('the region is told once, when the map has come to rest', async ({ page }) => {
  await takeEvents(page)
  const center = (latitude: number) => ({ center: { latitude, longitude: 10 } })

  await page.evaluate(
    ([first, second]) => {
      window.map.current.setCamera(first!)
      window.map.current.setCamera(second!)
    },
    [center(40), center(41)],
  )
  expect(await nextEvents(page)).toEqual(['region'])

  // The second animation takes over after 100 ms and is done near 200 ms. The 500 ms that
  // `nextEvents` adds reach past 400 ms, when the first would have ended, so a stray second event
  // would show.
  await page.evaluate(
    ([first, second]) => {
      window.map.current.animateCamera(first!, { duration: 400 })
      setTimeout(() => window.map.current.animateCamera(second!, { duration: 100 }), 100)
    },
    [center(44), center(45)],
  )
  expect(await nextEvents(page)).toEqual(['region'])
  expect(await page.evaluate(() => window.probe.camera().center.latitude)).toBeCloseTo(45)

  await page.setViewportSize({ width: 500, height: 500 })
  await page.waitForTimeout(200)
  expect(await takeEvents(page)).toEqual([])
  expect(await page.evaluate(() => window.probe.camera().center.latitude)).toBeCloseTo(45)
})

test('markers glide without a draw of the ground or of React', async ({ page }) => {
  const draws = async () => [await baseDraws(page), await page.evaluate(() => window.reactDraws())]
  const [marker] = await page.evaluate(() => window.probe.markers())
  // On a busy machine a late tile may still come in.
  await expect(async () => {
    // A new try glides from the first frame to the same end again, with fresh counts to compare,
    // so one late tile spoils only one try.
    const before = await draws()
    await page.evaluate(() => window.glide(30))
    expect(await draws()).toEqual(before)
  }).toPass()
  const [moved] = await page.evaluate(() => window.probe.markers())
  expect(moved!.point.x).toBeGreaterThan(marker!.point.x)
})

test('a padded target stands in the middle of what is left', async ({ page }) => {
  const point = await page.evaluate(async () => {
    const target = { latitude: 50, longitude: 14 }
    // Padding is given in device pixels, the answer comes in CSS pixels. In a window of 400 by 800
    // the target stands at (400 + 100) / 2 = 250 and (800 - 200) / 2 = 300.
    const edgePadding = { bottom: 200 * devicePixelRatio, left: 100 * devicePixelRatio }
    window.map.current.setCamera({ center: target, zoom: 7 }, { edgePadding })
    return window.map.current.pointForCoordinate(target)
  })
  const { width, height } = page.viewportSize()!
  expect(point.x).toBeCloseTo((width + 100) / 2, 0)
  expect(point.y).toBeCloseTo((height - 200) / 2, 0)
})

test('each type of map has a look of its own, and a picture can be taken of it', async ({ page }) => {
  const looks = new Set<string>()
  for (const mapType of ['standard', 'terrain', 'satellite', 'hybrid', 'none'] as const) {
    await page.evaluate(type => window.setProps({ mapType: type }), mapType)
    await untilStill(page)
    const picture = await page.evaluate(() => window.map.current.takeSnapshot())
    expect(picture).toMatch(/^data:image\/png/)
    looks.add(picture)
  }
  expect(looks.size).toBe(5)
})

test('a map pushed out of sight keeps its camera and tells nothing until it is back', async ({ page }) => {
  await takeEvents(page)
  const camera = await page.evaluate(() => window.probe.camera())
  await page.evaluate(() =>
    window.setProps({ style: { position: 'absolute', top: -1000, width: '100%', height: 1 } }),
  )
  // The map hears of its size with the frame that draws it.
  await page.waitForFunction(() => document.querySelector('[data-testid="map"]')!.clientHeight === 1)
  // The first callback runs before the next frame is drawn and the second in the frame after it,
  // so the new size has been drawn by then.
  await page.evaluate(() => new Promise(drawn => requestAnimationFrame(() => requestAnimationFrame(drawn))))
  expect(await page.evaluate(() => window.probe.camera())).toEqual(camera)
  await page.evaluate(() => window.map.current.setCamera({ zoom: 6 }))
  await page.waitForTimeout(200)
  expect(await takeEvents(page)).toEqual([])
  // Empty props bring back the page's own style, and only now is the move made out of sight told.
  await page.evaluate(() => window.setProps({}))
  await expect.poll(() => takeEvents(page)).toEqual(['region'])
})
