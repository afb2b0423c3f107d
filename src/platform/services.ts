import { addresses, connected } from './base/connections'
import type { Services } from './capabilities'
import { crashReporter } from './crashReporter'
import { installTestHook } from './testHook'
import { onUncaught } from './uncaught'

let configured = false

export const services: Services = {
  configure(given) {
    Object.assign(addresses, given)
    if (configured) return
    configured = true
    onUncaught(crashReporter.recordError)
    installTestHook()
  },
  connect(name, service) {
    connected[name] = service
  },
}
