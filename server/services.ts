import type { Account, Accounts } from './accounts/accounts'
import type { PlatformServices } from './platform/platformServices'
import type { ServerSettings } from './settings'
import type { World } from './world/types'

/** What the common rules ask of the accounts; `Accounts` fulfils it. */
export interface AccountLookup {
  /** Signed-in user of a token. */
  byToken(token: string): Account | undefined
  /** Is this the token of a receiver owner? */
  isOwnerToken(token: string): boolean
  /**
   * Puts an alert into the inbox of the account with this address or push token.
   * Returns the push tokens of the account.
   */
  receive(to: { email?: string; deviceId?: string }, alert: Record<string, string>): string[]
  /** Back to the accounts of the program start. */
  reset(world: World): void
  /** All that is remembered, for tests to look at. */
  state(): unknown
}

/** What every handler can use. */
export interface Services {
  world: World
  accounts: Accounts & AccountLookup
  platform: PlatformServices
  settings: ServerSettings
  /** Set by tests: most, or exactly so many, aircraft in an answer to the map. */
  mapLimits: { most?: number; exactly?: number }
}
