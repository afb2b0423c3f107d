import { createHash, randomBytes } from 'node:crypto'
import { utcDay } from '../texts/utcTime'
import type { World } from '../world/types'
import type { AccountsFile } from './accountsFile'
import type { StoredAlert } from './alertTexts'
import { firstAccounts } from './firstAccounts'
import { newAccount } from './newAccount'
import type { Account, Remembered } from './types'

export type { Account } from './types'

const inboxSize = 200

const hash = (text: string) => createHash('sha256').update(text).digest('hex')

/** The users and all that they created. Whoever changes a record calls `save` afterwards. */
export class Accounts {
  private data: Remembered
  private stored: string

  /** Without a file everything is forgotten when the program ends. */
  constructor(
    private world: World,
    private readonly file?: AccountsFile,
  ) {
    this.data = this.atStart()
    this.stored = JSON.stringify(this.data)
  }

  private atStart() {
    return this.file?.atStart() ?? firstAccounts(this.world)
  }

  /** Everything as at the program start. */
  reset(world: World) {
    this.world = world
    this.data = this.atStart()
    this.save()
  }

  /** Throws when the file cannot be written; then nothing has changed. */
  save() {
    if (!this.file) return
    const text = JSON.stringify(this.data)
    try {
      this.file.write(text)
    } catch (problem) {
      this.data = JSON.parse(this.stored)
      throw problem
    }
    this.stored = text
  }

  /** All that is remembered, for tests to look at. */
  state(): Remembered {
    return this.data
  }

  all(): Account[] {
    return this.data.accounts
  }

  /** Account of a signed-in user. */
  byToken(token: string | undefined): Account | undefined {
    if (!token) return undefined
    const wanted = hash(token)
    return this.data.accounts.find(({ tokens }) => tokens.includes(wanted))
  }

  byEmail(email: string): Account | undefined {
    const wanted = email.trim().toLowerCase()
    return this.data.accounts.find(account => account.email.toLowerCase() === wanted)
  }

  /** Is this the token of a receiver owner? */
  isOwnerToken(token: string) {
    return this.data.accounts.some(({ ownerToken }) => ownerToken === token)
  }

  /** Ids of all kinds rise over all accounts. */
  nextId() {
    this.data.lastId += 1
    return this.data.lastId
  }

  add(user: Pick<Account, 'email' | 'name' | 'locale' | 'passwordHash'>): Account {
    const memberSince = utcDay(this.world.clock.now())
    const account = newAccount({ ...user, memberSince, uuid: `u-${this.nextId()}` })
    this.data.accounts.push(account)
    this.save()
    return account
  }

  remove(account: Account) {
    this.data.accounts = this.data.accounts.filter(other => other !== account)
    this.save()
  }

  /** A further token; those of other devices stay valid. */
  signIn(account: Account) {
    // A server that forgets its users gives the same tokens after each start, as tests need it.
    const secret = this.file ? randomBytes(32).toString('hex') : `${this.world.seed} ${this.nextId()}`
    const token = `ut_${hash(secret).slice(0, 32)}`
    account.tokens.push(hash(token))
    this.save()
    return token
  }

  signOut(account: Account, token: string) {
    account.tokens = account.tokens.filter(other => other !== hash(token))
    this.save()
  }

  /** Puts an alert into the inbox; one that no device can show counts as missed. */
  receive(account: Account, alert: StoredAlert) {
    account.inbox = [...account.inbox, alert].slice(-inboxSize)
    const day = utcDay(this.world.clock.now())
    if (account.devices.length === 0) account.missed[day] = (account.missed[day] ?? 0) + 1
  }

  addMessage(message: Omit<Remembered['messages'][number], 'at'>) {
    this.data.messages.push({ at: this.world.clock.now(), ...message })
    this.save()
  }
}
