/*
 * Shows the airports picked so far as boxes that lead back to the step where each was picked. A
 * step that is still among the open pages is popped to; otherwise the navigation is reset to a
 * state that has it.
 */
import { popTo, resetTo, routesContainRouteName } from '@/core/navigation'
import type { PickedAirport } from '@/core/searchHistory'
import { useUnits } from '@/core/useUnits'
import { FakeField } from '@/ui/inputs/FakeField'

interface BoxProps {
  airport?: PickedAirport
  onPress(): void
}

function AirportBox({ airport, onPress }: BoxProps) {
  const { designator } = useUnits()
  return <FakeField onPress={onPress}>{designator(airport?.icao, airport?.iata)}</FakeField>
}

// A search that was repeated has begun at a later step.
function returnToDeparture() {
  if (routesContainRouteName('SearchByRouteDeparture')) popTo('SearchByRouteDeparture')
  else resetTo('Empty', [{ name: 'SearchByRouteDeparture' }])
}

/**
 * ByRouteArrival reads the departure from its parameters, so both ways hand it over; without it
 * the step could neither show nor leave out that airport.
 */
function returnToArrival(departure: PickedAirport) {
  const params = { departure }
  if (routesContainRouteName('SearchByRouteArrival')) popTo('SearchByRouteArrival', params)
  else resetTo('Empty', [{ name: 'SearchByRouteArrival', params }])
}

interface ChosenAirportsProps {
  departure: PickedAirport
  /**
   * Missing at the arrival step, where just the departure has a box.
   */
  arrival?: PickedAirport
}

/** The airports of earlier steps. A press returns to where one was chosen. */
export const ChosenAirports = ({ departure, arrival }: ChosenAirportsProps) => (
  <>
    <AirportBox airport={departure} onPress={returnToDeparture} />
    {arrival && <AirportBox airport={arrival} onPress={() => returnToArrival(departure)} />}
  </>
)
