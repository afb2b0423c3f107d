import { useEffect } from 'react'
import { closeFlightCard } from '@/map/closeFlightCard'
import { hasFlightCard, manageToCardStack } from '@/map/mapCardsSlice'
import { dispatch, getState } from '@/store/access'
import { useSelector } from '@/store/hooks'

/** The airport whose card is open, whoever opened it. The card takes the place of a flight's, and is remembered. */
export function useAirportCard() {
  const airport = useSelector(state => state.mapCards.airport)
  const icao = airport?.[0]
  useEffect(() => {
    if (!icao) return
    if (hasFlightCard(getState().mapCards)) closeFlightCard(true)
    dispatch(manageToCardStack(icao))
    return () => {
      const { mapCards, mapFilters } = getState()
      if (!mapCards.airport && !mapFilters.filters.flightid) dispatch(manageToCardStack('pop'))
    }
  }, [icao])
  return airport
}
