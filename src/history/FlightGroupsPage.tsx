/*
 * Shows a history as a single list in which a heading row precedes the flights of its group. The
 * flights are grouped by status and flattened into rows of two kinds, and the kind of a row
 * decides its key and what is drawn. Loading, failure and reload come from the caller's history
 * and reach the placeholder that stands in for an empty list.
 */
import { type ReactNode, useMemo } from 'react'
import type { FlightRecord } from '@/api/parsers/flightRecord'
import { type TextKey, t } from '@/i18n/i18n'
import { toFirstUpperCase } from '@/i18n/inCapitals'
import { NothingToShow } from '@/ui/boxes/NothingToShow'
import { Page } from '@/ui/frames/Page'
import { Flex } from '@/ui/layout/Flex'
import { B1 } from '@/ui/text/Type'
import { FlightListItem } from './FlightListItem'
import { type FlightsByStatus, groupFlightsByStatus } from './flightStatus'
import type { useHistory } from './useHistory'

type Row = { type: 'title'; title: TextKey } | { type: 'flight'; flight: FlightRecord }

/**
 * Groups keep the order in which groupFlightsByStatus creates its keys. An empty group gives no
 * heading, so without flights there are no rows at all and the list's placeholder can show.
 */
function rowsOf(flights: FlightRecord[]): Row[] {
  const groups = Object.entries(groupFlightsByStatus(flights)) as [keyof FlightsByStatus, FlightRecord[]][]
  return groups.flatMap(([title, ofGroup]): Row[] =>
    ofGroup.length
      ? [{ type: 'title', title }, ...ofGroup.map(flight => ({ type: 'flight' as const, flight }))]
      : [],
  )
}

interface FlightGroupsPageProps {
  title: ReactNode
  history: Pick<ReturnType<typeof useHistory>, 'flights' | 'isLoading' | 'hasFailed' | 'reload'>
}

/** Lists scheduled, live and past flights, each group under its heading. */
export function FlightGroupsPage({ title, history }: FlightGroupsPageProps) {
  const { flights, isLoading, hasFailed, reload } = history
  // Grouping reads the clock, so a flight changes its group only when a new flights array arrives,
  // not as time passes.
  const rows = useMemo(() => rowsOf(flights), [flights])
  return (
    <Page title={title}>
      <Page.FlatList
        data={rows}
        keyExtractor={(row, index) => (row.type === 'title' ? row.title : (row.flight.fid ?? String(index)))}
        renderItem={({ item }) =>
          item.type === 'title' ? <GroupTitle title={item.title} /> : <FlightListItem flight={item.flight} />
        }
        ListEmptyComponent={
          <NothingToShow isLoading={isLoading} hasFailed={hasFailed} reload={reload}>
            {t('noFlightsOnMap')}
          </NothingToShow>
        }
        isRefreshing={isLoading}
      />
    </Page>
  )
}

const GroupTitle = ({ title }: { title: TextKey }) => (
  <Flex pt="$4">
    <B1 bold heading={2}>
      {toFirstUpperCase(t(title))}
    </B1>
  </Flex>
)
