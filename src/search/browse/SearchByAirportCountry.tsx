/*
 * Shows the airports of one country from groups that arrive ready with the route, so it loads none
 * itself. rowsOfCountries turns them into a title and airport rows, and choosing an airport files
 * the country in the history.
 */
import { useCallback, useMemo } from 'react'
import { getLocalCountryName } from '@/api/reference/countries'
import type { PageProps } from '@/core/routeNames'
import type { PickedAirport } from '@/core/searchHistory'
import { addToHistory } from '@/core/settingsSlice'
import { useTexts } from '@/i18n/useTexts'
import { FoundAirport } from '@/search/rows/FoundAirport'
import { dispatch } from '@/store/access'
import { Page } from '@/ui/frames/Page'
import { withActionSheet } from '@/ui/menus/ActionSheetProvider'
import { AirportList } from './AirportList'
import { rowsOfCountries } from './airportRows'

/** The airports of one country. */
export const SearchByAirportCountry = withActionSheet(function SearchByAirportCountry({
  route: {
    params: { selectedCountry, groupedAirports },
  },
}: PageProps<'SearchByAirportCountry'>) {
  const texts = useTexts()
  // biome-ignore lint/correctness/useExhaustiveDependencies: the title is in the user's language.
  const rows = useMemo(() => rowsOfCountries(groupedAirports), [groupedAirports, texts])

  // Depends on the country alone, which is what tells this page's history entries apart.
  const renderAirport = useCallback(
    (airport: PickedAirport) => {
      const file = () => dispatch(addToHistory('byAirport', { filter: '', selectedCountry }))
      return <FoundAirport airport={airport} onChoice={file} />
    },
    [selectedCountry],
  )

  // No onCountryPress is passed, because rowsOfCountries makes only titles and airports.
  return (
    <Page title={getLocalCountryName(selectedCountry)}>
      <AirportList rows={rows} renderAirport={renderAirport} />
    </Page>
  )
})
