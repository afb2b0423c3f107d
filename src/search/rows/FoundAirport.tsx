import { memo } from 'react'
import type { PickedAirport } from '@/core/searchHistory'
import { options } from '@/search/rowOptions/airportOptions'
import { useRowOptions } from '@/search/rowOptions/useRowOptions'
import { Flag } from '@/ui/images/Flag'
import { SearchAirportItem } from '@/ui/rows/SearchAirportItem'

interface FoundAirportProps {
  airport: PickedAirport
  /** Told of what the user did with the airport. */
  onChoice(chosen: { action: string }): void
}

/** An airport that opens on the map when pressed, and offers more when held. */
export const FoundAirport = memo(function FoundAirport({ airport, onChoice }: FoundAirportProps) {
  const { press, openOptions } = useRowOptions(options, onChoice)
  const { city, country_code, icao, iata, name } = airport
  const codes = { icao, iata }
  const head = {
    title: city || name || iata || icao,
    icon: <Flag countryCode={country_code} size="sm" />,
  }
  return (
    <SearchAirportItem
      city={city}
      country={country_code}
      {...codes}
      name={name}
      onPress={() => press(codes)}
      onLongPress={() => openOptions(codes, head)}
    />
  )
})
