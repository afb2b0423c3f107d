import { httpClient } from '@/api/http/httpClient'
import { url } from '@/api/http/url'
import type { AirportInfoAnswer, AirportSearchRow, AirportTuple } from '@/contract/airports'
import type { VersionedList } from '@/contract/values'
import { storage } from '@/platform/storage'
import { getCountryName } from './countries'
import { onFirstUse } from './onFirstUse'
import { SearchIndex } from './searchIndex'

/** An airport in lists and searches. */
export interface AirportListItem
  extends Pick<AirportSearchRow, 'icao' | 'name' | 'lat' | 'lon' | 'country_code' | 'fullName'>,
    Partial<Pick<AirportSearchRow, 'country' | 'type'>> {
  iata: string
  city: string | null
}

/** One airport by its code, from the list or from the data host. */
export interface AirportInfo extends Omit<AirportInfoAnswer, 'apttype' | 'fullName'> {
  apttype: AirportInfoAnswer['apttype'] | AirportTuple[5]
  fullName: string | null
}

const WEEK = 604_800 // seconds
// The storage of phones takes about 2 MB in one value.
const CHUNK_SIZE = 10_000
const chunkKeys = (count: number) => Array.from({ length: count }, (_, index) => `airports-chunk-${index}`)
const unixTime = () => Math.floor(Date.now() / 1000)

/** The stored list; nothing when it is a week old or any part of it is missing. */
async function readStored(): Promise<AirportTuple[] | undefined> {
  const [time, count] = await Promise.all(
    ['airports-ts', 'airports-chunks-length'].map(async key => Number(await storage.getItem(key))),
  )
  if (!time) await storage.multiRemove(['airports', 'airports-version']) // left by older versions
  if (!time || !count || time + WEEK <= unixTime()) return undefined
  const chunks = await storage.multiGet(chunkKeys(count))
  const rows = chunks.flatMap(([, text]) => {
    if (!text) throw new Error('A part of the airport list is missing')
    return JSON.parse(text) as AirportTuple[]
  })
  return rows.length ? rows : undefined
}

async function store(version: unknown, rows: AirportTuple[]) {
  const keys = chunkKeys(Math.ceil(rows.length / CHUNK_SIZE))
  const chunks = keys.map((key, index): [string, string] => {
    const start = index * CHUNK_SIZE
    return [key, JSON.stringify(rows.slice(start, start + CHUNK_SIZE))]
  })
  await storage.multiSet([
    ['airports-version', String(version)],
    ['airports-chunks-length', String(keys.length)],
    ...chunks,
  ])
  // The time makes the list valid, so it comes last.
  await storage.setItem('airports-ts', String(unixTime()))
}

/** All airports. */
export const initAirports = onFirstUse(async () => {
  const stored = await readStored().catch(() => undefined)
  if (stored) return stored
  const options = { headers: url.origin, timeout: 15_000 }
  const { data } = await httpClient.get<VersionedList<AirportTuple>>(url.cache.airports, options)
  const [version, rows] = data || []
  if (!Array.isArray(rows) || !rows.length) throw new Error('An answer without airports')
  await store(version, rows).catch(() => undefined) // without the storage it serves this run
  return rows
})

/** All airports; nothing when neither the device nor the server has them. */
export const getAirports = () => initAirports().catch(() => undefined)

const types = { s: 'small_airport', m: 'medium_airport', l: 'large_airport' } as const

function toListItem(airport: AirportTuple): AirportListItem {
  const [icao, iata, name, lat, lon, size, country_code, city] = airport
  return {
    icao,
    iata,
    name,
    lat,
    lon,
    country_code,
    country: getCountryName(country_code),
    city,
    fullName: city ?? name,
    type: types[size],
  }
}

export const getAirportList = onFirstUse(async () => (await initAirports()).map(toListItem))

export const getAllAirportsTrie = onFirstUse(
  async () => new SearchIndex(await getAirportList(), ['iata', 'icao', 'name', 'country', 'city']),
)

/** The record of an airport that the list leaves out. */
async function askForAirport(code: string): Promise<AirportInfoAnswer | undefined> {
  const address = url.api.airportInfo + encodeURIComponent(code)
  const { data } = await httpClient.get<AirportInfoAnswer>(address, { headers: url.origin, timeout: 7500 })
  return data && typeof data === 'object' && Object.keys(data).length ? data : undefined
}

/** An airport by its code in upper case; null when nobody knows it. */
export async function getAirport(code: string): Promise<AirportListItem | AirportInfoAnswer | null> {
  const listed = (await getAirportList()).find(({ iata, icao }) => iata === code || icao === code)
  return listed ?? (await askForAirport(code).catch(() => undefined)) ?? null
}

/** An airport by its code in any letter case; an empty list when nobody knows it. */
export async function getAirportInfo(code?: string): Promise<AirportInfo | []> {
  if (!code) return []
  const slot = code.length === 3 ? 1 : 0
  const airport = (await initAirports()).find(row => row[slot] === code.toUpperCase())
  if (!airport) return (await askForAirport(code)) ?? []
  const [icao, iata, name, latitude, longitude, apttype, country_code, fullName] = airport
  return { icao, iata, name, latitude, longitude, apttype, country_code, fullName }
}
