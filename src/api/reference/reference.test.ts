/*
 * Runs the reference lists against a storage kept in a `Map` and a mocked HTTP client, so a test
 * decides what the device holds and what the server answers. The airport and airline modules keep
 * their lists in module state, so they are required anew after `jest.resetModules()`, while
 * countries and the search index are imported once. The clock stands still, which makes the age of
 * a stored list exact to the second.
 */
import { serverSettings } from '@/api/settings'
import type { AirportTuple } from '@/contract/airports'
import { loadCountryNames } from '@/i18n/countries/countryName'
import { countriesStationsList, getCountriesTrie, getCountryName, translateCountryByName } from './countries'
import { SearchIndex } from './searchIndex'

/**
 * In seconds, as `airports.ts` counts the age of its list.
 */
const WEEK = 604_800
const now = Math.floor(Date.UTC(2027, 0, 1) / 1000)

/**
 * The prefix `mock` is needed: jest lifts `jest.mock` above the declarations and lets its
 * factories use only outside variables named so.
 */
const mockStorage = new Map<string, string>()
const mockGet = jest.fn()
jest.mock('@/platform/storage', () => ({
  storage: {
    // A missing key reads as null, and `Number(null)` is 0, which the airport list takes as having
    // no stored time.
    getItem: async (key: string) => mockStorage.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockStorage.set(key, value),
    multiGet: async (keys: string[]) => keys.map(key => [key, mockStorage.get(key) ?? null]),
    multiSet: async (entries: [string, string][]) => {
      for (const [key, value] of entries) mockStorage.set(key, value)
    },
    multiRemove: async (keys: string[]) => {
      for (const key of keys) mockStorage.delete(key)
    },
  },
}))
// The arrow function looks up `mockGet` only when a request is made, so a client can be created
// before that constant has its value.
jest.mock('@/platform/http', () => ({
  http: { create: () => ({ get: (...call: unknown[]) => mockGet(...call) }) },
}))

beforeEach(() => {
  // Forgets the loaded modules, and with them the lists and promises that an earlier test left in
  // memory.
  jest.resetModules()
  // Fake timers take milliseconds, while `now` is in seconds like the stored times.
  jest.useFakeTimers({ now: now * 1000 })
  mockStorage.clear()
  // Resetting also drops answers that were queued but not used, which clearing the calls alone
  // would leave for the next test.
  mockGet.mockReset()
})
afterEach(() => jest.useRealTimers())

// Each test starts the app anew.
const airports = () => require('./airports') as typeof import('./airports')
const airlines = () => require('./airlines') as typeof import('./airlines')

const lisbon: AirportTuple = ['LPPT', 'LIS', 'Humberto Delgado Airport', 38.78, -9.13, 'l', 'pt', 'Lisbon']
/**
 * The server sends a pair: the version, then the rows.
 */
const answer = (rows: AirportTuple[]) => ({ data: ['2025-01', rows] })
/**
 * Writes the layout that `airports.ts` reads. An undefined chunk still counts in the length but
 * gets no key, which is how a missing part is made.
 */
const stored = (time: number, ...chunks: (string | undefined)[]) => {
  mockStorage.set('airports-ts', String(time))
  mockStorage.set('airports-chunks-length', String(chunks.length))
  for (const [index, chunk] of chunks.entries()) if (chunk) mockStorage.set(`airports-chunk-${index}`, chunk)
}
const chunk = JSON.stringify([lisbon])

test('the airport list is stored in parts and read again without a request', async () => {
  // With 10,000 rows to a part, 20,001 rows need three parts, and the last, `airports-chunk-2`,
  // holds a single row.
  mockGet.mockResolvedValue(answer(Array(20_001).fill(lisbon)))
  expect(await airports().getAirports()).toHaveLength(20_001)
  expect(mockStorage.get('airports-chunks-length')).toBe('3')
  expect(JSON.parse(mockStorage.get('airports-chunk-2')!)).toHaveLength(1)

  // Acts as a second start of the app: the memory is gone but the storage stays, so the rows have
  // to come from the stored parts.
  jest.resetModules()
  expect(await airports().getAirports()).toHaveLength(20_001)
  expect(mockGet).toHaveBeenCalledTimes(1)
})

// A list expires when its time plus a week is no later than now. One second short of a week gives
// now + 1, so it is kept; a full week gives exactly now, so it is downloaded. A missing part and
// broken JSON both throw while reading, and that counts as having no stored list.
test.each<[string, number, (string | undefined)[], boolean]>([
  ['almost a week old', now - WEEK + 1, [chunk], false],
  ['a week old', now - WEEK, [chunk], true],
  ['empty', now, [], true],
  ['without one of its parts', now, [chunk, undefined], true],
  ['unreadable', now, ['[['], true],
])('a stored airport list that is %s', async (_, time, chunks, isDownloaded) => {
  stored(time, ...chunks)
  mockGet.mockResolvedValue(answer([lisbon]))
  expect(await airports().getAirports()).toEqual([lisbon])
  expect(mockGet).toHaveBeenCalledTimes(isDownloaded ? 1 : 0)
})

test('a failed download is tried again at the next use', async () => {
  // Both functions rest on the same `initAirports`. If it kept its rejected promise,
  // `getAirportList` would fail too, even with the server back.
  const { getAirports, getAirportList } = airports()
  mockGet.mockRejectedValueOnce(new Error('offline'))
  expect(await getAirports()).toBeUndefined()
  mockGet.mockResolvedValue(answer([lisbon]))
  expect(await getAirportList()).toMatchObject([{ icao: 'LPPT', country: 'Portugal', type: 'large_airport' }])
})

