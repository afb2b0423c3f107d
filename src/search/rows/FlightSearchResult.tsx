import { memo, useMemo } from 'react'
import { View } from 'react-native'
import { parseAPiFlightInfo } from '@/api/parsers/parseApiFlightInfo'
import type { FlightRow, StatusWord } from '@/contract/flightRow'
import { rowFlightDetails } from '@/flight/rowFlightDetails'
import { useUnits } from '@/format/useUnits'
import { getFlightStatusWord, type StatusColor } from '@/history/flightStatus'
import { useTexts } from '@/i18n/useLocale'
import { SearchFlightItem } from '@/ui/rows/SearchFlightItem'
import { useFoundFlight } from './useFoundFlight'

interface FlightSearchResultProps {
  flight: FlightRow
  /** What stands at the end of the row's first line. */
  headerRightType?: 'date' | 'status'
  /** Told of what the user did with the flight. */
  addToHistory?(chosen: { action: string; label?: string }): void
}

const statusColors: Partial<Record<StatusWord, StatusColor>> = {
  live: 'status.green',
  landed: 'status.blue',
  delayed: 'status.yellow',
  diverted: 'status.red',
}

function statusBadge({ so, status }: FlightRow): { status?: string; statusColor: StatusColor } {
  const word = so === 'SCHE' ? 'scheduled' : status
  return {
    status: word && getFlightStatusWord({ status: word }),
    statusColor: (word && statusColors[word]) ?? 'status.neutral',
  }
}

/** A found flight, as the server's lists have it. */
export const FlightSearchResult = memo(function FlightSearchResult({
  flight,
  headerRightType = 'date',
  addToHistory,
}: FlightSearchResultProps) {
  useTexts()
  const { units } = useUnits()
  const record = useMemo(() => parseAPiFlightInfo(flight), [flight])
  const { rowProps, pictureProps, band } = useFoundFlight(record, addToHistory)
  return (
    <View {...pictureProps}>
      {band}
      <SearchFlightItem
        {...rowProps}
        {...(headerRightType === 'status' ? statusBadge(flight) : { departureDate: flight.day })}
        flightDetails={rowFlightDetails(flight, units.designator)}
      />
    </View>
  )
})
