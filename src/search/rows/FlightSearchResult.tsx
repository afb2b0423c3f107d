import { memo, useMemo } from 'react'
import { View } from 'react-native'
import { parseAPiFlightInfo } from '@/api/parsers/parseApiFlightInfo'
import type { FlightRow, StatusWord } from '@/contract/flightRow'
import { rowFlightDetails } from '@/flight/rowFlightDetails'
import { useUnits } from '@/format/useUnits'
import type { StatusColor } from '@/history/flightStatus'
import { type TextKey, t } from '@/i18n/i18n'
import { toFirstUpperCase } from '@/i18n/inCapitals'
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

const badges: Partial<Record<StatusWord, [label: TextKey, color: StatusColor]>> = {
  live: ['live', 'status.green'],
  landed: ['landed', 'status.blue'],
  delayed: ['delayed', 'status.yellow'],
  diverted: ['diverted', 'status.red'],
}

function statusBadge({ so, status }: FlightRow): { status: string; statusColor: StatusColor } {
  if (so === 'SCHE') return { status: t('scheduled'), statusColor: 'status.neutral' }
  const badge = status && badges[status]
  if (badge) return { status: t(badge[0]), statusColor: badge[1] }
  return { status: toFirstUpperCase(status ?? ''), statusColor: 'status.neutral' }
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
