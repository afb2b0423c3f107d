/*
 * Shows an airport as a search row: the city shares the upper line with the codes, and the
 * airport's name stands below. IconRow places the flag and takes the presses.
 */
import { Pills } from '@/ui/badges/Pill'
import { Flag } from '@/ui/images/Flag'
import { Flex } from '@/ui/layout/Flex'
import { B1, B3 } from '@/ui/text/Type'
import { IconRow, type RowPresses } from './IconRow'

interface SearchAirportItemProps extends RowPresses {
  country?: string // two-letter code
  /**
   * A long city is the part that shrinks, cut to one line beside the codes.
   */
  city?: string | null
  iata?: string
  icao?: string
  name?: string
}

/** A found airport. */
export const SearchAirportItem = ({
  country,
  city,
  iata,
  icao,
  name,
  ...presses
}: SearchAirportItemProps) => (
  <IconRow icon={country && <Flag countryCode={country} size="sm" />} {...presses}>
    <Flex row align="center" justify="space-between" gap="$2">
      <B1 bold numberOfLines={1} style={{ flexShrink: 1 }}>
        {city}
      </B1>
      <Pills>
        {iata}
        {icao}
      </Pills>
    </Flex>
    <B3 weak numberOfLines={1}>
      {name}
    </B3>
  </IconRow>
)
