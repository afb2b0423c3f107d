import {
  fetchFlightInfoSuccess,
  removeFollowedFlight,
  silenceFollowedFlight,
} from '@/alerts/followedFlightsSlice'
import { useFollowNotice } from '@/alerts/useFollowNotice'
import { useDispatch } from '@/store/hooks'

// What the user does on the ongoing notice of a followed flight.
export function useFollowedFlightEvents() {
  const dispatch = useDispatch()
  useFollowNotice('onUnfollowFollowedFlight', ({ uuid }) => dispatch(removeFollowedFlight(uuid)))
  useFollowNotice('onSilenceFollowedFlight', ({ uuid }) => dispatch(silenceFollowedFlight(uuid)))
  useFollowNotice('onUpdateFlight', ({ uuid, info = {} }) => dispatch(fetchFlightInfoSuccess(uuid, info)))
}
