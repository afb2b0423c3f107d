import { httpClient } from '@/api/http/httpClient'
import { latestRequest } from '@/api/http/latestRequest'
import { url } from '@/api/http/url'
import type { StationInfo, StationOutline, StationRange } from '@/contract/stations'
import type { UserAccount } from '@/core/userSlice'
import { convert } from '@/geo/geometry'
import type { LatLng } from '@/platform/capabilities'

interface Station {
  sn: string
}

// All questions about stations share this: only the newest is answered.
const latest = latestRequest()

async function askStation<Answer>(address: string, params: Record<string, unknown>) {
  const options = { params, headers: url.origin, timeout: 15_000 }
  const { data } = await latest(signal => httpClient.get<Answer>(address, { ...options, signal }))
  return data
}

/** The record of a station; an empty list when it cannot be had. */
export const ajaxStationData = ({ sn }: Station, { token }: UserAccount): Promise<StationInfo | []> =>
  askStation<StationInfo>(`${url.station.info}${encodeURIComponent(sn)}/info`, {
    isMobile: true,
    token,
  }).catch((): [] => [])

const isOutline = (coords: object): coords is StationOutline => 'geometry' in coords

/** The outline of a coverage that comes as a GeoJSON feature or as a record of points. */
function coverageRing(coords: NonNullable<StationRange['coords']>): LatLng[] {
  const points = isOutline(coords)
    ? (coords.geometry.coordinates[0] ?? []).map(([longitude, latitude]) => convert(latitude, longitude))
    : Object.values(coords).map(({ lat, lng }) => convert(lat, lng))
  return points.filter(point => point !== false)
}

/** The area that a station covers; an empty list when it cannot be had. */
export async function ajaxStationRange(
  { sn }: Station,
  { token }: UserAccount,
): Promise<{ sn: string; range: LatLng[] } | []> {
  try {
    const { coords = {} } = await askStation<StationRange>(url.station.range + encodeURIComponent(sn), {
      isMobile: true,
      token,
    })
    return { sn, range: coverageRing(coords) }
  } catch {
    return []
  }
}
