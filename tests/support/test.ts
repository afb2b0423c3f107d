import { test as base } from '@playwright/test'
import { moveClock } from '../../scripts/lib/moveClock.cjs'

interface Support {
  /** Asks the local servers by one of their switches for tests. */
  askServer(path: string): Promise<any>
  /** A flight that is in the air just now, by its kind: `diverted`, `vehicle`. */
  flightOf(kind: string): Promise<any>
}

export const test = base.extend<Support>({
  askServer: ({ request, baseURL }, use) =>
    use(async path => {
      const address = new URL(`/__test/${path}`, baseURL)
      address.hostname = '127.0.0.1' // no name is looked up outside of the browser
      return (await request.get(address.href)).json()
    }),
  flightOf: ({ askServer }, use) => use(async kind => (await askServer(`flights?case=${kind}`))[0]),
  /** Pages live in the time of the local servers: what flies there is the same in each run. */
  page: async ({ page, askServer }, use) => {
    const { now } = await askServer('clock')
    await page.addInitScript(moveClock, now - Date.now())
    await use(page)
  },
})
