import { useMemo } from 'react'
import type { FlightRecord } from '@/api/parsers/flightRecord'
import { getState } from '@/store/access'
import { useSelector } from '@/store/hooks'

/**
 * The route of a flight, for its graph. On the map it grows many times a second: this one follows the record of the
 * flight, and the answers that bring routes.
 */
export function useFlightRoute(flight: FlightRecord | undefined) {
  const fid = flight?.fid
  const hasRoute = useSelector(({ mapRoutes }) => !!fid && !!mapRoutes.data[fid])
  const isFetching = useSelector(({ mapRoutes }) => mapRoutes.isFetching)
  // biome-ignore lint/correctness/useExhaustiveDependencies: they tell when to look again.
  return useMemo(() => (fid ? getState().mapRoutes.data[fid] : undefined), [flight, hasRoute, isFetching])
}
