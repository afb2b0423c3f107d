import type { AirportSearchItem } from '@/api/parsers/searchItems'
import { options } from '@/search/rowOptions/airportOptions'
import { useRowOptions } from '@/search/rowOptions/useRowOptions'
import { SearchAirportItem } from '@/search/rows/SearchAirportItem'
import { Flag } from '@/ui/images/Flag'
import type { ResultRowProps } from './QuickSearchResultsList'

interface AirportResultListItemProps extends ResultRowProps {
  airport: AirportSearchItem
}

export function AirportResultListItem({ airport, onAddToHistory }: AirportResultListItemProps) {
  const { press, openOptions } = useRowOptions(options, onAddToHistory)
  const { city, countryCode, iata, icao, name } = airport
  const title = city || name || iata || icao
  return (
    <SearchAirportItem
      city={city}
      country={countryCode}
      iata={iata}
      icao={icao}
      name={name}
      onPress={() => press(airport)}
      onLongPress={() => openOptions(airport, { title, icon: <Flag countryCode={countryCode} size="sm" /> })}
    />
  )
}
