/*
 * Gives a picker the known nearby airports and has them fetched again when the use of the location
 * becomes allowed. The hook reads airports, permission and fetching state from outside the
 * component, and refresh changes them by dispatching, so new airports arrive through the selectors
 * and not as a return value.
 */
import { useEffect, useState } from 'react'
import { hasLocationPermission } from '@/core/permissions'
import { setLocationAllowed } from '@/core/settingsSlice'
import { useKnownNearbyAirports } from '@/core/useKnownNearbyAirports'
import { locateUser } from '@/core/userPosition'
import { fetchNearbyAirports } from '@/core/userSlice'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'

async function refresh() {
  // The permission is asked for again and the setting corrected, as the stored one may no longer
  // hold.
  const isAllowed = await hasLocationPermission(true)
  dispatch(setLocationAllowed(!!isAllowed))
  if (!isAllowed) return
  // The position must be known before the airports are asked for; if locating fails, the fetch is
  // skipped.
  await locateUser()
  // Not awaited: isRefreshing ends here, and isFetching from the store covers the request itself.
  dispatch(fetchNearbyAirports())
}

/** The airports around the user, asked for anew as soon as the position may be used. */
export function useNearbyAirports() {
  const nearbyAirports = useKnownNearbyAirports()
  const isFetching = useSelector(state => state.user.isFetchingNearByAirports)
  const isAllowed = useSelector(state => state.settings.locationAllowed)
  const [isRefreshing, setRefreshing] = useState(false)

  useEffect(() => {
    if (!isAllowed) return
    setRefreshing(true)
    refresh()
      .catch(() => {}) // the airports of before remain
      .finally(() => setRefreshing(false))
  }, [isAllowed])

  return {
    nearbyAirports,
    isAllowed,
    isLoading: isRefreshing || isFetching,
  }
}
