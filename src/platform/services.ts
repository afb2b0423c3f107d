import { addresses, connected } from './base/connections'
import type { Services } from './capabilities'
import { crashReporter } from './crashReporter'
import { onUncaught } from './uncaught'

let configured = false

export const services: Services = {
  configure(given) {
    Object.assign(addresses, given)
    if (configured) return
    configured = true
    onUncaught(crashReporter.recordError)
    // The condition stands here in full, and the import in it, so that ordinary builds leave the hook out.
    if (__DEV__ || process.env.EXPO_PUBLIC_TEST_HOOK === '1')
      (require('./testHook') as typeof import('./testHook')).installTestHook()
  },
  connect(name, service) {
    connected[name] = service
  },
}
