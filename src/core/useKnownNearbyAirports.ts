import { useSelector } from '@/store/hooks'
import type { PickedAirport } from './searchHistory'

const none: PickedAirport[] = []

/** The airports around the user, as far as they are known. */
export const useKnownNearbyAirports = () =>
  // After a failed request a record of the fault stands in their place.
  useSelector(({ user }) => (Array.isArray(user.nearbyAirports) ? user.nearbyAirports : none))
