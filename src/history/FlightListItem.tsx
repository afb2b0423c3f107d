/*
 * Draws one flight as a row and opens its page on a press. The flight record supplies the logo,
 * colour and date, while hooks supply the number and the two ends. A row shows either the
 * departure date or the status word, never both.
 */
import { memo } from 'react'
import type { FlightRecord } from '@/api/parsers/flightRecord'
import { navigate } from '@/core/navigation'
import { useFlightNumber } from '@/core/useUnits'
import { useTexts } from '@/i18n/useTexts'
import { SearchFlightItem } from '@/ui/rows/SearchFlightItem'
import { getFlightStatusColor, getFlightStatusWord } from './flightStatus'
import { useFlightEnds } from './useFlightEnds'

/**
 * The row is memoised on these props, so a parent's render passes it by while both stay the same;
 * a changed flight has to come as a new object.
 */
interface FlightListItemProps {
  flight: FlightRecord
  /** Lists under headings of days tell the status instead of the date. */
  isOfDay?: boolean
}

/** A flight of a list. It opens the flight's page. */
export const FlightListItem = memo(function FlightListItem({ flight, isOfDay = false }: FlightListItemProps) {
  useTexts()
  const ends = useFlightEnds(flight)
  const { flightNumber } = useFlightNumber(flight)
  const { airline, departure, fid } = flight
  return (
    <SearchFlightItem
      airlineLogoUrl={airline.logoUrl}
      flightNumber={flightNumber}
      departureDate={isOfDay ? undefined : departure.date}
      status={isOfDay ? getFlightStatusWord(flight) : undefined}
      statusColor={getFlightStatusColor(flight)}
      {...ends}
      onPress={() => navigate('NewFlightPage', { flightNumber, fid })}
    />
  )
})
