import { listOf, recordOf } from '@/api/http/bodies'
import { API_FAILED } from '@/api/http/errors'
import { httpClient } from '@/api/http/httpClient'
import { serverSettings } from '@/api/settings'
import type { WeatherCredentials, WeatherProduct } from '@/contract/weather'
import type { WeatherLayerId } from '@/map/mapOptionsSlice'
import { updateSelectedDateTime } from './validTimes'
import { catalogChanges, weatherLayerCatalog } from './weatherLayerCatalog'

const { webApi, weatherTiles, weatherTileHosts } = serverSettings
const MINUTE = 60_000

let key: string | undefined // part of the path of tiles
let parameters: Record<string, string> = {} // of every query

/** Without credentials no layer has an address. */
export function forgetCredentials() {
  key = undefined
}

export async function refreshCredentials(signal?: AbortSignal) {
  const answer = await httpClient.get(`${webApi}/weather/credentials`, { signal })
  const { key: newKey, ...others } = recordOf<WeatherCredentials>(answer)
  if (!newKey) throw new Error(API_FAILED)
  key = newKey
  parameters = others
  catalogChanges.tell()
}

const getStyle = (id: WeatherLayerId) => `${weatherLayerCatalog[id].style ?? 'Standard'}-Mercator`

// The service takes the values as they are, colons and all.
const queryOf = (values: Record<string, unknown>) =>
  Object.entries(values)
    .map(([name, value]) => `${name}=${value ?? ''}`)
    .join('&')

/** Learns of the newest product of a layer. Gives the ms until the next one is due, if there will be one. */
export async function updateMeta(id: WeatherLayerId, signal?: AbortSignal) {
  const layer = weatherLayerCatalog[id]
  // One altitude stands for all: their products come together.
  const code = layer.code?.(id === 'turbulence' || id === 'icing' ? 100 : 1)
  const address = `${webApi}/weather/meta/${code}/${getStyle(id)}?${queryOf(parameters)}`
  const [answer] = listOf<WeatherProduct>(await httpClient.get(address, { signal }))
  if (!answer?.time) throw new Error(API_FAILED)

  const times = answer.valid_times && { valid_times: [...answer.valid_times].reverse() } // the newest came first
  layer.meta = { ...layer.meta, ...answer, ...times }
  updateSelectedDateTime(id)
  if (!layer.update) return undefined
  const due = Date.parse(answer.created ?? '') + (layer.update + 5) * MINUTE - Date.now()
  return due > 0 ? due : layer.update * MINUTE
}

/** The address of a layer's tiles with places for {z}, {x} and {y}, once everything for it is known. */
export function createTileUrlFunction(id: WeatherLayerId, options: { altitude?: number } = {}) {
  const { code, meta, selectedDateTime = -1 } = weatherLayerCatalog[id]
  if (!key || !code || !meta.time) return undefined
  const query = {
    ...options,
    ...(meta.valid_times && { valid_time: meta.valid_times[selectedDateTime] }),
    ...parameters,
  }
  const product = `${code(options.altitude)}+${getStyle(id)}+${meta.time}`
  return `${weatherTiles}/v1/${key}/tms/1.0.0/${product}/{z}/{x}/{y}?${queryOf(query)}`
}

/** The hosts that share the tiles. */
export const getCdnUrl = () => `${weatherTiles},${weatherTileHosts}`
export const getCdnSuffix = () => ',1,2,3,4,5'
