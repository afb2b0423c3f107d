/*
 * Lets a component start and stop following one flight, found in the store by its `fid`. A press
 * reaches `toggle`, which picks `follow` or `unfollow`; both change the list only by dispatching
 * to the followed flights slice, so the hook holds no state of its own. Stopping asks for
 * confirmation, while starting asks only as long as the slice's `isUsed` is false.
 */
import { showAlert } from '@/core/alert'
import { t } from '@/i18n/i18n'
import { inCapitals } from '@/i18n/inCapitals'
import { dispatch, getState } from '@/store/access'
import { useSelector } from '@/store/hooks'
import {
  addFollowedFlight,
  type FollowedInfo,
  removeFollowedFlight,
  selectFollowedFlights,
} from './followedFlightsSlice'

interface FollowedFlightControl {
  isBeingFollowed: boolean
  /** What the flight's row tells is kept with the followed flight. */
  follow(info: FollowedInfo): void
  unfollow(): void
  toggle(info: FollowedInfo): void
}

/** Follows one flight with an ongoing notification. The first time, the user is told what that means. */
export function useFollowFlight(fid: string, flightNumber?: string): FollowedFlightControl {
  // The whole entry is kept, not just whether it exists, because `unfollow` needs its `uuid`: the
  // removal goes by that and not by `fid`.
  const followed = useSelector(state => selectFollowedFlights(state).data.find(flight => flight.fid === fid))

  const confirm = () =>
    dispatch(
      showAlert({
        title: t('followingFlightNumber', { flightNumber }),
        message: t('followingFlightNumberDescription'),
        buttonText: inCapitals(t('close')),
        textAlign: 'center',
      }),
    )

  function follow(info: FollowedInfo) {
    const add = () => dispatch(addFollowedFlight(fid, flightNumber, info))
    // Read at the press and not during render, so a flight followed from another screen meanwhile
    // counts too.
    if (selectFollowedFlights(getState()).isUsed) return void add()
    dispatch(
      showAlert({
        title: t('followFlightNumber', { flightNumber }),
        message: t('followFlightDisclaimer'),
        buttonText: inCapitals(t('follow')),
        cancelButtonText: inCapitals(t('cancel')),
        primaryButtonType: 'success',
        textAlign: 'center',
        // Runs only if the user agrees; cancelling leaves the list as it was.
        primaryButtonOnPress() {
          add()
          setTimeout(confirm, 100) // this dialog closes first
        },
      }),
    )
  }

  function unfollow() {
    // Without an entry there is no `uuid` to remove, so no dialog opens.
    if (!followed) return
    dispatch(
      showAlert({
        title: flightNumber ? t('unfollowFlight', { flightNumber }) : t('unfollowThisFlight'),
        message: t('unfollowFlightMessage'),
        buttonText: t('unfollow'),
        cancelButtonText: t('cancel'),
        primaryButtonType: 'danger',
        textAlign: 'center',
        primaryButtonOnPress: () => dispatch(removeFollowedFlight(followed.uuid)),
      }),
    )
  }

  return {
    isBeingFollowed: !!followed,
    follow,
    unfollow,
    toggle: info => (followed ? unfollow() : follow(info)),
  }
}
