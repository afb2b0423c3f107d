/*
 * Puts titles, countries and airports into one list that must know each row's height before it is
 * drawn. The type of a row picks both its height and its element, so a new type needs an entry in
 * each. Airports are drawn by the caller.
 */
import { memo, type ReactElement } from 'react'
import { getLocalCountryName } from '@/api/reference/countries'
import type { PickedAirport } from '@/core/searchHistory'
import { RowList } from '@/search/RowList'
import { SearchCountryItem } from '@/ui/rows/SearchCountryItem'
import type { AirportListRow } from './airportRows'
import { ListTitle } from './ListTitle'
import { airportHeight, countryHeight, titleHeight } from './rowHeights'

interface AirportListProps {
  /**
   * A new array also sends the list back to its top.
   */
  rows: AirportListRow[]
  /**
   * A new function gets past the `memo` and has all rows drawn anew.
   */
  renderAirport(airport: PickedAirport): ReactElement
  onCountryPress?(countryCode: string): void
  /** Takes the place of the rows when there are none. */
  empty?: ReactElement
}

/**
 * Each cell is fixed to this height, so it has to fit what is drawn for that type.
 */
const heights = { title: titleHeight, country: countryHeight, airport: airportHeight }
const heightOf = ({ type }: AirportListRow, fontScale: number) => heights[type](fontScale)

/** Airports and countries below their titles. Drawn again only when something of it has changed. */
export const AirportList = memo(({ rows, renderAirport, onCountryPress, empty }: AirportListProps) => (
  <RowList
    rows={rows}
    heightOf={heightOf}
    renderRow={({ type, data }) => {
      if (type === 'title') return <ListTitle>{data}</ListTitle>
      if (type === 'airport') return renderAirport(data)
      const { countryCode } = data
      return (
        <SearchCountryItem
          country={getLocalCountryName(countryCode)}
          countryCode={countryCode}
          onPress={() => onCountryPress?.(countryCode)}
        />
      )
    }}
    empty={empty}
  />
))
