import { createHash } from 'node:crypto'
import type { ServerSettings } from '../settings'
import type { World } from '../world/types'
import { firstAccounts } from './firstAccounts'
import { readRecord, writeRecord } from './recordFile'
import type { Account, ReceivedAlert, Remembered } from './types'

export type { Account } from './types'

const inboxSize = 200

/** The users and all that they created. Whoever changes a record calls `save` afterwards. */
export class Accounts {
  private data: Remembered

  /** Without a file everything is forgotten when the program ends. */
  constructor(
    private world: World,
    private readonly settings: ServerSettings,
    private readonly file?: string,
  ) {
    this.data = (file ? readRecord<Remembered>(file) : undefined) ?? firstAccounts(world, settings)
  }

  /** Everything as at the first start. */
  reset(world: World) {
    this.world = world
    this.data = firstAccounts(world, this.settings)
    this.save()
  }

  save() {
    if (this.file) writeRecord(this.file, this.data)
  }

  state(): Remembered {
    return this.data
  }

  all(): Account[] {
    return this.data.accounts
  }

  /** Account of a signed-in user. */
  byToken(token: string | undefined): Account | undefined {
    return token ? this.data.accounts.find(({ tokens }) => tokens.includes(token)) : undefined
  }

  byEmail(email: string): Account | undefined {
    const wanted = email.trim().toLowerCase()
    return this.data.accounts.find(account => account.email.toLowerCase() === wanted)
  }

  isOwnerToken(token: string) {
    return this.data.accounts.some(({ ownerToken }) => ownerToken === token)
  }

  /** Ids of all kinds rise over all accounts. */
  nextId() {
    this.data.lastId += 1
    return this.data.lastId
  }

  add(user: Pick<Account, 'email' | 'name' | 'locale' | 'passwordHash'>): Account {
    const account: Account = {
      ...user,
      uuid: `u-${this.nextId()}`,
      designator: 'iata',
      memberSince: new Date(this.world.clock.now()).toISOString().slice(0, 10),
      tokens: [],
      stations: [],
      bookmarks: [],
      presets: [],
      fleet: [],
      rules: [],
      inbox: [],
      devices: [],
      missed: {},
    }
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
    const name = `${this.world.seed} token ${this.nextId()}`
    const token = `ut_${createHash('sha256').update(name).digest('hex').slice(0, 32)}`
    account.tokens.push(token)
    this.save()
    return token
  }

  signOut(token: string) {
    const account = this.byToken(token)
    if (!account) return
    account.tokens = account.tokens.filter(other => other !== token)
    this.save()
  }

  /** Puts an alert into the inbox and returns the devices that have to be told. */
  receive(to: { email?: string; deviceId?: string }, alert: Record<string, string>): string[] {
    const account = this.data.accounts.find(
      ({ devices, email }) => email === to.email || (to.deviceId && devices.includes(to.deviceId)),
    )
    if (!account) return []
    account.inbox = [...account.inbox, alert as unknown as ReceivedAlert].slice(-inboxSize)
    if (account.devices.length === 0) {
      const day = new Date(this.world.clock.now()).toISOString().slice(0, 10)
      account.missed[day] = (account.missed[day] ?? 0) + 1
    }
    this.save()
    return account.devices
  }

  addMessage(message: Omit<Remembered['messages'][number], 'at'>) {
    this.data.messages.push({ at: this.world.clock.now(), ...message })
    this.save()
  }
}
