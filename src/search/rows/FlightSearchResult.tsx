import { memo, useMemo } from 'react'
import { View } from 'react-native'
import type { FlightRecord } from '@/api/parsers/flightRecord'
import { getAirlineSmallLogoUrl } from '@/api/parsers/logos'
import { parseAPiFlightInfo } from '@/api/parsers/parseApiFlightInfo'
import type { FlightRow, StatusWord } from '@/contract/flightRow'
import { useUnits } from '@/core/useUnits'
import { rowFlightDetails } from '@/flight/rowFlightDetails'
import type { Designator } from '@/format/unitChoice'
import { getFlightStatusWord, type StatusColor } from '@/history/flightStatus'
import { useTexts } from '@/i18n/useTexts'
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
  // Those known from the schedule only may have been called off, too.
  const word = so === 'SCHE' && status !== 'canceled' ? 'scheduled' : status
  return {
    status: word && getFlightStatusWord({ status: word }),
    statusColor: (word && statusColors[word]) ?? 'status.neutral',
  }
}

/** With ICAO codes a flight goes by its callsign, which may be that of another airline. */
function parseRow(flight: FlightRow, designator: Designator): FlightRecord {
  const record = parseAPiFlightInfo(flight)
  const { airline } = record
  if (designator !== 'icao' || !flight.csalic || airline.isPrivate) return record
  return { ...record, airline: { ...airline, logoUrl: getAirlineSmallLogoUrl(flight.csalic) } }
}

/** A found flight, as the server's lists have it. */
export const FlightSearchResult = memo(function FlightSearchResult({
  flight,
  headerRightType = 'date',
  addToHistory,
}: FlightSearchResultProps) {
  useTexts()
  const { units } = useUnits()
  const record = useMemo(() => parseRow(flight, units.designator), [flight, units.designator])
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
