/*
 * Checks the stored accounts as they are loaded. Readers built by `holding` are nested like the
 * record itself, and `readRemembered` runs the outermost one on the parsed JSON. A field that no
 * reader names still passes through unchecked, so new fields on which the server relies need a
 * reader here.
 */
import { anything, BadInput, dictionary, list, number, type Reader, record, text } from '../http/input'
import type { Account, Remembered } from './types'

/** Checks the fields on which the server relies; the others stay as they are. */
const holding = <T extends object>(readers: { [K in keyof T]?: Reader<unknown> }): Reader<T> => ({
  // The raw value is spread first, so that checked fields replace their raw ones while unnamed
  // ones, such as `passwordHash`, survive.
  read: (value, name) => ({
    ...(value as T),
    ...record(readers as Record<string, Reader<unknown>>).read(value, name),
  }),
})
/**
 * The element type of a list field: `Entry<'stations'>` is one station. Fields that hold no list
 * of objects give `never`.
 */
type Entry<K extends keyof Account> = Account[K] extends (infer T extends object)[] ? T : never

const account = holding<Account>({
  uuid: text,
  email: text,
  name: text,
  locale: text,
  memberSince: text,
  tokens: list(text),
  stations: list(holding<Entry<'stations'>>({ serial: text })),
  bookmarks: list(holding<Entry<'bookmarks'>>({ id: number, type: text, params: anything })),
  presets: list(holding<Entry<'presets'>>({ id: number, name: text, filters: list(anything) })),
  fleet: list(holding<Entry<'fleet'>>({ registration: text })),
  rules: list(
    holding<Entry<'rules'>>({
      id: text,
      eventTypes: list(text),
      filters: dictionary(text),
      parameters: dictionary(anything),
    }),
  ),
  inbox: list(dictionary(text)),
  missed: dictionary(number),
  devices: list(text),
})

const remembered = holding<Remembered>({
  accounts: list(account),
  messages: list(anything),
  lastId: number,
})

/** Reads the stored text; throws a sentence that says what does not fit. */
export function readRemembered(stored: string): Remembered {
  try {
    const record = remembered.read(JSON.parse(stored), 'accounts')
    // `list(account)` accepts an empty list, so that case needs its own check.
    if (record.accounts.length === 0) throw new BadInput('There are no accounts in it.')
    return record
  } catch (problem) {
    // A `BadInput` already says what does not fit; other errors, such as the SyntaxError of
    // `JSON.parse`, are turned into one.
    throw problem instanceof BadInput ? problem : new BadInput('It is no JSON.')
  }
}
