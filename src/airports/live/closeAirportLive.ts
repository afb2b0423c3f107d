import { discardAirportLive, toggleAirportLive } from '@/airports/airportLiveSlice'
import { dispatch } from '@/store/access'

/** The panel keeps its rows until it has slid away. */
export function closeAirportLive() {
  dispatch(toggleAirportLive())
  setTimeout(() => dispatch(discardAirportLive(false, false)), 400)
}
