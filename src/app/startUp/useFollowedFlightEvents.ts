import {
  fetchFlightInfoSuccess,
  removeFollowedFlight,
  silenceFollowedFlight,
} from '@/alerts/followedFlightsSlice'
import { useNativeEventEmitter } from '@/alerts/useNativeEventEmitter'
import { useDispatch } from '@/store/hooks'

// What the user does on the ongoing notice of a followed flight.
export function useFollowedFlightEvents() {
  const dispatch = useDispatch()
  useNativeEventEmitter('onUnfollowFollowedFlight', ({ uuid }) => dispatch(removeFollowedFlight(uuid)))
  useNativeEventEmitter('onSilenceFollowedFlight', ({ uuid }) => dispatch(silenceFollowedFlight(uuid)))
  useNativeEventEmitter('onUpdateFlight', ({ uuid, info = {} }) =>
    dispatch(fetchFlightInfoSuccess(uuid, info)),
  )
}
