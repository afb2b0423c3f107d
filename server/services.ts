import type { Accounts } from './accounts/accounts'
import type { Devices } from './platform/devices'
import type { World } from './world/types'

/** What every handler can use. */
export interface Services {
  world: World
  accounts: Accounts
  platform: Devices
  /** Set by tests: most, or exactly so many, aircraft in an answer to the map. */
  mapLimits: { most?: number; exactly?: number }
}
