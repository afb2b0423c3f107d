import { storedState } from '../lib/storedState.cjs'

const europe = { latitude: 48, longitude: 8, latitudeDelta: 40, longitudeDelta: 22 }
const phone = { width: 390, height: 844 }

/** Opens a page for a visitor who has been here before. */
export async function openApp(browser, { mapOptions, region = europe, viewport = phone } = {}) {
  const context = await browser.newContext({ viewport })
  const page = await context.newPage()
  await page.addInitScript(
    root => {
      window.__platformSetup = { storage: { root } }
      window.aircraft = () => {
        try {
          const markers = window.__platform.map('map').markers()
          return markers.filter(({ identifier }) => identifier?.startsWith('flight')).length
        } catch {
          return 0
        }
      }
    },
    storedState({ mapOptions, mapRegion: { region } }),
  )
  return { context, page }
}

/** Answers with the milliseconds since the page was asked for. */
const timeUntil = (page, condition) =>
  page.waitForFunction(condition).then(() => page.evaluate('performance.now()'))

export const waitForAircraft = page => timeUntil(page, 'window.aircraft() > 0')
/** The end of the start screen. */
export const waitForPicture = page => timeUntil(page, '!document.querySelector("#splash:not(.done)")')

export const median = numbers => numbers.sort((a, b) => a - b)[Math.floor(numbers.length / 2)]
