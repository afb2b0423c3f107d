/*
 * Joins the airport selected on the map with the details and statistics in the history state.
 * Selecting an airport asks for its details, their arrival triggers the request for statistics,
 * and closing the card discards the history. Until the details are there, the map's tuple supplies
 * the airport.
 */
import { useEffect, useRef, useState } from 'react'
import type { AirportStatistics } from '@/contract/airports'
import { resetStackNavigation } from '@/core/navigation'
import { airportName } from '@/format/airport'
import { discardHistory, fetchInfo, fetchStatistics } from '@/history/historySlice'
import { useRetry } from '@/history/useRetry'
import { dispatch, getState } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { airportOfTuple, type CardAirport } from './airportDetails'

/** The last value for a key: pages on the same airport discard what the history state holds of it. */
function useKept<Value>(key: string | undefined, value: Value | undefined) {
  const [kept, setKept] = useState<{ key?: string; value?: Value }>({})
  // Setting state while rendering makes React render again at once, and the condition is then
  // false. An undefined value under the same key changes nothing, which is how the old value
  // survives a discard.
  if (kept.key !== key || (value && kept.value !== value)) setKept({ key, value })
  return value ?? (kept.key === key ? kept.value : undefined)
}

/** The airport that the map has selected, with what the server tells of it. */
export function useCardAirport() {
  const selected = useSelector(state => state.mapCards.airport)
  const icao = selected?.[0]
  const lastIcao = useRef<string>(undefined)
  const details = useKept(
    icao,
    useSelector(({ history }) => (icao ? (history.info[icao] as CardAirport | undefined) : undefined)),
  )
  const statistics = useKept(
    icao,
    useSelector(({ history }) =>
      icao ? (history.statistics[icao] as AirportStatistics | undefined) : undefined,
    ),
  )

  useEffect(() => {
    // The ref remembers the code of the previous run, because by the time the card closes icao is
    // already undefined.
    const last = lastIcao.current
    lastIcao.current = icao
    if (!icao) {
      if (last) dispatch(discardHistory(last))
      return
    }
    const { mapCards, history } = getState()
    if (!last && mapCards.isStackOpen) resetStackNavigation()
    if (!(history.info[icao] as CardAirport | undefined)?.icao) dispatch(fetchInfo('airports', icao))
  }, [icao])

  // Based on the kept details, so a discard by another page does not ask for the statistics again.
  const isTold = !!details?.icao
  useEffect(() => {
    if (icao && isTold) dispatch(fetchStatistics('airports', icao))
  }, [icao, isTold])

  // Hooks have to run before the return below, hence the empty code when nothing is selected.
  const retry = {
    details: useRetry(fetchInfo('airports', icao ?? '')),
    statistics: useRetry(fetchStatistics('airports', icao ?? '')),
  }

  if (!selected) return {}
  const airport = isTold
    ? { ...details, name: details.name && airportName(details.name) }
    : airportOfTuple(selected)
  return { airport, statistics, retry }
}
