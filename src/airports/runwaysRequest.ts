/*
 * Fetches the runways of a map region. The region is turned into clamped bounds, the request goes
 * through `latest`, and the body decides whether the answer counts.
 */
import { type Credentials, lookUp } from '@/api/http/dataHost'
import { API_FAILED, isCancelled } from '@/api/http/errors'
import { latestRequest } from '@/api/http/latestRequest'
import { url } from '@/api/http/url'
import type { RunwayRecord } from '@/contract/airports'
import { clamp, regionToBounds } from '@/geo/region'
import type { Region } from '@/platform/map/types'

const timeout = 7500
const margin = 0.5 // degrees

/**
 * Shared by all calls in this module: a newer request can take over from an older one only when
 * both pass through the same instance.
 */
const latest = latestRequest()

/** The edges between which runways are asked for. */
export function runwayBounds(region: Region) {
  const [north, east, south, west] = regionToBounds(region)
  return {
    minY: clamp(south - margin, [-90, 90]),
    maxY: clamp(north + margin, [-90, 90]),
    minX: clamp(west - margin, [-180, 180]),
    maxX: clamp(east + margin, [-180, 180]),
  }
}

/** The runways in and around a region; none when a newer request took over. */
export async function ajaxRunways(region: Region, user: Credentials): Promise<RunwayRecord[]> {
  try {
    const lookup = { address: url.api.runways, params: runwayBounds(region) }
    const { data } = await latest(
      signal => lookUp<RunwayRecord[] | ''>(lookup, user, { signal, timeout }),
      timeout,
    )
    if (!data) return []
    if (Array.isArray(data)) return data
  } catch (error) {
    // Other errors go on to the throw below, as does a body that is no list, so callers meet one
    // message for both.
    if (isCancelled(error)) return []
  }
  throw new Error(API_FAILED)
}
