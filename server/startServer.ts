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
import { settingsFor } from './settings'
import { TestControl } from './testControl'
import { Clock } from './world/clock'
import { createWorld } from './world/createWorld'

interface ServerOptions {
  /** 0 takes any free port. */
  port: number
  /** Lets other machines of the network in. */
  open?: boolean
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

export async function startServer(options: ServerOptions) {
  const { accountsFile, app, now, rate, seed, test } = options
  // Whatever can fail comes before the port is taken.
  const file = accountsFile ? await AccountsFile.open(accountsFile) : undefined
  const world = createWorld({ seed, clock: new Clock({ now, rate }) })
  const services: Services = {
    world,
    mapLimits: {},
    accounts: new Accounts(world, file),
    platform: new Devices(),
  }

  // Longer than the app's pauses: a question must not meet a connection that is just being closed.
  const server = createServer({ keepAliveTimeout: 65_000 })
  server.listen(options.port, options.open ? undefined : '127.0.0.1')
  await once(server, 'listening')
  const allRoutes = [...(app ? appRoutes(app) : []), ...routes]
  server.on('request', answerRequests(allRoutes, services, test ? new TestControl(services) : undefined))
  warmUp(services)
  const stopWatching = new AlertWatch(services).start()

  const { port } = server.address() as AddressInfo
  return {
    port,
    settings: settingsFor(`www.tovren.localhost:${port}`),
    services,
    async stop() {
      stopWatching()
      server.close()
      server.closeAllConnections()
      await once(server, 'close')
      file?.release()
    },
  }
}
