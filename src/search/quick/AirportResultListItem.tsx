/*
 * Hands a found airport to the shared airport row, with the country code under another key, and
 * passes the history callback on as its choice handler.
 */
import type { AirportSearchItem } from '@/api/parsers/searchItems'
import { FoundAirport } from '@/search/rows/FoundAirport'
import type { ResultRowProps } from './QuickSearchResultsList'

interface AirportResultListItemProps extends ResultRowProps {
  airport: AirportSearchItem
}

export const AirportResultListItem = ({
  airport: { city, countryCode, iata, icao, name },
  onAddToHistory,
}: AirportResultListItemProps) => (
  <FoundAirport airport={{ city, country_code: countryCode, iata, icao, name }} onChoice={onAddToHistory} />
)
