import type { Account } from './types'

/** An account in which nothing is stored yet, apart from `user`. */
export const newAccount = (
  user: Pick<Account, 'email' | 'memberSince' | 'name' | 'uuid'> & Partial<Account>,
): Account => ({
  designator: 'iata',
  locale: 'en',
  tokens: [],
  stations: [],
  bookmarks: [],
  presets: [],
  fleet: [],
  rules: [],
  inbox: [],
  devices: [],
  missed: {},
  ...user,
})
