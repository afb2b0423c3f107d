/*
 * Shows an airline as a search row, its name cut to one line above its two codes, with logo and
 * presses handed to IconRow.
 */
import { Pills } from '@/ui/badges/Pill'
import { AirlineLogo } from '@/ui/images/AirlineLogo'
import { B1 } from '@/ui/text/Type'
import { IconRow, type RowPresses } from './IconRow'

interface SearchAirlineItemProps extends RowPresses {
  /**
   * Without it the row has no 40 wide icon column.
   */
  airlineLogoUrl?: string
  name?: string
  icao?: string
  iata?: string
}

/** A found airline. */
export const SearchAirlineItem = ({
  airlineLogoUrl,
  name,
  icao,
  iata,
  ...presses
}: SearchAirlineItemProps) => (
  <IconRow icon={airlineLogoUrl && <AirlineLogo logoUrl={airlineLogoUrl} size="xl" />} {...presses}>
    <B1 bold numberOfLines={1}>
      {name}
    </B1>
    <Pills>
      {icao}
      {iata}
    </Pills>
  </IconRow>
)
