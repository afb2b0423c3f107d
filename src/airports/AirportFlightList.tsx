/*
 * Shows the departures or arrivals of an airport as rows of known height: flights, day titles and
 * buttons for earlier and later flights. As the heights are known, the offset of each row can be
 * worked out, which lets the list open below the top button and lets useSteadyRows correct the
 * scroll position when earlier flights are put in above. The caller owns the flights and the
 * loading.
 */
import { memo, useLayoutEffect, useMemo, useRef } from 'react'
import { type NativeScrollEvent, type NativeSyntheticEvent, View } from 'react-native'
import type { FlightRecord } from '@/api/parsers/flightRecord'
import { navigate } from '@/core/navigation'
import { useFlightNumber, useUnits } from '@/core/useUnits'
import { DayTitle } from '@/history/DayTitle'
import { type BoardType, getFlightStatusColor, getFlightStatusWord } from '@/history/flightStatus'
import { t } from '@/i18n/i18n'
import { useTexts } from '@/i18n/useTexts'
import type { FlatList } from '@/platform/scroll'
import { NothingToShow } from '@/ui/boxes/NothingToShow'
import { Button } from '@/ui/buttons/Button'
import { Page } from '@/ui/frames/Page'
import { ArrowDown, ArrowUp } from '@/ui/icons/icons'
import { useRowPlaces } from '@/ui/layout/useRowPlaces'
import { AirportMovementsItem } from './AirportMovementsItem'
import { type BoardRow, boardRows, rowHeight, rowKey } from './boardRows'

interface AirportFlightListProps {
  name: BoardType
  flights: FlightRecord[]
  showTopLoader: boolean
  onTopLoad(): void
  isTopLoading: boolean
  showBottomLoader: boolean
  onLoadMore(): void
  isLoadingMore: boolean
  isLoading: boolean
  hasFailed: boolean
  onRefresh(): void
}

/** A board of an airport. It opens at its first flight, with the way to earlier ones just above. */
export function AirportFlightList({
  name,
  flights,
  showTopLoader,
  onTopLoad,
  isTopLoading,
  showBottomLoader,
  onLoadMore,
  isLoadingMore,
  isLoading,
  hasFailed,
  onRefresh,
}: AirportFlightListProps) {
  // The buttons are rows too, so showing or hiding one shifts the offsets of those below it. That
  // is why both flags are among the dependencies.
  const rows = useMemo(
    () => boardRows(flights, name, { hasTop: showTopLoader, hasBottom: showBottomLoader }),
    [flights, name, showTopLoader, showBottomLoader],
  )
  // The one source of offsets and heights. getItemLayout reports them to the list and renderItem
  // forces each row to its height; if the two differed, scrolling by offset would miss its row.
  const places = useRowPlaces(rows, rowHeight)
  // An empty list has no row 1 to open at, so it opens at 0. Its own key makes the list mount
  // again when the first rows come, and only then does the initial index count.
  const isEmpty = !rows.length

  function drawRow(row: BoardRow) {
    if (row.type === 'flight') return <BoardFlight flight={row.flight} board={name} />
    if (row.type === 'date') return <DayTitle>{row.date}</DayTitle>
    return row.edge === 'top' ? (
      <Button variant="text" icon={ArrowUp} loading={isTopLoading} onPress={onTopLoad}>
        {t('earlierFlights')}
      </Button>
    ) : (
      <Button variant="text" icon={ArrowDown} loading={isLoadingMore} onPress={onLoadMore}>
        {t('laterFlights')}
      </Button>
    )
  }

  return (
    <Page.FlatList
      // Where a list opens is settled when it is made.
      key={isEmpty ? 'empty' : 'filled'}
      {...useSteadyRows(rows, places)}
      data={rows}
      keyExtractor={rowKey}
      initialScrollIndex={showTopLoader && !isEmpty ? 1 : 0}
      getItemLayout={(_, index) => places[index]!}
      renderItem={({ item, index }) => <View style={{ height: places[index]?.length }}>{drawRow(item)}</View>}
      ListEmptyComponent={
        <NothingToShow isLoading={isLoading} hasFailed={hasFailed} reload={onRefresh}>
          {t('noFlightActivityAvailable')}
        </NothingToShow>
      }
      isRefreshing={isLoading}
      onRefresh={onRefresh}
    />
  )
}

/** Flights that come above the visible ones leave those where they are. */
function useSteadyRows(rows: BoardRow[], places: ReturnType<typeof useRowPlaces>) {
  const ref = useRef<FlatList<BoardRow>>(null)
  // Refs and not state, as scrolling and remembering the last rows must not cause a render.
  const scrolled = useRef(0)
  const before = useRef({ rows, places })

  // Takes the first flight of the previous rows as an anchor and measures how far it has moved. If
  // it stood at 90 and now stands at 330, the list has grown by 240 above it, so a scroll position
  // of 50 becomes 290. It is a layout effect, so that the correction comes with the new rows and
  // not after them.
  useLayoutEffect(() => {
    const index = before.current.rows.findIndex(({ type }) => type === 'flight')
    const first = before.current.rows[index]
    // The anchor is found by key, as its index has changed. With no flight before, or when the
    // flight is gone, place is undefined and the growth is 0.
    const place = first && places[rows.findIndex(row => rowKey(row) === rowKey(first))]
    const growth = place ? place.offset - before.current.places[index]!.offset : 0
    // Must come after the growth is worked out, which needs the old places, and must happen even
    // when nothing is scrolled, so that the next change is measured from these rows.
    before.current = { rows, places }
    if (growth > 0) ref.current?.scrollToOffset({ offset: scrolled.current + growth, animated: false })
  }, [rows, places])

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    scrolled.current = nativeEvent.contentOffset.y
  }
  return { ref, onScroll }
}

const unknownTime = '--:--'

const BoardFlight = memo(function BoardFlight({ flight, board }: { flight: FlightRecord; board: BoardType }) {
  // The result is not needed. Memo holds a row back while its flight and board are the same, so
  // whatever else a row has to follow must reach it through hooks.
  useTexts()
  const { designator } = useUnits()
  const { flightNumber } = useFlightNumber(flight)
  const { airline, aircraft, fid } = flight
  // A departure shows when it leaves and where it goes; an arrival shows when it lands and where
  // it comes from. With no scheduled time the known time stands in both places, and with neither
  // both show dashes.
  const times = board === 'departures' ? flight.departure : flight.arrival
  const airport = board === 'departures' ? flight.destination : flight.origin
  return (
    <AirportMovementsItem
      airlineLogoUrl={airline.logoUrl}
      flightNumber={flightNumber}
      status={getFlightStatusWord(flight)}
      statusColor={getFlightStatusColor(flight)}
      estimated={times.time ?? unknownTime}
      scheduled={times.scheduledTime ?? times.time ?? unknownTime}
      airportCode={designator(airport.icao, airport.iata)}
      city={airport.city}
      registration={aircraft.registration}
      model={aircraft.type}
      onPress={() => navigate('NewFlightPage', { flightNumber, fid })}
    />
  )
})
