import type { StationInfo } from '@/contract/stations'
import type { StationMapTarget } from '@/core/settingsSlice'

/** What is known of the shown station: what the map was given of it, then what the server tells. */
export function stationRecord(data: Partial<StationInfo>, target: StationMapTarget) {
  const { coords } = data
  return {
    ...data,
    sn: target.sn,
    coords: { lat: target.lat || coords?.lat, lng: target.lng || coords?.lng },
    countryCode: target.country_code || data.countryCode,
    country: target.country || data.country,
    city: target.city || data.city,
    globalRank: target.rank || data.globalRank,
    max: target.max_distance || data.max,
    avg: target.avg_distance || data.avg,
  }
}

export type StationRecord = ReturnType<typeof stationRecord>
