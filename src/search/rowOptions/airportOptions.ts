/*
 * Offers the map and the lists of flights for an airport that a search found. A press of the row
 * locates it on the map. The two map actions differ just in the filter flag, and the two lists of
 * flights in the tab.
 */
import { focusMap, navigate } from '@/core/navigation'
import type { Designator } from '@/format/unitChoice'
import { formatDesignator } from '@/format/units'
import { ArrivalsSolid, DeparturesSolid, FiltersAlt, MapView } from '@/ui/icons/icons'
import type { RowOption } from './rowOption'

interface AirportCodes {
  icao: string
  iata?: string
}

/**
 * The first call fixes the tab, and the function it returns is the onPress of the table.
 * useRowOptions hands it the designator from the settings, which decides the code passed on;
 * without one, IATA is taken.
 */
const openFlights =
  (tab: 'departures' | 'arrivals') =>
  ({ icao, iata }: AirportCodes, designator: Designator = 'iata') =>
    navigate('AirportFlightsPage', { icao, code: formatDesignator(icao, iata, designator).primary, tab })

export const options: RowOption<AirportCodes>[] = [
  {
    action: 'locateOnMap',
    label: 'locateOnMap',
    icon: MapView,
    isOnPressAction: true,
    onPress: ({ icao }) => focusMap({ type: 'airport', id: icao, filter: false }),
  },
  {
    action: 'filterByThisAirport',
    label: 'filterByThisAirport',
    icon: FiltersAlt,
    onPress: ({ icao }) => focusMap({ type: 'airport', id: icao, filter: true }),
  },
  { action: 'departures', label: 'departures', icon: DeparturesSolid, onPress: openFlights('departures') },
  { action: 'arrivals', label: 'arrivals', icon: ArrivalsSolid, onPress: openFlights('arrivals') },
]