test('airports are found by code, in the list or by the data host', async () => {
  stored(now, chunk)
  const { getAirport, getAirportInfo } = airports()
  // Three letters are looked up as an iata code and other lengths as an icao code, after a change
  // to upper case.
  expect(await getAirportInfo('lis')).toMatchObject({ icao: 'LPPT', apttype: 'l', fullName: 'Lisbon' })
  mockGet.mockResolvedValueOnce({ data: { icao: 'LPCB' } })
  // Nothing in the list matches, so the data host is asked. Without the encoding, the `&` would
  // end the parameter after `a`.
  expect(await getAirportInfo('a&b')).toEqual({ icao: 'LPCB' })
  expect(mockGet).toHaveBeenLastCalledWith(
    `${serverSettings.data}/airport-info?airport=a%26b`,
    expect.anything(),
  )
  // An empty record means that the host does not know the code either, so `getAirport` gives null
  // and not an empty object.
  mockGet.mockResolvedValueOnce({ data: {} })
  expect(await getAirport('XXXX')).toBeNull()
})

const tap = { alic: 'TAP', alia: 'TP', alna: 'TAP Air Portugal' }

// The version goes along only when the list beside it can be parsed. In the second row the server
// answers version 7 with an empty body, so the stored list is kept; in the third the list is
// broken, so no version is sent and a full list comes back.
test.each<[string, Record<string, string>, string | undefined, unknown]>([
  ['none', {}, undefined, ['8', [tap]]],
  ['a current one', { airlines: JSON.stringify([tap]), 'airlines-version': '7' }, '7', ''],
  ['a version without its list', { airlines: '{', 'airlines-version': '7' }, undefined, ['8', [tap]]],
])('the airline list is asked for with %s stored', async (_, entries, v, data) => {
  for (const [key, value] of Object.entries(entries)) mockStorage.set(key, value)
  mockGet.mockResolvedValue({ data })
  expect(await airlines().initAirlines()).toEqual([tap])
  expect(mockGet.mock.calls[0][1].params).toEqual({ v })
  expect(mockStorage.get('airlines')).toBe(JSON.stringify([tap]))
})

test('a page in place of a list is never stored', async () => {
  // Taken apart as a pair, this text gives its first two characters. The second is no array, so
  // both modules throw before they store anything; `getAirports` turns that into undefined, while
  // `getAirlines` lets it through.
  mockGet.mockResolvedValue({ data: '<html>Please sign in to our network</html>' })
  expect(await airports().getAirports()).toBeUndefined()
  await expect(airlines().getAirlines()).rejects.toThrow()
  expect(mockStorage).toEqual(new Map())
})

test('lists serve a run without the storage', async () => {
  // Required after the reset in `beforeEach`, so this is the same storage object that the list
  // modules get when they load below.
  const { storage } = require('@/platform/storage')
  jest.spyOn(storage, 'multiSet').mockRejectedValue(new Error('full'))
  // The answers are used in order, so the airlines must be read before the airports.
  mockGet.mockResolvedValueOnce({ data: ['8', [tap]] }).mockResolvedValueOnce(answer([lisbon]))
  expect(await airlines().getAirlines()).toEqual([tap])
  expect(await airports().getAirports()).toEqual([lisbon])
})

test('every country of the receiver stations has a code', () => {
  // The table is keyed by name, so a name written twice in the station list would lower the first
  // count.
  const codes = Object.values(countriesStationsList)
  expect([codes.length, codes.filter(code => code.length === 2).length]).toEqual([141, 141])
})

test('searches match the beginnings of words, codes first', () => {
  const entries = [
    { code: 'AAA', name: 'São Paulo Guarulhos' },
    { code: 'SAO', name: 'Elsewhere' },
    { code: 'BBB', name: 'Paulo Afonso' },
  ]
  // For "sao", the code SAO is a whole field and ranks first, and "São Paulo Guarulhos" begins
  // with it and ranks second. "pau" starts the name of BBB but only a later word of AAA. With two
  // words, each must begin some word of the entry, which leaves AAA alone; "aulo" stands inside a
  // word and finds nothing.
  const index = new SearchIndex(entries, ['code', 'name'])
  const codes = (text: string) => index.search(text).map(({ code }) => code)
  expect([codes('sao'), codes(' sao'), codes('pau'), codes('PAU sã'), codes('aulo'), codes(' ')]).toEqual([
    ['SAO', 'AAA'],
    ['SAO', 'AAA'],
    ['BBB', 'AAA'],
    ['AAA'],
    [],
    [],
  ])
})

test('countries by code, name and language', async () => {
  // Codes are matched in lower case only. "constructor" shows that the lookup sees the table's own
  // keys and not what objects inherit.
  expect([getCountryName('kp'), getCountryName('US'), getCountryName('constructor')]).toEqual([
    "Korea, Democratic People's Republic",
    undefined,
    undefined,
  ])
  await Promise.all([loadCountryNames('fr'), loadCountryNames('es')])
  // A longer text is taken as an English name in any of its listed spellings, and two letters as a
  // code. What cannot be resolved, such as Atlantis, comes back unchanged.
  expect(translateCountryByName('Ivory Coast', 'fr')).toBe('Côte d’Ivoire')
  expect(translateCountryByName('de', 'es')).toBe('Alemania')
  expect(translateCountryByName('Atlantis', 'es')).toBe('Atlantis')
  expect(translateCountryByName('Germany', '')).toBe('Germany')
  expect((await getCountriesTrie()).search('cote')).toEqual([
    { country_code: 'ci', country_name: "Côte d'Ivoire" },
  ])
})
