/*
 * Asks for the first airport of a route and hands it to the arrival step as its departure.
 */
import { navigate } from '@/core/navigation'
import type { PickedAirport } from '@/core/searchHistory'
import { AirportStep } from './AirportStep'

const next = (departure: PickedAirport) => navigate('SearchByRouteArrival', { departure })

export const ByRouteDeparture = () => <AirportStep title="departureAirport" onPress={next} />
