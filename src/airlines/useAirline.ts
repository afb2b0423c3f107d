/*
 * Fetches an airline and its statistics, both by ICAO code and under the same key. The fleet is
 * grouped here, so the pages share one order of types.
 */
import { useMemo } from 'react'
import { parseApiAirlineInfo } from '@/api/parsers/parseApiAirlineInfo'
import type { AirlineStatistics } from '@/contract/airlines'
import { useInfo } from '@/history/useInfo'
import { useStatistics } from '@/history/useStatistics'
import { groupFleetByType } from './fleetGroups'

/** An airline by its ICAO code, with its fleet by aircraft type. */
export function useAirlineInfo(icao: string) {
  const { info: airline, ...request } = useInfo({ key: 'alic', query: icao }, parseApiAirlineInfo)
  const entries = airline?.fleet
  // Stays undefined until the airline has loaded. Grouping builds new arrays, so it runs again
  // only when the fleet entries change.
  const fleet = useMemo(() => entries && groupFleetByType(entries), [entries])
  return { airline, fleet, ...request }
}

export const useAirlineStatistics = (icao: string) =>
  useStatistics<AirlineStatistics>({ key: 'alic', query: icao })
