import { buildWeb } from '../lib/buildWeb.mjs'
import { startTestServer } from '../lib/testServer.mjs'
import { median, openApp, waitForAircraft } from './openApp.mjs'
import { measureDownload, measureStart } from './startSpeed.mjs'
import { threadClock } from './thread.mjs'
import { measureTyping } from './typing.mjs'

const port = 8195
const folder = 'build/web-bench' // of its own, so that no test loses its pages
const address = `http://www.tovren.localhost:${port}/app/`

const limitWorld = exactFlights =>
  fetch(`http://127.0.0.1:${port}/__test/world`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ exactFlights }),
  })

const london = { latitude: 51.4, longitude: -0.4, latitudeDelta: 0.9, longitudeDelta: 0.5 }

const tablet = { width: 1180, height: 820 } // a phone shows no labels for so many aircraft

/** What the main thread works for each frame while `doing` runs. */
async function frameWork(page, doing) {
  const clock = await threadClock(page)
  await page.evaluate(() => {
    window.frames_ = 0
    const count = () => {
      window.frames_++
      window.counting_ = requestAnimationFrame(count)
    }
    count()
  })
  const start = await clock()
  await doing()
  const work = (await clock()) - start
  return work / (await page.evaluate('cancelAnimationFrame(counting_), frames_'))
}

/** What the main thread works for an answer of the live service, while nothing else moves. */
async function answerWork(page) {
  const clock = await threadClock(page)
  const works = []
  await page.waitForTimeout(30_000) // the browser still clears away what the start has left
  while (works.length < 9) {
    await page.waitForRequest('**/GetFlights')
    const start = await clock()
    await page.waitForTimeout(700)
    works.push((await clock()) - start)
  }
  return median(works)
}

// Straight through the browser's protocol: the test runner's own mouse runs code in the page for every move.
async function drag(page, { x, y }, wayOf) {
  const session = await page.context().newCDPSession(page)
  const mouse = (type, right = 0, down = 0, buttons = 1) =>
    session.send('Input.dispatchMouseEvent', {
      type,
      x: x + right,
      y: y + down,
      buttons,
      button: 'left',
      clickCount: 1,
    })
  await mouse('mousePressed')
  for (let step = 0; step < 180; step++) {
    await mouse('mouseMoved', ...wayOf(step))
    await page.waitForTimeout(10)
  }
  await mouse('mouseReleased', 0, 0, 0)
}

const dragMap = page =>
  drag(page, { x: 195, y: 400 }, step => [120 * Math.sin(step / 20), 80 * Math.cos(step / 15)])

async function slideFilter(page, thumb) {
  const { x, y, width, height } = await thumb.boundingBox()
  await drag(page, { x: x + width / 2, y: y + height / 2 }, step => [60 - 60 * Math.cos(step / 20)])
}

// To the running app's own store, as its root component holds it.
const dispatch = (page, ...actions) =>
  page.evaluate(actions => {
    const element = document.getElementById('root')
    let fiber = element[Object.keys(element).find(key => key.startsWith('__reactContainer'))]
    while (fiber && !fiber.memoizedProps?.store) fiber = fiber.child
    for (const action of actions) fiber.memoizedProps.store.dispatch(action)
  }, actions)

function startPlayback(page) {
  const playback = { enabled: true, playing: true, t: Date.now() - 3_600_000, rate: 1 }
  return dispatch(
    page,
    { type: 'MAPCARDS/UPDATE_PLAYBACK', playback, userTs: null, now: Date.now() },
    { type: 'MAPMARKER/FETCHING_DATA', bounds: true, playback: null, forceStop: false },
  )
}

async function* measureFrames(browser) {
  const measure = async (title, goal, flights, work, stored) => {
    await limitWorld(flights)
    const { context, page } = await openApp(browser, stored)
    await page.goto(address)
    await waitForAircraft(page)
    await page.waitForTimeout(4000)
    const value = await work(page)
    await context.close()
    return { title, value, unit: 'ms', goal }
  }
  const glide = async page => {
    const labels = await page.evaluate(
      "window.__platform.map('map').markers().filter(marker => !marker.picture).length",
    )
    if (labels < 199) throw new Error(`Only ${labels} labels show: there is nothing to measure.`)
    return frameWork(page, () => page.waitForTimeout(5000))
  }
  // The browser translates busy code while it runs, and other programs only ever add to a time: the best drag counts.
  const pan = async page => {
    const works = []
    while (works.length < 5) works.push(await frameWork(page, () => dragMap(page)))
    return Math.min(...works)
  }
  const panOverLayers = async page => {
    await dispatch(page, {
      type: 'MAPOPTIONS/SET_WEATHER',
      key: 'cloud',
      option: { selected: true, opacity: 0.5 },
    })
    await page.waitForTimeout(4000)
    return pan(page)
  }
  const filter = async page => {
    await page.getByRole('button', { name: 'Filters' }).click()
    const thumb = page.getByRole('slider', { name: /altitude, from/i })
    await thumb.hover() // waits until the sheet stands
    return frameWork(page, () => slideFilter(page, thumb))
  }
  const playBack = page =>
    frameWork(page, async () => {
      await startPlayback(page)
      await page.waitForTimeout(12_000)
    })
  const labels = { showLabels: true, overlapLabels: true }
  const layers = { showATCboundaries: true, showRunwayExtensions: true }
  const still = { showEmergencyAnimation: false, showMostTrackedAnimation: false }
  yield measure('199 aircraft glide with their labels, a frame', 0.12, 199, glide, {
    mapOptions: labels,
    viewport: tablet,
  })
  yield measure('panning under 1,500 aircraft, a frame', 0.16, 1500, pan)
  yield measure('the same with boundaries and clouds', 0.16, 1500, panOverLayers, { mapOptions: layers })
  yield measure('the same close up, over runways', 0.16, 1500, panOverLayers, {
    mapOptions: layers,
    region: london,
  })
  yield measure('playback of 1,500 aircraft, a frame', 0.2, 1500, playBack)
  yield measure("a filter's slider under 1,500 aircraft, a frame", 0.64, 1500, filter)
  yield measure('an answer of 1,500 aircraft', 1.2, 1500, answerWork, { mapOptions: still })
}

async function* measureLists(browser) {
  const { context, page } = await openApp(browser)
  await page.goto(address)
  const value = await measureTyping(page)
  await context.close()
  yield { title: 'a letter typed over 6,000 airlines', value, unit: 'ms', goal: 0.64 }
}

/** The running app: how soon it shows aircraft, and what they cost the main thread. */
export async function* measureApp(browser) {
  await buildWeb(folder, { EXPO_PUBLIC_TEST_HOOK: '1' })
  const server = await startTestServer(port, folder)
  try {
    yield* measureDownload(browser, address)
    yield* measureStart(browser, address)
    yield* measureFrames(browser)
    yield* measureLists(browser)
  } finally {
    server.kill()
  }
}
