/*
 * Puts together the page of an airline from two separate requests: the airline with its fleet, and
 * its statistics. The sections appear once the airline is there; the statistics may come later, so
 * their tables carry a loading and retry state of their own. Until then a skeleton or a notice
 * fills the page. The fleet and activity sections lead on to their full lists.
 */
import type { AirlineInfo } from '@/api/parsers/parseApiAirlineInfo'
import { useBookmarkStar } from '@/bookmarks/useBookmarkStar'
import type { AirlineAirport } from '@/contract/airlines'
import { navigate } from '@/core/navigation'
import type { PageProps } from '@/core/routeNames'
import { t } from '@/i18n/i18n'
import { DetailBox } from '@/ui/boxes/DetailBox'
import { NothingToShow } from '@/ui/boxes/NothingToShow'
import { StatsTable, type StatsTableProps } from '@/ui/boxes/StatsTable'
import { Button } from '@/ui/buttons/Button'
import { Page } from '@/ui/frames/Page'
import { SubjectTitle } from '@/ui/frames/SubjectTitle'
import { Flex } from '@/ui/layout/Flex'
import { Grid } from '@/ui/layout/Grid'
import { Section } from '@/ui/layout/Section'
import { AirlineInformation } from './AirlineInformation'
import { airportMovements } from './airportMovements'
import { type FleetGroup, groupName } from './fleetGroups'
import { useAirlineInfo, useAirlineStatistics } from './useAirline'

/** An airline, its fleet and how much it flies. */
export function AirlinePage({ route: { params } }: PageProps<'NewAirlinePage'>) {
  const { icao, name } = params
  const { airline, fleet, isFetching, hasFailed, reload } = useAirlineInfo(icao)
  const { statistics, isFetching: isCounting, retry } = useAirlineStatistics(icao)
  // Spread into both tables below, as activity and movements come from the same request. A retry
  // from either one asks for both.
  const arrival = { loading: isCounting, onRetry: retry }
  const star = useBookmarkStar(bookmarkOf(airline))
  // The name from the route shows at once, before anything has loaded. Without it the title goes
  // from the ICAO code to the loaded name.
  const title = <SubjectTitle i18nKey="airlinePageTop" values={{ name: name || airline?.name || icao }} />
  return (
    <Page title={title} actions={[star]}>
      <Page.ScrollView disablePullToRefresh>
        {airline && (
          <Flex gap="$8">
            <AirlineInformation {...airline} />
            <Fleet icao={icao} groups={fleet ?? []} />
            <Activity icao={icao} ranges={statistics?.utilization} {...arrival} />
            <Movements airports={statistics?.airports} {...arrival} />
          </Flex>
        )}
        {!airline && isFetching && <Loading />}
        {!airline && <NothingToShow isLoading={isFetching} hasFailed={hasFailed} reload={reload} />}
      </Page.ScrollView>
    </Page>
  )
}

/**
 * The star's hook has to run at each render, also before the airline is known, so this returns a
 * bookmark with empty data instead of nothing.
 */
function bookmarkOf(airline: AirlineInfo | undefined) {
  const { icao, name } = airline ?? {}
  return { type: 'airline' as const, data: icao ? [icao, name] : [], fullInfo: icao ? { alna: name } : {} }
}

/**
 * The table shows just the name and size of each group; the aircraft themselves are on the page
 * that the button opens.
 */
function Fleet({ icao, groups }: { icao: string; groups: FleetGroup[] }) {
  return (
    <Section title={t('airlineFleet')}>
      <StatsTable
        columns={{ type: t('aircraftModel'), units: t('fleetUnits') }}
        data={groups.map(group => ({ type: groupName(group), units: group.numberOfUnits }))}
        emptyMessage={t('noFleetInformationAvailable')}
      />
      <Button size="lg" onPress={() => navigate('AirlineFleetPage', { icao })}>
        {t('seeAirlineFleet')}
      </Button>
    </Section>
  )
}

/**
 * Neither of these two props depends on the columns of a table, so never can stand for the row
 * type.
 */
type Arrival = Pick<StatsTableProps<never>, 'loading' | 'onRetry'>
interface ActivityProps extends Arrival {
  icao: string
  ranges?: Record<string, { flights: number }>
}

/**
 * Before the statistics arrive the ranges default to an empty object, which gives no rows. The
 * rows keep the order of the object's keys, so the order of the ranges is set by the data.
 */
function Activity({ icao, ranges = {}, ...arrival }: ActivityProps) {
  return (
    <Section title={t('airlineActivity')}>
      <StatsTable
        columns={{ range: t('dateRange'), flights: t('movements') }}
        data={Object.entries(ranges).map(([range, { flights }]) => ({ range, flights }))}
        emptyMessage={t('noFlightActivityAvailable')}
        {...arrival}
      />
      <Button size="lg" onPress={() => navigate('AirlineFlightsPage', { icao })}>
        {t('seeAirlineActivity')}
      </Button>
    </Section>
  )
}

/**
 * The table is there when airports are known or a retry can be offered, so a failed request still
 * has its retry. With neither, only the section title stands.
 */
function Movements({ airports, ...arrival }: Arrival & { airports?: AirlineAirport[] }) {
  return (
    <Section title={t('airportMovements')}>
      {(airports || arrival.onRetry) && (
        <StatsTable
          columns={{ airport: t('airport'), average: t('avgMovsDay') }}
          data={airportMovements(airports ?? [])}
          emptyMessage={t('noFlightActivityAvailable')}
          {...arrival}
        />
      )}
    </Section>
  )
}

/**
 * Has the same grid as AirlineInformation, one full box above a row of two, so the boxes keep
 * their places when the data comes.
 */
const Loading = () => (
  <Section title={t('airlineInformation')}>
    <Grid>
      <DetailBox.Skeleton />
      <Grid.Row>
        <DetailBox.Skeleton />
        <DetailBox.Skeleton />
      </Grid.Row>
    </Grid>
  </Section>
)
