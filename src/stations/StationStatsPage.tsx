/*
 * Shows the reception statistics of the station that the store holds at the moment. The page takes
 * the serial from the station slice, gives it to useLoading and picks one of three bodies: the
 * figures, a failure notice with a retry, or a loader. Statistics then decides whether the answer
 * tells anything at all and hands it whole to its three sections.
 */
import type { StationStatistics } from '@/contract/stations'
import { t } from '@/i18n/i18n'
import { useLoading } from '@/loading/useLoading'
import { useSelector } from '@/store/hooks'
import { EmptyPage } from '@/ui/boxes/EmptyPage'
import { NoAnswer } from '@/ui/boxes/NoAnswer'
import { Page } from '@/ui/frames/Page'
import { Loader } from '@/ui/images/Loader'
import { Flex } from '@/ui/layout/Flex'
import { selectStation } from './stationSlice'
import { StationStatsDailyTable } from './statistics/StationStatsDailyTable'
import { StationStatsFlights } from './statistics/StationStatsFlights'
import { StationStatsSummary } from './statistics/StationStatsSummary'
import { ajaxStationStatistics } from './statistics/statistics'

const MINUTE = 60_000

/** What the shown station has received. Each minute brings newer figures. */
export function StationStatsPage() {
  const serial = useSelector(state => selectStation(state).data.sn)
  const { answer, problem, retry } = useLoading(ajaxStationStatistics, serial ?? false, MINUTE)
  // An answer goes before a problem: whenever both are set, the figures stay on the screen.
  return (
    <Page title={serial}>
      <Page.ScrollView disablePullToRefresh>
        {answer ? (
          <Statistics statistics={answer} />
        ) : problem ? (
          <NoAnswer problem={problem} onRetry={retry} />
        ) : (
          <Loader style={{ marginTop: 20 }} />
        )}
      </Page.ScrollView>
    </Page>
  )
}

function Statistics({ statistics }: { statistics: StationStatistics }) {
  const { packets, day, month, lastFlights } = statistics
  // The month stands in only when the day is null or undefined.
  const lastUpdate = day ?? month
  // An empty list counts as none here, but one kind of figure is enough for the tables: no packets
  // and no flights with a month given still draws all three sections.
  if (!packets?.length && !lastUpdate && !lastFlights?.length)
    return <EmptyPage>{t('noStatisticsAvailableStation')}</EmptyPage>
  return (
    <Flex gap="$8" pb="$4">
      <StationStatsDailyTable statistics={statistics} />
      <StationStatsSummary statistics={statistics} lastUpdate={lastUpdate} />
      <StationStatsFlights statistics={statistics} lastUpdate={lastUpdate} />
    </Flex>
  )
}
