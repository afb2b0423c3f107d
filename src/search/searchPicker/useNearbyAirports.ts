/*
 * Reads the nearby airports from the store and sets off their renewal. While locationAllowed is
 * true, on mounting or after a change, an effect runs refresh, which checks the permission, stores
 * the position and then dispatches the fetch. Results come back through the store, not through
 * refresh.
 */
import { useEffect, useState } from 'react'
import { hasLocationPermission } from '@/core/permissions'
import { getCurrentPosition } from '@/core/position'
import { setLocationAllowed, setUserLocation } from '@/core/settingsSlice'
import { fetchNearbyAirports } from '@/core/userSlice'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'

async function refresh() {
  const isAllowed = await hasLocationPermission(true)
  dispatch(setLocationAllowed(isAllowed))
  if (!isAllowed) return
  const { coords, timestamp = Date.now() } = await getCurrentPosition()
  const { latitude: lat, longitude: lng, altitude } = coords
  // Must come before the fetch, which is handed no position itself.
  dispatch(setUserLocation({ location: { lat, lng, alt: altitude ?? 0, ts: timestamp } }))
  dispatch(fetchNearbyAirports())
}

/** The airports around the user, asked for anew as soon as the position may be used. */
export function useNearbyAirports() {
  const { nearbyAirports, isFetchingNearByAirports } = useSelector(state => state.user)
  const isAllowed = useSelector(state => state.settings.locationAllowed)
  const [isRefreshing, setRefreshing] = useState(false)

  useEffect(() => {
    if (!isAllowed) return
    setRefreshing(true)
    refresh()
      .catch(() => {}) // the airports of before remain
      .finally(() => setRefreshing(false))
  }, [isAllowed])

  // Two flags make up isLoading, as finding the position takes time before the fetch begins.
  // Anything but an array becomes an empty list.
  return {
    nearbyAirports: Array.isArray(nearbyAirports) ? nearbyAirports : [],
    isAllowed,
    isLoading: isRefreshing || isFetchingNearByAirports,
  }
}
