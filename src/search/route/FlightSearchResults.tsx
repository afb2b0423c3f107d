/*
 * Lists the flights that useRouteFlights loads and asks it for more as useFurtherRows calls for
 * them. The hook holds rows, paging and problem, and this component turns them into what is seen.
 * An empty answer gives a placeholder, while loading and problems show in the footer, below any
 * rows that are there already.
 */
import { t } from '@/i18n/i18n'
import { ListLoader } from '@/search/ListLoader'
import { FlightSearchResult } from '@/search/rows/FlightSearchResult'
import { useFurtherRows } from '@/search/useFurtherRows'
import { EmptyPlaceholder } from '@/ui/boxes/EmptyPlaceholder'
import { NoAnswer } from '@/ui/boxes/NoAnswer'
import { Page } from '@/ui/frames/Page'
import { NoResultsFound } from '@/ui/icons/icons'
import { Flex } from '@/ui/layout/Flex'
import { type RouteFlightsQuery, useRouteFlights } from './useRouteFlights'

/** The flights of a route on a day. */
export function FlightSearchResults(query: RouteFlightsQuery) {
  const { flights, hasLater, problem, isLoading, loadFurther } = useRouteFlights(query)
  // Asks just while the server has announced later flights; loadFurther itself ignores calls
  // during a load.
  const paging = useFurtherRows(flights.length, () => {
    if (hasLater) loadFurther()
  })
  // Keeps the footer's loader away from the placeholder: when nothing was found and nothing is
  // loading, hasLater alone does not show it.
  const hasFound = !!flights.length
  return (
    <Page.FlatList
      data={flights}
      keyExtractor={({ fid, fnia }) => `flight_${fid ?? fnia}`}
      renderItem={({ item }) => <FlightSearchResult flight={item} headerRightType="status" />}
      ListEmptyComponent={
        isLoading || problem ? null : (
          <EmptyPlaceholder
            icon={NoResultsFound}
            title={t('noFlightsByRouteFound')}
            description={t('pleaseCheckRouteOrDate')}
          />
        )
      }
      ListFooterComponent={
        problem ? (
          <NoAnswer problem={problem} isTrying={isLoading} onRetry={loadFurther} />
        ) : isLoading || (hasFound && hasLater) ? (
          <ListLoader />
        ) : (
          <Flex pb="$8" />
        )
      }
      {...paging}
    />
  )
}
