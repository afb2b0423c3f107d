import { expect, type Page } from '@playwright/test'
import type { PlatformSetup } from '@/platform/capabilities'
import type { MapProbe, Region } from '@/platform/map/types'
import { storedState } from '../../scripts/lib/storedState.cjs'

interface Stored {
  region?: Region
  mapOptions?: object
  settings?: object
  user?: object
}

/** Opens the app with some of its state as if from an earlier visit. */
export async function openApp(page: Page, stored: Stored = {}, setup: PlatformSetup = {}) {
  const { region, ...parts } = stored
  const storage = { root: storedState({ ...parts, mapRegion: region && { region } }) }
  await page.addInitScript(
    given => {
      window.__platformSetup = given
    },
    { storage, ...setup },
  )
  await page.goto('', { waitUntil: 'commit' })
}

/** Opens the app on the bare map and waits for its aircraft. */
export async function openMap(page: Page, stored?: Stored, setup?: PlatformSetup) {
  await openApp(page, stored, setup)
  await expect.poll(() => aircraft(page).then(list => list.length), { timeout: 20_000 }).toBeGreaterThan(0)
}

/** Wide windows start with the bare map: brings its controls. */
export async function showControls(page: Page, isMobile: boolean) {
  if (!isMobile) await page.getByLabel('Press here to exit fullscreen').click()
}

/** Asks the map's probe inside the page. */
export const probe = <Answer>(page: Page, question: (map: MapProbe) => Answer) =>
  page.evaluate(
    // The page has no other way to take a function in.
    `(${question.toString()})(window.__platform.map('map'))`,
  ) as Promise<Answer>

export const aircraft = async (page: Page) => {
  const hasMap = await page.evaluate(() => {
    try {
      return !!window.__platform?.map('map')
    } catch {
      return false
    }
  })
  if (!hasMap) return []
  const markers = await probe(page, map => map.markers())
  return markers.filter(marker => marker.identifier?.startsWith('flight-'))
}
