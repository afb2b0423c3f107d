// `node scripts/welcomePictures.mjs`: takes the pictures of the welcome page from the app itself, in both themes.
// Followed by names, such as `MainScreen`, it takes only those.
import { mkdirSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { buildWeb } from './lib/buildWeb.mjs'
import { moveClock } from './lib/moveClock.cjs'
import { openBrowser } from './lib/openBrowser.mjs'
import { needPort } from './lib/ready.mjs'
import { root } from './lib/run.mjs'
import { storedState } from './lib/storedState.cjs'
import { startTestServer } from './lib/testServer.mjs'

const port = 8196
const folder = 'build/web-pictures'
const moment = '2026-06-10T06:00:00Z'
const server = `http://127.0.0.1:${port}`
/**
 * In CSS pixels. With a scale factor of 2 the screenshot has 780 × 1560 pixels, which `drawFrame`
 * then shrinks to `WIDTH`.
 */
const phone = { width: 390, height: 780 }
const WIDTH = 560 // pixels of a finished picture

const europe = { latitude: 47, longitude: 4, latitudeDelta: 24, longitudeDelta: 13 }
const france = { latitude: 45.5, longitude: 1, latitudeDelta: 14, longitudeDelta: 10 }

/**
 * The inner function runs in the browser and sees nothing of this script. `evaluate` hands over a
 * single value, hence the array.
 */
const open = (page, name, params) =>
  page.evaluate(([name, params]) => window.__platform.openPage(name, params), [name, params])

/** What each picture shows: a part of the map, and what is opened over it. */
const scenes = {
  MainScreen: { region: europe },
  FlightStatus: { region: europe, show: page => open(page, 'NewFlightPage', { flightNumber: 'TP1354' }) },
  AirportFlightBoards: {
    region: europe,
    show: page => open(page, 'AirportFlightsPage', { icao: 'EGLL', code: 'LHR' }),
  },
  WeatherOverlays: {
    region: france,
    async show(page) {
      await page.getByRole('button', { name: 'Map Options' }).click()
      await page.getByRole('tab', { name: 'Weather' }).click()
      for (const name of ['Total Precipitation', 'Intense Precipitation'])
        await page.getByRole('switch', { name }).click()
      // The dialog would otherwise lie over the map in the picture.
      await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click()
    },
  },
  AugmentedReality: {
    region: france,
    async show(page) {
      // `heading` is handed over as an argument because the inner function runs in the browser,
      // where the outer variable does not exist.
      const turn = heading =>
        page.evaluate(heading => window.__platform.setARPose({ heading, pitch: 2 }), heading)
      await turn(0)
      await open(page, 'AR')
      await page.waitForTimeout(3000)
      // Until an aircraft stands in the middle: only the card of such a one tells the speed.
      for (let heading = 0; heading < 360; heading += 5) {
        // Tries up to 72 directions, 0, 5, 10 and so on to 355 degrees, with 0.7 s for each, so
        // about 50 s at most. If no card appears, the picture is taken at 355 degrees.
        await turn(heading)
        await page.waitForTimeout(700)
        if (await page.getByText('Ground speed').first().isVisible()) break
      }
    },
  },
}

/** Runs in the page before the app: its camera shows a clear sky. */
function prepare(setup) {
  // `prepare` is sent to the browser as text, so it can use only its argument and what the browser
  // offers. That is why the canvas sizes are written out here and not taken from `phone`.
  window.__platformSetup = setup

  navigator.mediaDevices.getUserMedia = async () => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 390, height: 780 })
    const context = canvas.getContext('2d')
    const sky = context.createLinearGradient(0, 0, 0, 780)
    sky.addColorStop(0, '#2f6fae')
    sky.addColorStop(0.7, '#9cc7e6')
    sky.addColorStop(1, '#e8f1f4')
    // Each call paints the sky over the last clouds. The blur is switched on only after the sky
    // and off at the end, so the next sky is drawn sharp.
    const draw = () => {
      context.fillStyle = sky
      context.fillRect(0, 0, 390, 780)
      context.filter = 'blur(18px)'
      context.fillStyle = '#ffffffb0'
      for (const [x, y, width] of [
        [60, 210, 110],
        [150, 235, 90],
        [330, 420, 120],
        [250, 450, 80],
        [90, 620, 150],
      ]) {
        context.beginPath()
        // An end angle of 7 lies beyond a full turn of about 6.28, so the ellipse closes.
        context.ellipse(x, y, width, 22, 0, 0, 7)
        context.fill()
      }
      context.filter = 'none'
    }
    draw()
    // A canvas stream gives new frames only when something is painted, so the same sky is drawn
    // again five times a second, the rate asked of `captureStream`.
    setInterval(draw, 200)
    return canvas.captureStream(5)
  }
}

