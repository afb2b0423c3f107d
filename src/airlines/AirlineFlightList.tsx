/*
 * Renders flights as a flat list in which day titles stand between the flights. The caller owns
 * the flights and the loading state; this list only turns them into rows and reports when its end
 * is reached. An empty list shows loading, failure or the lack of flights in one component.
 */
import { useMemo } from 'react'
import type { FlightRecord } from '@/api/parsers/flightRecord'
import { DayTitle } from '@/history/DayTitle'
import { dayRowKey, dayRows } from '@/history/dayRows'
import { FlightListItem } from '@/history/FlightListItem'
import { t } from '@/i18n/i18n'
import { NothingToShow } from '@/ui/boxes/NothingToShow'
import { Page } from '@/ui/frames/Page'
import { Loader } from '@/ui/images/Loader'
import { Flex } from '@/ui/layout/Flex'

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
  const rows = useMemo(() => dayRows(flights), [flights])
  // The footer keeps its height of 56 when no loader is in it, so the rows don't move as the
  // loader comes and goes. An empty list gets a footer only while more is being loaded.
  const hasFooter = rows.length > 0 || isLoadingMore
  return (
    <Page.FlatList
      data={rows}
      keyExtractor={dayRowKey}
      renderItem={({ item }) =>
        item.type === 'date' ? (
          <DayTitle>{item.date}</DayTitle>
        ) : (
          <FlightListItem flight={item.flight} isOfDay />
        )
      }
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
