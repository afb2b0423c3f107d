import type { Account, Remembered } from './types'

export type { Account } from './types'

export interface AccountsOptions {
  seed: number
  /** Without a file everything is forgotten when the program ends. */
  file?: string
}

/** The users and all that they created. Whoever changes a record calls `save` afterwards. */
export class Accounts {
  data!: Remembered

  constructor(readonly options: AccountsOptions) {
    throw new Error('Not built yet')
  }

  /** Account of a signed-in user. */
  byToken(token: string | undefined): Account | undefined {
    return this.data.accounts.find(account => token !== undefined && account.tokens.includes(token))
  }

  byEmail(email: string): Account | undefined {
    const wanted = email.trim().toLowerCase()
    return this.data.accounts.find(account => account.email.toLowerCase() === wanted)
  }

  /** Everything as at the first start. */
  reset(_seed = this.options.seed) {}

  save() {}
}
