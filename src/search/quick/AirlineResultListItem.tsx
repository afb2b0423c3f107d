/*
 * Renames the fields of a found airline to the keys of the shared airline row and passes the
 * history callback on as its choice handler.
 */
import type { AirlineSearchItem } from '@/api/parsers/searchItems'
import { FoundAirline } from '@/search/rows/FoundAirline'
import type { ResultRowProps } from './QuickSearchResultsList'

interface AirlineResultListItemProps extends ResultRowProps {
  airline: AirlineSearchItem
}

export const AirlineResultListItem = ({
  airline: { iata, icao, name },
  onAddToHistory,
}: AirlineResultListItemProps) => (
  <FoundAirline airline={{ alic: icao, alia: iata, alna: name }} onChoice={onAddToHistory} />
)
