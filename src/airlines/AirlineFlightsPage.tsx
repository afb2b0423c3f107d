/*
 * Shows the flights of one airline in three tabs: all, departed and scheduled. The tabs share a
 * single history, so they are filtered views of the same flights, and loading more in one of them
 * adds to the source of the others too.
 */
import type { FlightRecord } from '@/api/parsers/flightRecord'
import type { PageProps } from '@/core/routeNames'
import { isDepartedFlight, isScheduledFlight } from '@/history/flightStatus'
import { useHistory } from '@/history/useHistory'
import { capitalize } from '@/i18n/capitalize'
import { t } from '@/i18n/i18n'
import { Page } from '@/ui/frames/Page'
import { SubjectTitle } from '@/ui/frames/SubjectTitle'
import { Tabs } from '@/ui/tabs/Tabs'
import { AirlineFlightList } from './AirlineFlightList'

/** The flights of an airline, of now and the next days. */
export function AirlineFlightsPage({ route: { params } }: PageProps<'AirlineFlightsPage'>) {
  const { icao } = params
  const { flights, hasLater, loadMore, isLoading, isLoadingMore, hasFailed, reload } = useHistory(
    'alic',
    icao,
  )
  // The loading and failure state is that of the shared history, whatever the tab. Reaching the
  // end asks for more only while later flights are left, so the end of the last page sends no
  // request.
  const list = (ofTab: FlightRecord[]) => (
    <AirlineFlightList
      flights={ofTab}
      onLoadMore={() => hasLater && loadMore()}
      isLoading={isLoading}
      isLoadingMore={isLoadingMore}
      hasFailed={hasFailed}
      reload={reload}
    />
  )
  return (
    <Page title={<SubjectTitle i18nKey="flightNumberFlights" values={{ flightNumber: icao }} />}>
      <Tabs lazy>
        <Tabs.Tab name="all" label={t('all')}>
          {list(flights)}
        </Tabs.Tab>
        <Tabs.Tab name="departed" label={capitalize(t('departed'))}>
          {list(flights.filter(isDepartedFlight))}
        </Tabs.Tab>
        <Tabs.Tab name="scheduled" label={t('scheduled')}>
          {list(flights.filter(isScheduledFlight))}
        </Tabs.Tab>
      </Tabs>
    </Page>
  )
}
