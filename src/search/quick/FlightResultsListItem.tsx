import { View } from 'react-native'
import type { FlightRecord } from '@/api/parsers/flightRecord'
import { useUnits } from '@/format/useUnits'
import { useFoundFlight } from '@/search/rows/useFoundFlight'
import { SearchFlightItem } from '@/ui/rows/SearchFlightItem'
import type { ResultRowProps } from './QuickSearchResultsList'

interface FlightResultsListItemProps extends ResultRowProps {
  flight: FlightRecord
}

export function FlightResultsListItem({ flight, onAddToHistory }: FlightResultsListItemProps) {
  const { departure, arrival, origin, destination } = flight
  const { designator } = useUnits()
  const { rowProps, pictureProps, band } = useFoundFlight(flight, onAddToHistory)
  return (
    <View {...pictureProps}>
      {band}
      <SearchFlightItem
        {...rowProps}
        departureDate={departure.date}
        originCity={origin.city}
        originAirport={designator(origin.icao, origin.iata)}
        departureTime={departure.time}
        destinationCity={destination.city}
        destinationAirport={designator(destination.icao, destination.iata)}
        arrivalTime={arrival.time}
      />
    </View>
  )
}
