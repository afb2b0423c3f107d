/*
 * Shows the arrivals and departures of the selected airport in two tabs. Both tabs use the same
 * list, which reads rows, errors and the fetching flag from the store and picks its half by
 * direction. Its parent decides when the loader replaces the rows and what a refresh does. Pulling
 * the list and pressing the button of a notice lead to that same refresh.
 */
import type { MaterialTopTabNavigationOptions } from '@react-navigation/material-top-tabs'
import { Pressable, StyleSheet, View } from 'react-native'
import type { LiveBoardRow } from '@/contract/flightLists'
import { t } from '@/i18n/i18n'
import { AIRPORT_LIVE_ERROR_LIMIT, selectAirportLive } from '@/map/airportLiveSlice'
import { RefreshControl, ScrollView } from '@/platform/scroll'
import { Text } from '@/platform/text'
import { useSelector } from '@/store/hooks'
import { Loader } from '@/ui/alwaysLight/components/Loader'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { commonStyles } from '@/ui/alwaysLight/styles'
import { Refresh } from '@/ui/icons/icons'
import { Rows } from '@/ui/layout/Rows'
import { Tabs } from '@/ui/tabs/Tabs'
import { AirportLiveFlight } from './AirportLiveFlight'
import type { MovementType } from './movement'

interface LiveBoardProps {
  /** The user waits for the rows. */
  isLoading: boolean
  /**
   * Called with no argument; the parent knows which airport to load.
   */
  onRefresh(): void
}

/** What arrives at the airport and what leaves it. */
export const LiveBoard = (props: LiveBoardProps) => (
  <Tabs initialTab="arrivals" look={darkBar}>
    <Tabs.Tab name="arrivals" label={t('arrivals')}>
      <Movements type="arrival" {...props} />
    </Tabs.Tab>
    <Tabs.Tab name="departures" label={t('departures')}>
      <Movements type="departure" {...props} />
    </Tabs.Tab>
  </Tabs>
)

function Movements({ type, isLoading, onRefresh }: LiveBoardProps & { type: MovementType }) {
  const { data, error, isFetching } = useSelector(selectAirportLive)
  const units = useSelector(state => state.settings.units)
  // Undefined means that no rows have come yet and shows an empty list; an empty array means that
  // there are no flights and shows the notice.
  const flights = (type === 'arrival' ? data.dataFrom : data.dataTo) as LiveBoardRow[] | undefined
  // At the limit the error notice replaces even rows that are still held. Below it, an error
  // counts just when there are no rows and no request is running, so a single failed refresh
  // leaves the old rows on screen.
  const hasFailed = error >= AIRPORT_LIVE_ERROR_LIMIT || (error > 0 && !flights && !isFetching)
  // Follows the parent's flag and not isFetching, so a fetch that the user does not wait for
  // leaves the rows in place. The selectors above must run before this return.
  if (isLoading) return <Loader style={styles.loader} />
  // refreshing stays false because the loader above shows the progress. A row without a fid takes
  // its position as key.
  return (
    <ScrollView
      style={styles.list}
      refreshControl={
        <RefreshControl refreshing={false} onRefresh={onRefresh} colors={[fixedPalette.logoGreen]} />
      }
    >
      {hasFailed || flights?.length === 0 ? (
        <Notice onRefresh={onRefresh}>{t(hasFailed ? 'errorConnectingServer' : 'didNotFindFlights')}</Notice>
      ) : (
        <Rows>
          {flights?.map((flight, index) => (
            <AirportLiveFlight key={flight.fid ?? index} type={type} units={units} data={flight} />
          ))}
        </Rows>
      )}
    </ScrollView>
  )
}

/**
 * The alert role lets a screen reader announce the text when it appears.
 */
const Notice = ({ children, onRefresh }: { children: string; onRefresh(): void }) => (
  <View style={styles.notice}>
    <Text role="alert" style={[commonStyles.mediumDarkBlackText, styles.text]}>
      {children}
    </Text>
    <Pressable accessibilityRole="button" accessibilityLabel={t('tryAgain')} hitSlop={10} onPress={onRefresh}>
      <Refresh width={24} height={24} color="primary" />
    </Pressable>
  </View>
)

/**
 * Any name other than 'arrivals' reads as departures, so a third tab would need a case of its own
 * here.
 */
function TabLabel({ name, isActive }: { name: string; isActive: boolean }) {
  const color = isActive ? fixedPalette.primary : fixedPalette.lightGray
  return (
    <View style={[styles.tab, isActive && styles.active]}>
      <Text allowFontScaling={false} style={[commonStyles.tabTitle, { color }]}>
        {t(name === 'arrivals' ? 'arrivals' : 'departures')}
      </Text>
    </View>
  )
}

const darkBar: MaterialTopTabNavigationOptions = {
  tabBarStyle: { backgroundColor: fixedPalette.secondaryBlack },
  tabBarItemStyle: { flex: 1, padding: 0 },
  // The navigator passes the tab's name as children, and TabLabel translates it and marks the
  // focused tab.
  tabBarLabel: ({ focused, children }) => <TabLabel name={children} isActive={focused} />,
}

/**
 * An inactive tab has a transparent border of the same 3 points, so its label does not jump when
 * the tab becomes active.
 */
const styles = StyleSheet.create({
  loader: { flex: 1, backgroundColor: fixedPalette.white },
  list: { flex: 1, backgroundColor: fixedPalette.white },
  notice: { alignItems: 'center', gap: 16, padding: 32 },
  text: { textAlign: 'center' },
  tab: {
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'stretch',
    flex: 1,
    borderBottomWidth: 3,
    borderBottomColor: 'transparent',
  },
  active: { borderBottomColor: fixedPalette.primary, backgroundColor: 'rgba(131, 179, 33, 0.1)' },
})
