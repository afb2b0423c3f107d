/*
 * Takes the departure from the page's parameters, shows it beside the field, keeps it out of the
 * list, and goes on to the choice of the day with both airports.
 */
import { useCallback } from 'react'
import { navigate } from '@/core/navigation'
import type { PageProps } from '@/core/routeNames'
import type { PickedAirport } from '@/core/searchHistory'
import { AirportStep } from './AirportStep'
import { ChosenAirports } from './ChosenAirports'

export function ByRouteArrival({ route: { params } }: PageProps<'SearchByRouteArrival'>) {
  const { departure } = params
  // Changes just with the departure, so AirportStep can keep its row renderer.
  const next = useCallback(
    (arrival: PickedAirport) => navigate('SearchByRouteDate', { departure, arrival }),
    [departure],
  )
  return (
    <AirportStep
      title="arrivalAirport"
      chosen={<ChosenAirports departure={departure} />}
      filterOut={departure}
      onPress={next}
    />
  )
}
