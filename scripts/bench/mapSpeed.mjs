/*
 * Measures how many milliseconds the main thread works for a frame while a bare map or its markers
 * move. Each case opens the served page in a browser context of its own, with the counts of
 * markers and labels in the address. Once the map rests, the page's own `run` makes the movement,
 * and the thread's clock is read before and after it. The difference, divided by the frames that
 * `run` counted, is the result.
 */
import { servePage } from '../lib/servePage.mjs'
import { threadClock } from './thread.mjs'

const DURATION = 3000 // ms

const cases = [
  { title: '200 aircraft glide over a resting map', markers: 200, move: 'markers' },
  { title: '600 aircraft glide over a resting map', markers: 600, move: 'markers', goal: 0.06 },
  { title: '1,500 aircraft glide over a resting map', markers: 1500, move: 'markers' },
  { title: '5,000 aircraft glide over a resting map', markers: 5000, move: 'markers', goal: 0.1 },
  { title: '199 aircraft glide with their labels', markers: 199, labels: 199, move: 'markers' },
  { title: 'the map alone pans', markers: 0, move: 'map' },
  { title: 'the map pans under 1,500 aircraft', markers: 1500, move: 'map' },
  { title: 'the map pans under 5,000 aircraft', markers: 5000, move: 'map', goal: 0.16 },
  { title: 'the map pans under 199 labelled aircraft', markers: 199, labels: 199, move: 'map' },
]

/**
 * Returns once two readings half a second apart agree. No count equals the starting -1, so this
 * takes a second at least.
 */
async function waitForRest(page) {
  let draws = -1
  for (;;) {
    await page.waitForTimeout(500)
    const now = await page.evaluate('probe.baseDraws()')
    if (now === draws) return
    draws = now
  }
}

async function measure(browser, address, { markers, labels = 0, move }) {
  const context = await browser.newContext({ viewport: { width: 390, height: 600 } })
  const page = await context.newPage()
  await page.goto(`${address}?markers=${markers}&labels=${labels}`)
  await page.waitForFunction('globalThis.probe')
  await waitForRest(page)
  const clock = await threadClock(page)
  // This short run goes before the clock's first reading, so what only the first moves cost stays
  // out of the result.
  await page.evaluate(([what]) => globalThis.run(what, 500), [move])
  const start = await clock()
  const frames = await page.evaluate(([what, duration]) => globalThis.run(what, duration), [move, DURATION])
  // 18 ms of work over 180 frames gives 0.1 ms a frame, and a rate of 60 frames a second.
  const time = ((await clock()) - start) / frames
  await context.close()
  return { value: time, unit: 'ms', rate: (frames * 1000) / DURATION }
}

/** How long the main thread works for a frame of the map, in milliseconds. */
export async function* measureMap(browser) {
  const { server, address } = await servePage('scripts/bench/page.tsx')
  for (const one of cases) yield { ...one, ...(await measure(browser, address, one)) }
  server.close()
}
