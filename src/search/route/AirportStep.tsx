/*
 * Shows a search field above a list of airports and hands the pressed one to the caller. Without a
 * query the list offers recent and nearby airports, with one it holds what useAirportSearch found.
 * A press files the airport in the store's history and then calls onPress, with which the
 * departure and arrival steps move on. When the search has a problem, a notice with a retry takes
 * the place of the list.
 */
import { type ReactNode, useCallback, useMemo } from 'react'
import type { PickedAirport } from '@/core/searchHistory'
import { addToHistory } from '@/core/settingsSlice'
import { useKnownNearbyAirports } from '@/core/useKnownNearbyAirports'
import { capitalize } from '@/i18n/capitalize'
import { t } from '@/i18n/i18n'
import { AirportList } from '@/search/browse/AirportList'
import { airportGroups } from '@/search/browse/airportRows'
import { NoAirports } from '@/search/browse/NoAirports'
import { SearchField } from '@/search/SearchField'
import { useAirportSearch } from '@/search/useAirportSearch'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { NoAnswer } from '@/ui/boxes/NoAnswer'
import { Flex } from '@/ui/layout/Flex'
import { SearchAirportItem } from '@/ui/rows/SearchAirportItem'
import { RoutePage } from './RoutePage'

interface AirportStepProps {
  title: 'departureAirport' | 'arrivalAirport'
  /** Stands before the field. */
  chosen?: ReactNode
  /** Is not offered again. */
  filterOut?: PickedAirport
  onPress(airport: PickedAirport): void
}

/**
 * Made once, so that the list gets the same element at each render.
 */
const noAirports = <NoAirports />

/** Asks for an airport: one of the last searches, one nearby, or one that a text finds. */
export function AirportStep({ title, chosen, filterOut, onPress }: AirportStepProps) {
  const { query, airports, problem, isSearching, search, searchNow } = useAirportSearch()
  const recent = useSelector(state => state.settings.searchHistory.airports)
  const nearby = useKnownNearbyAirports()

  // The groups are built anew just when one of these inputs changes, not when isSearching alone
  // does.
  const rows = useMemo(() => {
    // An empty query counts as none, so suggestions stand there instead of results.
    const groups = query ? { searchResults: airports } : { recentSearches: recent, nearbyAirports: nearby }
    return airportGroups(groups, filterOut)
  }, [query, airports, recent, nearby, filterOut])

  // Stays the same function as long as onPress does. Callers should therefore pass a stable one,
  // as both steps do; an inline function would give the list a new renderer at each render.
  const renderAirport = useCallback(
    (airport: PickedAirport) => (
      <SearchAirportItem
        city={airport.city}
        country={airport.country_code}
        icao={airport.icao}
        iata={airport.iata}
        name={airport.name}
        onPress={() => {
          // Filed before moving on: the next step reads its recent airports from the same store.
          dispatch(addToHistory('airports', airport))
          onPress(airport)
        }}
      />
    ),
    [onPress],
  )

  const label = t(title)
  return (
    <RoutePage
      title={label}
      hint={t('enterAirportSearchTerm')}
      fields={
        <>
          {chosen}
          <Flex grow={1} shrink={1}>
            <SearchField
              accessibilityLabel={label}
              placeholder={capitalize(label)}
              loading={isSearching}
              onChangeText={search}
              autoFocus
            />
          </Flex>
        </>
      }
    >
      {problem ? (
        <NoAnswer problem={problem} isTrying={isSearching} onRetry={() => searchNow(query ?? '')} />
      ) : (
        <AirportList rows={rows} renderAirport={renderAirport} empty={query ? noAirports : undefined} />
      )}
    </RoutePage>
  )
}
