/*
 * Works out from the store and the first page whether the map is free, and brings back the live
 * panel when that becomes true.
 */
import { useEffect } from 'react'
import { toggleAirportLive } from '@/map/airportLiveSlice'
import { hasMapCard } from '@/map/mapCardsSlice'
import { dispatch, getState } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { type FirstPage, isFirstRun } from './firstPage'

// The live movements panel steps aside for a card and returns when the bare map shows again.
export function useAirportLiveReturn(isConfigReady: boolean, firstPage?: FirstPage) {
  const isFetchingAccount = useSelector(state => state.user.isFetching)
  const isStackOpen = useSelector(state => state.mapCards.isStackOpen)
  const hasCard = useSelector(state => hasMapCard(state.mapCards))
  // firstPage is undefined until it has been chosen, which counts as not free.
  const isMapFree =
    isConfigReady &&
    !isFetchingAccount &&
    !isStackOpen &&
    !hasCard &&
    !!firstPage &&
    firstPage !== 'FlightFeed'

  useEffect(() => {
    // Read at this moment, not subscribed to: only a change of isMapFree runs the effect.
    const { settings, airportLive } = getState()
    if (!isMapFree || isFirstRun(settings)) return
    // The action is a toggle, so a panel that is already visible must not get it.
    if (airportLive.hiddenForFlight && !airportLive.isVisible) dispatch(toggleAirportLive())
  }, [isMapFree])
}
