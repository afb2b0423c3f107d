/*
 * Passes native events about followed flights on to the store, using the uuid to say which flight
 * is meant.
 */
import {
  fetchFlightInfoSuccess,
  removeFollowedFlight,
  silenceFollowedFlight,
} from '@/alerts/followedFlightsSlice'
import { useNativeEventEmitter } from '@/alerts/useNativeEventEmitter'
import { dispatch } from '@/store/access'

// What the user does on the ongoing notice of a followed flight.
export function useFollowedFlightEvents() {
  useNativeEventEmitter('onUnfollowFollowedFlight', ({ uuid }) => dispatch(removeFollowedFlight(uuid)))
  useNativeEventEmitter('onSilenceFollowedFlight', ({ uuid }) => dispatch(silenceFollowedFlight(uuid)))
  // An event without info still dispatches, with an empty object; the default applies to
  // undefined, not to null.
  useNativeEventEmitter('onUpdateFlight', ({ uuid, info = {} }) =>
    dispatch(fetchFlightInfoSuccess(uuid, info)),
  )
}
