import { parseAPiFlightInfo } from '@/api/parsers/parseApiFlightInfo'
import { useInfo } from '@/history/useInfo'

/** An aircraft, as the record of its current or latest flight tells of it. */
export function useAircraftPage(registration: string, fid?: number | string) {
  const { info, ...request } = useInfo({ key: 'acr', query: registration, fid }, parseAPiFlightInfo)
  return { flight: info, ...request }
}
