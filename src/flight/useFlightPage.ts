import { useEffect, useEffectEvent } from 'react'
import type { MarkerState } from '@/api/markers/types'
import type { FlightRecord } from '@/api/parsers/flightRecord'
import { parseAPiFlightInfo } from '@/api/parsers/parseApiFlightInfo'
import type { FlightPageParams } from '@/core/routeNames'
import { useInfo } from '@/history/useInfo'
import { hasFlightCard } from '@/map/mapCardsSlice'
import { discardRoute, fetchRoute, releaseRoute } from '@/map/mapRoutesSlice'
import { dispatch, getState } from '@/store/access'
import { useFlightRoute } from './useFlightRoute'

/** What the page shows, and what it has to ask for: a search that found nothing live hands its query over. */
export function flightQuery({ key = 'fnia', flightNumber, fnia, query, fid }: FlightPageParams) {
  return { key, query: flightNumber || (key === 'fnia' && fnia) || query || '', fid }
}

const lastPosition = ({ latitude, longitude, altitude, updatedAt, data }: FlightRecord): MarkerState => ({
  coords: { latitude, longitude },
  ts: updatedAt ?? 0,
  alt: altitude,
  so: data.status === 'estimated' ? 'ESTI' : data.source,
})

const hasCard = (fid: string) => {
  const { mapCards, mapFilters } = getState()
  return hasFlightCard(mapCards) && Number(mapFilters.filters.flightid) === Number(fid)
}

/** Holds the route while the page is open. That of the flight whose card the map shows stays with the map. */
function useRouteRequest(flight: FlightRecord | undefined) {
  const fid = flight?.fid
  const ask = useEffectEvent((id: string) =>
    dispatch(fetchRoute(id, flight?.isLive ? lastPosition(flight) : false, true)),
  )
  useEffect(() => {
    if (!fid) return
    ask(fid)
    return () => {
      dispatch(releaseRoute(fid))
      if (!hasCard(fid)) dispatch(discardRoute(fid))
    }
  }, [fid])
}

export function useFlightPage(params: FlightPageParams) {
  const query = flightQuery(params)
  const { info: flight, ...request } = useInfo(query, parseAPiFlightInfo)
  useRouteRequest(flight)
  return { number: query.query, flight, route: useFlightRoute(flight), ...request }
}