/**
 * Each picture gets a browser context of its own, so storage and permissions do not carry over
 * from one scene or theme to the next.
 */
async function takePicture(browser, theme, { region, show }) {
  const context = await browser.newContext({
    viewport: phone,
    deviceScaleFactor: 2,
    isMobile: true,
    hasTouch: true,
    colorScheme: theme,
  })
  const page = await context.newPage()
  // The server runs at a set time. The difference between its clock and the real one goes to the
  // page below, so that both agree on the time.
  const { now } = await (await fetch(`${server}/__test/clock`)).json()
  const settings = { theme, colorScheme: theme }
  const setup = {
    storage: { root: storedState({ settings, mapRegion: { region } }) },
    permissions: { location: 'granted', camera: 'granted' },
    position: { coords: { latitude: 51, longitude: 2, altitude: 30 } },
  }
  // Both scripts are registered before `goto`, because they take effect only in pages loaded
  // afterwards.
  await page.addInitScript(moveClock, now - Date.now())
  await page.addInitScript(prepare, setup)
  await page.goto(`http://www.tovren.localhost:${port}/app/`)
  await page.waitForTimeout(6000)
  // `MainScreen` has no `show`: its picture is the map as it opens.
  await show?.(page)
  await page.waitForTimeout(3000)
  const picture = await page.screenshot()
  await context.close()
  return picture
}

/** Puts the picture into the frame of a phone, on a clear ground. */
async function frame(page, picture, theme) {
  // The bytes travel to the page and back as data URLs, since `evaluate` passes only values that
  // can be serialised. What follows the comma of the result is the base64 of the finished picture.
  const address = `data:image/png;base64,${picture.toString('base64')}`
  const result = await page.evaluate(drawFrame, { address, width: WIDTH, isDark: theme === 'dark' })
  return Buffer.from(result.split(',')[1], 'base64')
}

async function drawFrame({ address, width, isDark }) {
  const image = new Image()
  image.src = address
  await image.decode()
  // With a width of 560 the edge is 15.68 and the picture inside 528.64 wide. A screenshot twice
  // as high as wide then gives a height of 1057.28 + 31.36, rounded to 1089.
  const edge = width * 0.028
  const inner = width - 2 * edge
  const height = Math.round((inner * image.height) / image.width + 2 * edge)
  const canvas = Object.assign(document.createElement('canvas'), { width, height })
  const context = canvas.getContext('2d')
  // Only lays the path; what is done with it, filling or clipping, follows each call.
  const shape = (inset, radius) => {
    context.beginPath()
    context.roundRect(inset, inset, width - 2 * inset, height - 2 * inset, radius)
  }
  shape(0, width * 0.12)
  context.fillStyle = isDark ? '#3a453d' : '#121a14'
  context.fill()
  shape(edge, width * 0.095)
  // Cuts the square corners of the screenshot to the inner rounding, so they do not cover the
  // frame. The ground outside the outer rounding is never painted and stays transparent.
  context.clip()
  context.imageSmoothingQuality = 'high'
  context.drawImage(image, edge, edge, inner, height - 2 * edge)
  return canvas.toDataURL('image/webp', 0.72)
}

// A port in use is noticed here, before the long build.
await needPort(port, 'Try again when it is free.')
await buildWeb(folder, { EXPO_PUBLIC_TEST_HOOK: '1' })
const running = await startTestServer(port, folder, '--now', moment)
const browser = await openBrowser()
const wanted = process.argv.slice(2)
try {
  // One blank page does the framing for all pictures. It is separate from the contexts in which
  // the app runs, which close after each picture.
  const table = await browser.newPage()
  for (const theme of ['light', 'dark']) {
    const target = join(root, 'src/assets/onboarding', theme)
    mkdirSync(target, { recursive: true })
    for (const [name, scene] of Object.entries(scenes)) {
      // Without names on the command line every scene is taken.
      if (wanted.length > 0 && !wanted.includes(name)) continue
      const picture = await frame(table, await takePicture(browser, theme, scene), theme)
      writeFileSync(join(target, `${name}.webp`), picture)
      console.log(`${theme} ${name}: ${Math.round(picture.length / 1024)} KB`)
    }
  }
} finally {
  // The browser and the server would outlive a failed picture if they were not ended here.
  await browser.close()
  running.kill()
}
