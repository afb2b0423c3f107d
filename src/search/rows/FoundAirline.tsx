/*
 * Draws the search row of one airline and leaves its presses to useRowOptions, which also gets
 * onChoice. The logo address parsed from the airline serves both the row and the icon of the
 * options.
 */
import { memo } from 'react'
import { parseAirline } from '@/api/parsers/flightParts'
import { getAirlineName } from '@/api/reference/labels'
import type { AirlineRef } from '@/contract/airlines'
import { t } from '@/i18n/i18n'
import { options } from '@/search/rowOptions/airlineOptions'
import { useRowOptions } from '@/search/rowOptions/useRowOptions'
import { AirlineLogo } from '@/ui/images/AirlineLogo'
import { SearchAirlineItem } from '@/ui/rows/SearchAirlineItem'

interface FoundAirlineProps {
  airline: AirlineRef
  /** Told of what the user did with the airline. */
  onChoice(chosen: { action: string }): void
}

/** An airline that opens its page when pressed, and offers more when held. */
export const FoundAirline = memo(function FoundAirline({ airline, onChoice }: FoundAirlineProps) {
  const { press, openOptions } = useRowOptions(options, onChoice)
  const { alic, alia } = airline
  const { logoUrl } = parseAirline(airline)
  // An empty name is passed over as well as a missing one: with no name and alic 'DLH' the title
  // is 'DLH', and with neither it is the translated nA text.
  const title = getAirlineName(airline) || alic || t('nA')
  const icon = logoUrl ? <AirlineLogo logoUrl={logoUrl} size="sm" /> : undefined
  return (
    <SearchAirlineItem
      airlineLogoUrl={logoUrl}
      name={title}
      icao={alic}
      iata={alia}
      onPress={() => press(airline)}
      onLongPress={() => openOptions(airline, { title, icon })}
    />
  )
})
