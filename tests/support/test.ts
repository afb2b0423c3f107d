import { test as base } from '@playwright/test'

/** Pages live in the time of the local servers: what flies there is the same in each run. */
export const test = base.extend({
  page: async ({ page, request, baseURL }, use) => {
    const clock = new URL('/__test/clock', baseURL)
    clock.hostname = '127.0.0.1' // no name is looked up outside of the browser
    const { now } = await (await request.get(clock.href)).json()
    await page.addInitScript(ahead => {
      const MachineDate = Date
      const now = () => MachineDate.now() + ahead
      window.Date = new Proxy(MachineDate, {
        construct: (_, given) => Reflect.construct(MachineDate, given.length ? given : [now()]),
        get: (_, name) => (name === 'now' ? now : Reflect.get(MachineDate, name)),
      })
    }, now - Date.now())
    await use(page)
  },
})
