/*
 * Times how soon the app has aircraft and a finished start screen, and counts the bytes that a
 * first visit loads. Each round opens a browser context of its own, so its first load is cold, and
 * the reload in the same context is warm. The rounds run once for each device, and the median of
 * each kind of visit is yielded with its goal.
 */
import { median, openApp, waitForAircraft, waitForPicture } from './openApp.mjs'

/** Goals are multiples of the fixed piece of work. */
const devices = [
  {
    name: 'on this computer',
    goals: { aircraft: { cold: 48, warm: 22 }, picture: { cold: 88, warm: 70 } },
  },
  {
    name: 'on a slow phone',
    slowdown: 4,
    network: { latency: 60, downloadThroughput: 9e6 / 8, uploadThroughput: 9e6 / 8 }, // ms, bytes a second
    goals: { aircraft: { cold: 160, warm: 72 }, picture: { cold: 260, warm: 150 } },
  },
]

const ROUNDS = 3

/**
 * Has to run before the page is opened, or the load starts at full speed. A slowdown of 4 leaves a
 * quarter of the processor's speed, and 1 changes nothing; without `network` the connection stays
 * as it is.
 */
async function slowDown(page, { slowdown = 1, network }) {
  const session = await page.context().newCDPSession(page)
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown })
  if (network) await session.send('Network.emulateNetworkConditions', { offline: false, ...network })
}

/**
 * Both times count from the start of the navigation, so the second does not include the first
 * twice. As the waits follow each other, the picture's time is never below that of the aircraft.
 */
async function timeVisit(page) {
  const aircraft = await waitForAircraft(page)
  return { aircraft, picture: await waitForPicture(page) }
}

async function timeVisits(browser, address, device) {
  const { context, page } = await openApp(browser)
  await slowDown(page, device)
  // Goes on as soon as the navigation is committed, so the wait for aircraft begins while the page
  // still loads.
  await page.goto(address, { waitUntil: 'commit' })
  const cold = await timeVisit(page)
  await page.waitForTimeout(3000)
  await page.reload({ waitUntil: 'commit' })
  const warm = await timeVisit(page)
  await context.close()
  return { cold, warm }
}

const titles = { aircraft: 'first aircraft', picture: 'map in view' }

/** How soon a first and a second visit have aircraft, and show them. */
export async function* measureStart(browser, address) {
  for (const device of devices) {
    const visits = []
    while (visits.length < ROUNDS) visits.push(await timeVisits(browser, address, device))
    for (const [what, goals] of Object.entries(device.goals))
      for (const [kind, goal] of Object.entries(goals)) {
        // Of 4100, 3900 and 5200 ms the median is 4100, which gives 4.1 s.
        const value = median(visits.map(visit => visit[kind][what])) / 1000
        yield { title: `${titles[what]} ${device.name}, ${kind}`, value, unit: 's', goal }
      }
  }
}

/** What a first visit fetches of the app itself: its code, letters and map, not the flights. */
export async function* measureDownload(browser, address) {
  const { context, page } = await openApp(browser)
  const session = await context.newCDPSession(page)
  await session.send('Network.enable')
  // The event for a finished load carries no address, so the ids of the app's own requests are
  // kept from their start. The lengths added up are those sent over the network, after
  // compression.
  const ownRequests = new Set()
  let bytes = 0
  session.on('Network.requestWillBeSent', ({ requestId, request }) => {
    if (request.url.startsWith(address)) ownRequests.add(requestId)
  })
  session.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    if (ownRequests.has(requestId)) bytes += encodedDataLength
  })
  await page.goto(address)
  await waitForAircraft(page)
  await page.waitForTimeout(1000)
  await context.close()
  yield { title: 'first download', value: bytes / 1e6, unit: 'MB', goal: 1.35 }
}
