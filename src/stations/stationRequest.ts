import { httpClient } from '@/api/http/httpClient'
import { latestRequest } from '@/api/http/latestRequest'
import { url } from '@/api/http/url'
import type { UserAccount } from '@/core/userSlice'
import { convert } from '@/geo/geometry'
import type { LatLng } from '@/platform/capabilities'

interface Station {
  sn: string
}

// All questions about stations share this: only the newest is answered.
const latest = latestRequest()

async function askStation(address: string, params: Record<string, unknown>) {
  const options = { params, headers: url.origin, timeout: 15_000 }
  const { data } = await latest(signal => httpClient.get(address, { ...options, signal }))
  return data
}

/** The record of a station; an empty list when it cannot be had. */
export const ajaxStationData = ({ sn }: Station, { token }: UserAccount): Promise<any> =>
  askStation(`${url.station.info}${encodeURIComponent(sn)}/info`, { isMobile: true, token }).catch(() => [])

interface Coverage {
  geometry?: { coordinates?: [longitude: number, latitude: number][][] }
}
type CoveragePoints = Record<string, { lat: number; lng: number }>

/** The outline of a coverage that comes as a GeoJSON feature or as a record of points. */
function coverageRing(coords: Coverage | CoveragePoints): LatLng[] {
  const rings = (coords as Coverage).geometry?.coordinates
  const points = rings
    ? (rings[0] ?? []).map(([longitude, latitude]) => convert(latitude, longitude))
    : Object.values(coords as CoveragePoints).map(({ lat, lng }) => convert(lat, lng))
  return points.filter(point => point !== false)
}

/** The area that a station covers; an empty list when it cannot be had. */
export async function ajaxStationRange(
  { sn }: Station,
  { token }: UserAccount,
): Promise<{ sn: string; range: LatLng[] } | []> {
  try {
    const data = await askStation(url.station.range + encodeURIComponent(sn), { isMobile: true, token })
    return { sn, range: coverageRing(data.coords ?? {}) }
  } catch {
    return []
  }
}
