/*
 * Connects a list to its feed in the store and, for flights nearby, asks for permission and a
 * position before fetching. Flights, errors and the fetching flag live in the store, while the
 * search for the user is local state. A refresh repeats all these steps; further pages go straight
 * to the fetch.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { showPermissionDeniedAlert } from '@/core/permissionDeniedAlert'
import { hasLocationPermission } from '@/core/permissions'
import { setLocationAllowed } from '@/core/settingsSlice'
import { locateUser } from '@/core/userPosition'
import { crashReporter } from '@/platform/crashReporter'
import { type FeedName, fetchFeed } from '@/search/flightFeedSlice'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'

async function isLocationAllowed() {
  const isAllowed = await hasLocationPermission(true)
  dispatch(setLocationAllowed(!!isAllowed))
  // Only an exact false raises the alert; other falsy answers just store that location is not
  // allowed.
  if (isAllowed === false) dispatch(showPermissionDeniedAlert('location'))
  return isAllowed
}

/** A feed of live flights, from its first page on. The one of flights nearby first finds the user. */
export function useFeed(feed: FeedName) {
  const { data, isFetching, error, iat } = useSelector(state => state.flightFeed[feed])
  const isNearby = feed === 'nearby'
  const isAllowed = useSelector(state => !isNearby || state.settings.locationAllowed)
  const [position, setPosition] = useState<'sought' | 'found' | 'missing'>(isNearby ? 'sought' : 'found')

  // The result tells whether fetching may go on. After a refusal the position stays "sought", and
  // the stored permission tells the caller why.
  async function findUser() {
    setPosition('sought')
    try {
      if (!(await isLocationAllowed())) return false
      await locateUser()
      setPosition('found')
      return true
    } catch (problem) {
      setPosition('missing')
      crashReporter.setAttribute('list-feed-error-message', String((problem as Error | undefined)?.message))
      crashReporter.log('list-feed-error-Geolocation-getCurrentPosition')
      return false
    }
  }

  async function refresh() {
    if (!isNearby || (await findUser())) dispatch(fetchFeed(feed, true))
  }
  // Lets the effect call the latest refresh without depending on it, so fetching begins on
  // mounting or once location is allowed, not after each render.
  const begin = useEffectEvent(refresh)
  useEffect(() => {
    if (isAllowed) begin()
  }, [isAllowed])

  // Before the first request nothing is fetching, failed or dated. Counting that moment as loading
  // keeps the list from claiming that there are no flights.
  const isAsked = isFetching || error || iat > 0
  return {
    flights: data,
    hasFailed: error,
    isLoading: isFetching || position === 'sought' || (position === 'found' && !isAsked),
    isAllowed,
    isUserMissing: position === 'missing',
    refresh,
    loadFurther() {
      // Asks for no further page while one is on its way or before there are flights to continue
      // from.
      if (!isFetching && data.length) dispatch(fetchFeed(feed, false))
    },
  }
}
