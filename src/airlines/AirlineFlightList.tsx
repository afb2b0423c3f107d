import { useMemo } from 'react'
import type { FlightRecord } from '@/api/parsers/flightRecord'
import { FlightListItem } from '@/history/FlightListItem'
import { groupFlightsByDateSorted } from '@/history/flightStatus'
import { t } from '@/i18n/i18n'
import { NothingToShow } from '@/ui/boxes/NothingToShow'
import { Page } from '@/ui/frames/Page'
import { Loader } from '@/ui/images/Loader'
import { Flex } from '@/ui/layout/Flex'
import { B3 } from '@/ui/text/Type'

type Row = { type: 'date'; date: string } | { type: 'flight'; flight: FlightRecord }

const rowsOf = (flights: FlightRecord[]) =>
  Object.entries(groupFlightsByDateSorted(flights, 'asc')).flatMap(([date, ofDay]): Row[] => [
    { type: 'date', date },
    ...ofDay.map(flight => ({ type: 'flight' as const, flight })),
  ])

interface AirlineFlightListProps {
  flights: FlightRecord[]
  onLoadMore(): void
  isLoading: boolean
  isLoadingMore: boolean
  hasFailed: boolean
  reload(): void
}

/** Flights under their days. It asks for more when its end comes into view. */
export function AirlineFlightList({
  flights,
  onLoadMore,
  isLoading,
  isLoadingMore,
  hasFailed,
  reload,
}: AirlineFlightListProps) {
  const rows = useMemo(() => rowsOf(flights), [flights])
  const hasFooter = rows.length > 0 || isLoadingMore
  return (
    <Page.FlatList
      data={rows}
      keyExtractor={row => (row.type === 'date' ? row.date : String(row.flight.fid))}
      renderItem={({ item }) =>
        item.type === 'date' ? <Day>{item.date}</Day> : <FlightListItem flight={item.flight} isOfDay />
      }
      ItemSeparatorComponent={Gap}
      ListEmptyComponent={
        <NothingToShow isLoading={isLoading} hasFailed={hasFailed} reload={reload}>
          {t('noFlightActivityAvailable')}
        </NothingToShow>
      }
      ListFooterComponent={
        hasFooter ? (
          <Flex center pv="$4" style={{ height: 56 }}>
            {isLoadingMore && <Loader size={24} />}
          </Flex>
        ) : undefined
      }
      onEndReached={onLoadMore}
      isRefreshing={isLoading}
      disablePullToRefresh
    />
  )
}

const Day = ({ children }: { children: string }) => (
  <Flex pt="$4">
    <B3 heading={2}>{children}</B3>
  </Flex>
)

const Gap = () => <Flex pt="$2" />
