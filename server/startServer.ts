import { once } from 'node:events'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { Accounts } from './accounts/accounts'
import { AccountsFile } from './accounts/accountsFile'
import { AlertWatch } from './accounts/alertWatch'
import { appRoutes } from './http/appFiles'
import { answerRequests } from './http/server'
import { warmUp } from './live/warmUp'
import { Devices } from './platform/devices'
import { routes } from './routes'
import type { Services } from './services'
import { serverSettings } from './settings'
import { TestControl } from './testControl'
import { Clock } from './world/clock'
import { createWorld } from './world/createWorld'

interface ServerOptions {
  /** 0 takes any free port. */
  port: number
  /** Folder of the built web app. */
  app?: string
  /** File of what users create; without it everything is forgotten at the end. */
  accountsFile?: string
  seed?: number
  now?: number
  rate?: number
  /** Lets everybody who reaches the server watch and disturb it. */
  test?: boolean
}

/** Only reachable from this machine. */
const host = '127.0.0.1'

export async function startServer({ port, app, accountsFile, seed, now, rate, test }: ServerOptions) {
  // Whatever can fail comes before the port is taken.
  const file = accountsFile ? new AccountsFile(accountsFile) : undefined
  const world = createWorld({ seed, clock: new Clock({ now, rate }) })

  // Longer than the app's pauses: a question must not meet a connection that is just being closed.
  const server = createServer({ keepAliveTimeout: 65_000 }).listen(port, host)
  await once(server, 'listening')
  const settings = serverSettings((server.address() as AddressInfo).port)
  const services: Services = {
    world,
    settings,
    mapLimits: {},
    accounts: new Accounts(world, settings, file),
    platform: new Devices(),
  }
  const allRoutes = [...(app ? appRoutes(app) : []), ...routes]
  server.on('request', answerRequests(allRoutes, services, test ? new TestControl(services) : undefined))
  warmUp(services)
  const stopWatching = new AlertWatch(services).start()

  return {
    settings,
    services,
    async stop() {
      stopWatching()
      server.close()
      server.closeAllConnections()
      await once(server, 'close')
    },
  }
}
