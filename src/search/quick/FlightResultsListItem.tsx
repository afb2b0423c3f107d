import { View } from 'react-native'
import { useFlightNumber, useUnits } from '@/api/format/useUnits'
import type { FlightRecord } from '@/api/parsers/flightRecord'
import { navigate } from '@/core/navigation'
import { useFlightActionSheet } from '@/flight/useFlightActionSheet'
import { t } from '@/i18n/i18n'
import { SearchFlightItem } from '@/search/rows/SearchFlightItem'
import { useRowPicture } from '@/search/rows/useRowPicture'
import type { ResultRowProps } from './QuickSearchResultsList'

interface FlightResultsListItemProps extends ResultRowProps {
  flight: FlightRecord
}

export function FlightResultsListItem({ flight, onAddToHistory }: FlightResultsListItemProps) {
  const { airline, departure, arrival, origin, destination, aircraft, fid, isBlocked } = flight
  const { designator } = useUnits()
  const { flightNumber, primary } = useFlightNumber(flight)
  const { pictureProps, band, share } = useRowPicture()
  const title = primary || aircraft.registration
  const { openActionSheet } = useFlightActionSheet(flight, {
    onShare: title && !isBlocked ? () => share({ fn: primary, title }) : undefined,
    onAction: onAddToHistory,
  })

  function openPage() {
    navigate('NewFlightPage', { flightNumber: primary, fid })
    onAddToHistory({ action: 'flightPage', label: t('flightPage') })
  }

  return (
    <View {...pictureProps}>
      {band}
      <SearchFlightItem
        airlineLogoUrl={airline.logoUrl}
        flightNumber={flightNumber}
        departureDate={departure.date}
        originCity={origin.city}
        originAirport={designator(origin.icao, origin.iata)}
        departureTime={departure.time}
        destinationCity={destination.city}
        destinationAirport={designator(destination.icao, destination.iata)}
        arrivalTime={arrival.time}
        onPress={openPage}
        onLongPress={openActionSheet}
      />
    </View>
  )
}
