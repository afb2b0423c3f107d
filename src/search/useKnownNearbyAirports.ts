import type { PickedAirport } from '@/core/searchHistory'
import { useSelector } from '@/store/hooks'

const none: PickedAirport[] = []

/** The airports around the user, as far as they are known. */
export const useKnownNearbyAirports = () =>
  // After a failed request a record of the fault stands in their place.
  useSelector(({ user }) => (Array.isArray(user.nearbyAirports) ? user.nearbyAirports : none))
