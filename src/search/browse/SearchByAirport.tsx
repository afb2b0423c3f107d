/*
 * Lists airports in one of three shapes: the matches of a query sorted by city, the airports of
 * one selected country, or nearby airports followed by all countries below their initials. Typed
 * text goes through useAirportSearch, whose airports feed the rows, and a problem replaces the
 * list with a retry. Pressing a country groups its airports and hands them to the country page
 * through the route. On mounting, the screen also tries to fill in missing nearby airports from
 * the user's position.
 */
import { useCallback, useEffect, useMemo } from 'react'
import { type AirportListItem, getAirportList } from '@/api/reference/airports'
import { getLocalCountryName } from '@/api/reference/countries'
import { navigate } from '@/core/navigation'
import { hasLocationPermission } from '@/core/permissions'
import type { PageProps } from '@/core/routeNames'
import type { PickedAirport } from '@/core/searchHistory'
import { addToHistory } from '@/core/settingsSlice'
import { useKnownNearbyAirports } from '@/core/useKnownNearbyAirports'
import { locateUser } from '@/core/userPosition'
import { fetchNearbyAirports } from '@/core/userSlice'
import { t } from '@/i18n/i18n'
import { useTexts } from '@/i18n/useTexts'
import { NoAirports } from '@/search/browse/NoAirports'
import { ListLoader } from '@/search/ListLoader'
import { FoundAirport } from '@/search/rows/FoundAirport'
import { SearchField } from '@/search/SearchField'
import { useAirportSearch } from '@/search/useAirportSearch'
import { dispatch, getState } from '@/store/access'
import { NoAnswer } from '@/ui/boxes/NoAnswer'
import { Page } from '@/ui/frames/Page'
import { withActionSheet } from '@/ui/menus/ActionSheetProvider'
import { AirportList } from './AirportList'
import {
  airportRows,
  countryRows,
  groupAirports,
  rowsOfCountries,
  sortByCity,
  titledRows,
} from './airportRows'

/**
 * Created once, so the list gets the same element on each render.
 */
const noAirports = <NoAirports />
const loading = <ListLoader />

const isOf = (country: string) => (airport: AirportListItem) => airport.country_code === country

async function findNearbyAirports() {
  const { settings, user } = getState()
  // Only an array that is empty counts as missing; any other value ends the attempt, as does a
  // setting that is off or a lacking permission.
  const isMissing = Array.isArray(user.nearbyAirports) && !user.nearbyAirports.length
  if (!settings.locationAllowed || !isMissing || !(await hasLocationPermission())) return
  // The fetch below takes no position as an argument, so the user is located before it is
  // dispatched.
  await locateUser({ maximumAge: 60_000 })
  dispatch(fetchNearbyAirports())
}

async function openCountry(selectedCountry: string) {
  // Filtering first leaves at most one country in the groups, and true makes them carry the
  // airports that the next page shows.
  const groupedAirports = groupAirports((await getAirportList()).filter(isOf(selectedCountry)), true)
  navigate('SearchByAirportCountry', { selectedCountry, groupedAirports })
}

/** All airports by country, or those that a text finds. */
export const SearchByAirport = withActionSheet(function SearchByAirport({
  route: { params },
}: PageProps<'SearchByAirport'>) {
  const { filter = '', selectedCountry } = params ?? {}
  // While the hook gives no query of its own, the route's filter counts as the query, so the rows
  // take the shape of a search from the start.
  const { query = filter, airports, problem, isSearching, search, searchNow } = useAirportSearch(filter)
  const nearbyAirports = useKnownNearbyAirports()
  const texts = useTexts()

  useEffect(() => {
    findNearbyAirports().catch(() => {}) // the list does without them
  }, [])

  // biome-ignore lint/correctness/useExhaustiveDependencies: the rows stand in the order of the language.
  const rows = useMemo(() => {
    // The country's filter applies to every shape, but a query decides first how the rows look.
    // While airports are undefined the empty array stands in, so nearby airports can show before
    // the others arrive.
    const shown = (selectedCountry ? airports?.filter(isOf(selectedCountry)) : airports) ?? []
    if (query) return airportRows(sortByCity(shown))
    if (selectedCountry) return rowsOfCountries(groupAirports(shown, true))
    return [...titledRows(t('nearbyAirports'), nearbyAirports), ...countryRows(groupAirports(shown, false))]
  }, [query, airports, nearbyAirports, selectedCountry, texts])

  // Made anew when the query or the country changes, because the history entry holds both; with
  // older values a choice would be filed under a search that the user has left.
  const renderAirport = useCallback(
    (airport: PickedAirport) => {
      const file = () => dispatch(addToHistory('byAirport', { filter: query, selectedCountry }))
      return <FoundAirport airport={airport} onChoice={file} />
    },
    [query, selectedCountry],
  )

  // An empty list has two meanings: undefined airports are still on their way, while a loaded
  // array without rows is a search that found nothing.
  return (
    <Page
      title={selectedCountry ? getLocalCountryName(selectedCountry) : `${t('search')} ${t('byAirport')}`}
      header={
        !selectedCountry && (
          <SearchField
            hint={t('filterByAirportSearchTerm')}
            initialValue={filter}
            loading={isSearching}
            onChangeText={search}
          />
        )
      }
    >
      {problem ? (
        <NoAnswer problem={problem} isTrying={isSearching} onRetry={() => searchNow(query)} />
      ) : (
        <AirportList
          rows={rows}
          renderAirport={renderAirport}
          onCountryPress={openCountry}
          empty={airports ? noAirports : loading}
        />
      )}
    </Page>
  )
})
