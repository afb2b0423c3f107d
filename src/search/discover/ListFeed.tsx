/*
 * Shows one feed as a list that loads more on scrolling and starts over on a refresh. useFeed
 * supplies the flights along with the state of loading, permission and position. A missing
 * permission replaces the whole list, while the other states are told at its foot.
 */
import { useIsFocused } from '@react-navigation/native'
import { logClick } from '@/core/analytics/logClick'
import { EnableLocation } from '@/core/EnableLocation'
import { useDidMountEffect } from '@/core/useDidMountEffect'
import { ListLoader } from '@/search/ListLoader'
import { useFurtherRows } from '@/search/useFurtherRows'
import { NoAnswer } from '@/ui/boxes/NoAnswer'
import { Page } from '@/ui/frames/Page'
import { Flex } from '@/ui/layout/Flex'
import { Story } from './Story'
import { useFeed } from './useFeed'

type ListedFeed = 'mostTracked' | 'nearby'

const clicks = {
  mostTracked: 'most_tracked_flight_feed_clicked',
  nearby: 'near_flight_feed_clicked',
} as const
const noFlights = { mostTracked: 'didNotFindFlights', nearby: 'didNotFindFlightsNearYou' } as const

/** A tab of live flights, which grows as the user scrolls. */
export function ListFeed({ feed }: { feed: ListedFeed }) {
  const { flights, hasFailed, isLoading, isAllowed, isUserMissing, refresh, loadFurther } = useFeed(feed)
  const paging = useFurtherRows(flights.length, loadFurther)
  const isShown = useIsFocused()
  // The effect also runs when the tab loses focus, hence the check.
  useDidMountEffect(() => {
    if (isShown) logClick(clicks[feed])
  }, [isShown])

  // Returns only after all hooks have been called, as their order must not differ between renders.
  if (!isAllowed) {
    return (
      <Flex flex={1} center p="$6">
        <EnableLocation />
      </Flex>
    )
  }

  // The order of the checks matters: loading hides an earlier failure, and a missing position is
  // named before the general messages. An error is told only when there are no flights to show.
  function foot() {
    if (isLoading) return <ListLoader />
    if (isUserMissing) return <NoAnswer problem="couldNotFindLocation" onRetry={refresh} />
    if (flights.length) return <Flex pb="$8" />
    return <NoAnswer problem={hasFailed ? 'errorConnectingServer' : noFlights[feed]} onRetry={refresh} />
  }

  // Without flights the foot grows, so that the loader or message can fill the free space. A
  // flight without a fid takes its index as key.
  return (
    <Page.FlatList
      data={flights}
      keyExtractor={({ fid }, index) => String(fid ?? index)}
      renderItem={({ item }) => <Story data={item} feed={feed} />}
      ListFooterComponent={foot()}
      ListFooterComponentStyle={flights.length ? undefined : { flexGrow: 1 }}
      onRefresh={refresh}
      contentContainerStyle={{ paddingTop: 16 }}
      {...paging}
    />
  )
}
