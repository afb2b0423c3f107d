import { discardAirportLive, selectAirportLive, toggleAirportLive } from '@/map/airportLiveSlice'
import { dispatch, getState } from '@/store/access'

const SLIDE = 400 // ms

/** The panel keeps its rows until it has slid away, and also afterwards when it was opened again meanwhile. */
export function closeAirportLive() {
  dispatch(toggleAirportLive())
  setTimeout(() => {
    if (!selectAirportLive(getState()).isVisible) dispatch(discardAirportLive())
  }, SLIDE)
}
