import { once } from 'node:events'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { Accounts } from './accounts/accounts'
import { appRoutes } from './http/appFiles'
import { answerRequests } from './http/server'
import { warmUp } from './live/warmUp'
import { Devices } from './platform/devices'
import { routes, watchers } from './routes'
import type { Services } from './services'
import { serverSettings } from './settings'
import { TestControl } from './testControl'
import { Clock } from './world/clock'
import { createWorld } from './world/createWorld'

export interface ServerOptions {
  /** 0 takes any free port. */
  port: number
  /** Folder of the built web app. */
  app?: string
  /** File of what users create; without it everything is forgotten at the end. */
  accountsFile?: string
  seed?: number
  now?: number
  rate?: number
}

/** Only reachable from this machine. */
const host = '127.0.0.1'

export async function startServer({ port, app, accountsFile, seed, now, rate }: ServerOptions) {
  // Longer than the app's pauses: a question must not meet a connection that is just being closed.
  const server = createServer({ keepAliveTimeout: 65_000 }).listen(port, host)
  await once(server, 'listening')
  const settings = serverSettings((server.address() as AddressInfo).port)

  const world = createWorld({ seed, clock: new Clock({ now, rate }) })
  const services: Services = {
    world,
    settings,
    mapLimits: {},
    accounts: new Accounts(world, settings, accountsFile),
    platform: new Devices(),
  }
  const allRoutes = [...(app ? appRoutes(app) : []), ...routes]
  server.on('request', answerRequests(allRoutes, services, new TestControl(services)))
  warmUp(services)
  const stopWatching = watchers.map(watch => watch(services))

  return {
    settings,
    services,
    async stop() {
      for (const stop of stopWatching) stop()
      server.close()
      server.closeAllConnections()
      await once(server, 'close')
    },
  }
}
