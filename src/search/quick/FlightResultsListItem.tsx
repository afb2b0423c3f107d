/*
 * Joins what two hooks derive from one flight record into a single result row, with the band drawn
 * before it in the same wrapper.
 */
import { View } from 'react-native'
import type { FlightRecord } from '@/api/parsers/flightRecord'
import { useFlightEnds } from '@/history/useFlightEnds'
import { useFoundFlight } from '@/search/rows/useFoundFlight'
import { SearchFlightItem } from '@/ui/rows/SearchFlightItem'
import type { ResultRowProps } from './QuickSearchResultsList'

interface FlightResultsListItemProps extends ResultRowProps {
  flight: FlightRecord
}

export function FlightResultsListItem({ flight, onAddToHistory }: FlightResultsListItemProps) {
  const { rowProps, pictureProps, band } = useFoundFlight(flight, onAddToHistory)
  const ends = useFlightEnds(flight)
  // The order of the spreads matters: `ends` wins over `rowProps` where both set a prop, and the
  // departure date wins over both.
  return (
    <View {...pictureProps}>
      {band}
      <SearchFlightItem {...rowProps} {...ends} departureDate={flight.departure.date} />
    </View>
  )
}
