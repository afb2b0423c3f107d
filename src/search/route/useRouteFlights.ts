import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { latestRequest } from '@/api/http/latestRequest'
import type { AirlineRef } from '@/contract/airlines'
import type { FlightRow } from '@/contract/flightRow'
import type { PickedAirport, RouteSearch } from '@/core/searchHistory'
import { addToHistory, deleteFromHistory, selectLocale } from '@/core/settingsSlice'
import type { TextKey } from '@/i18n/i18n'
import { connectionProblem } from '@/loading/connection'
import { dispatch, getState } from '@/store/access'
import { ajaxRouteFlights, FLIGHTS_TIMEOUT } from './routeFlightsRequest'

interface Found {
  flights: FlightRow[]
  hasLater: boolean
  /** Why the last request got no answer. */
  problem?: TextKey
}

export interface RouteFlightsQuery {
  origin: PickedAirport
  destination: PickedAirport
  date: number // seconds since 1970
  airline?: AirlineRef
}

/** The server may send a flight again where two pages meet. */
function joined(shown: FlightRow[], added: FlightRow[]) {
  const known = new Set<string>()
  return [...shown, ...added].filter(({ fid, fnia }) => {
    const id = `${fid} ${fnia}`
    return !known.has(id) && known.add(id)
  })
}

/** A search that found nothing does not stay among the recent ones. */
function fileSearch(search: RouteSearch, hasFlights: boolean) {
  dispatch(hasFlights ? addToHistory('byRoute', search) : deleteFromHistory('byRoute', search))
}

/** The flights of a route on a day, page by page. Another airline begins anew. */
export function useRouteFlights({ origin, destination, date, airline }: RouteFlightsQuery) {
  const [{ flights, hasLater, problem }, setFound] = useState<Found>({ flights: [], hasLater: false })
  const [isLoading, setLoading] = useState(true)
  const [latest] = useState(latestRequest)
  const newest = useRef(0)
  const isFiled = useRef(false)

  async function load(shown: FlightRow[]) {
    newest.current += 1
    const number = newest.current
    setLoading(true)
    const state = getState()
    const query = {
      origin: origin.icao,
      destination: destination.icao,
      date,
      airline: airline?.alic,
      locale: selectLocale(state),
      token: state.user.data.token,
    }
    const isNewest = () => number === newest.current
    try {
      const page = await latest(signal => ajaxRouteFlights(query, shown, signal), FLIGHTS_TIMEOUT)
      if (!isNewest()) return
      const all = joined(shown, page.list)
      setFound({ flights: all, hasLater: page.hasLater })
      // The route is what was searched for. That one airline does not fly it says nothing of the others.
      if (!isFiled.current && (all.length || !airline)) {
        fileSearch({ origin, destination, date }, all.length > 0)
        isFiled.current = true
      }
    } catch {
      const problem = await connectionProblem()
      // Flights of another airline would pass for those of the chosen one.
      if (isNewest()) setFound(before => ({ ...before, flights: shown, problem }))
    }
    if (isNewest()) setLoading(false)
  }

  const begin = useEffectEvent(() => load([]))
  // biome-ignore lint/correctness/useExhaustiveDependencies: the page stays with its route and day.
  useEffect(() => {
    begin()
    return () => {
      newest.current += 1
      latest.cancel()
    }
  }, [airline, latest])

  return {
    flights,
    hasLater,
    problem,
    isLoading,
    /** Also tries again after a problem. */
    loadFurther: () => {
      if (!isLoading) load(flights)
    },
  }
}
