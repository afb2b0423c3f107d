/*
 * Draws one row of the live board: airline and flight number, times, the airport at the other end,
 * and a status pill. The direction of the board decides which half of the flight's data is read.
 * Pressing the row asks the map for the flight through the store and then toggles the panel. The
 * row keeps no state of its own.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { useUnistyles } from 'react-native-unistyles'
import { buildFlightCard } from '@/api/markers/buildFlightCard'
import type { LiveBoardRow } from '@/contract/flightLists'
import type { Units } from '@/format/unitChoice'
import { capitalize } from '@/i18n/capitalize'
import { t } from '@/i18n/i18n'
import { inCapitals } from '@/i18n/inCapitals'
import { toggleAirportLive } from '@/map/airportLiveSlice'
import { searchLiveFlight } from '@/map/searchSlice'
import { Text } from '@/platform/text'
import { dispatch } from '@/store/access'
import { AirlineLogo } from '@/ui/alwaysLight/components/AirlineLogo'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { commonStyles } from '@/ui/alwaysLight/styles'
import { Dot } from '@/ui/badges/Dot'
import { getWindowWidth } from '@/ui/screen'
import { flightSearch, type MovementType, movementStatus } from './movement'

interface AirportLiveFlightProps {
  units: Units
  type: MovementType
  data: LiveBoardRow
}

/**
 * Compared with the width of the window, not of the row itself; at exactly 370 the times are left
 * out.
 */
const WITH_TIMES = 370 // points; a narrower row leaves the times out

// The map shows the flight, and the panel comes back after it.
function showOnMap(flight: LiveBoardRow) {
  dispatch(searchLiveFlight(...flightSearch(flight)))
  dispatch(toggleAirportLive(null, true))
}

/** One flight of the board. */
export function AirportLiveFlight({ units, type, data }: AirportLiveFlightProps) {
  const { flightDetails } = buildFlightCard(data, units)
  const { mainFN, secondaryFN, departure, arrival } = flightDetails
  // The board's own airport is known, so an arrival shows where it comes from and a departure
  // where it goes. The code appears just when there is a city.
  const { code, city } = (type === 'arrival' ? departure : arrival).airport
  // An act of A320 with an acr of AB-CDE reads "A320 (AB-CDE)"; one without the other stands
  // without brackets. acr also labels the flight when both flight numbers are empty.
  const { act, acr, alic, csalic } = data
  // csalic wins when the user has chosen ICAO designators and it is not empty; otherwise the logo
  // follows alic.
  const airline = (units.designator === 'icao' && csalic) || alic
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => showOnMap(data)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.flight}>
        <AirlineLogo airline={airline} />
        <Text numberOfLines={1} style={commonStyles.smallBoldText}>
          {mainFN || secondaryFN || acr}
        </Text>
      </View>
      {getWindowWidth() > WITH_TIMES && <Times type={type} data={data} />}
      <View style={styles.airport}>
        {!!city && (
          <Text numberOfLines={1} style={commonStyles.mediumBoldText}>
            {code}
          </Text>
        )}
        <Text numberOfLines={1} style={commonStyles.smallGrayText}>
          {act && acr ? `${act} (${acr})` : act || acr}
        </Text>
      </View>
      <StatusPill {...movementStatus(data, type)} />
    </Pressable>
  )
}

function Times({ type, data }: Pick<AirportLiveFlightProps, 'type' | 'data'>) {
  const isArrival = type === 'arrival'
  // Both directions fill the same four places in the same order, so apart from the word for
  // arrived or departed the rest does not depend on the direction.
  const [scheduled, actual, estimated, delay] = isArrival
    ? [data.arrs, data.arrival, data.arre, data.arrdelay]
    : [data.deps, data.departure, data.depe, data.depdelay]
  const happened = t(isArrival ? 'arrived' : 'departed')
  // The actual time goes before the estimate: with 10:05 actual and 10:10 estimated the line shows
  // 10:05. A cancelled flight keeps its scheduled time but gets no second line.
  const time = data.status === 'cancelled' ? undefined : actual || estimated
  // The dot is red for any delay that is not empty or 0. It is green without a delay once both the
  // actual and the scheduled time are known, and absent otherwise.
  return (
    <View style={styles.times}>
      <View style={styles.scheduled}>
        <Text style={[commonStyles.smallBoldText, styles.time, !scheduled && styles.unknown]}>
          {scheduled || inCapitals(t('nA'))}
        </Text>
        {!!(delay || (actual && scheduled)) && (
          <Dot size="lg" color={delay ? fixedPalette.red : fixedPalette.logoGreen} />
        )}
      </View>
      {!!time && (
        <Text numberOfLines={1} style={commonStyles.smallGrayText}>
          {`${capitalize(actual ? happened : t('estimated'))} `}
          <Text style={commonStyles.smallBoldText}>{time}</Text>
        </Text>
      )}
    </View>
  )
}

function StatusPill({ text, isUrgent }: ReturnType<typeof movementStatus>) {
  const { colors } = useUnistyles().theme
  // An empty view still takes up the width of a pill, so the airport column does not run to the
  // edge of the row. The theme hook stays above this return because hooks must run on each render.
  if (!text) return <View style={styles.noPill} />
  return (
    <View style={[styles.pill, isUrgent && { backgroundColor: colors.primary.$100 }]}>
      <Text
        numberOfLines={2}
        style={[commonStyles.smallBoldText, styles.status, isUrgent && { color: fixedPalette.white }]}
      >
        {text}
      </Text>
    </View>
  )
}

const pillWidth = { minWidth: 100, maxWidth: 120 }

/**
 * The airport column takes what the others leave. In a row 371 wide with times and the widest pill
 * that is 371 - 60 - 96 - 120 - 24 for gaps - 8 for padding = 63, which is why its texts are held
 * to one line.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 56,
    paddingRight: 8,
    borderBottomWidth: 1,
    borderBottomColor: fixedPalette.lightGray,
    backgroundColor: fixedPalette.lighterGray,
  },
  pressed: { backgroundColor: fixedPalette.lightGray },
  flight: {
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    width: 60,
    backgroundColor: fixedPalette.white,
  },
  times: { width: 96, gap: 2 },
  scheduled: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  time: { minWidth: 39 },
  unknown: { color: fixedPalette.darkGray },
  airport: { flex: 1, gap: 2 },
  noPill: pillWidth,
  pill: {
    ...pillWidth,
    paddingHorizontal: 8,
    paddingVertical: 5,
    borderRadius: 14,
    backgroundColor: fixedPalette.lightGray,
  },
  status: { textAlign: 'center' },
})
