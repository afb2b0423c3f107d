/*
 * Sorts the fleet's records and draws one row for each: a full flight row, or a bare one with the
 * registration and a note when the record holds hardly any data. One flight at a time can be
 * expanded, and its id is kept here.
 */
import { useMemo, useState } from 'react'
import { type ListRenderItem, StyleSheet, View } from 'react-native'
import type { FleetRecord } from '@/contract/fleet'
import { FlightResult } from '@/flight/FlightResult'
import { rowTexts } from '@/flight/rowTexts'
import { t } from '@/i18n/i18n'
import { FlatList } from '@/platform/scroll'
import { Text } from '@/platform/text'
import { useSelector } from '@/store/hooks'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { drawnAlone } from '@/ui/layout/Rows'
import { fleetOrder } from './fleetOrder'

interface FleetListProps {
  flights: FleetRecord[]
  /** Called when a row has led to the map or to a replay. */
  onCollapse(): void
}

/** Each aircraft of the fleet with its current or last flight. */
export function FleetList({ flights, onCollapse }: FleetListProps) {
  const units = useSelector(state => state.settings.units)
  const user = useSelector(state => state.user.data)
  // Each row gets the setter, so opening one closes the other; false means that none is open.
  const [openFlight, setOpenFlight] = useState<FleetRecord['fid'] | false>(false)
  // Sorts a copy, because sort works in place and the array passed in belongs to the caller.
  const sorted = useMemo(() => [...flights].sort(fleetOrder), [flights])

  const renderRow: ListRenderItem<FleetRecord> = ({ item: flight }) => {
    // Counts fields, not values: a record with just acr and bl has two and becomes a bare row,
    // while a third field makes it a flight row.
    if (Object.keys(flight).length < 3) return <BareRow {...flight} />
    return (
      <FlightResult
        flight={flight}
        units={units}
        user={user}
        type="acr"
        fleetTracker
        expanded={flight.fid === openFlight}
        expand={setOpenFlight}
        toggleFleet={onCollapse}
      />
    )
  }
  // extraData names what the rows draw from besides the records, so the list redraws them when a
  // row opens or the units change. The index in the key keeps two records of the same aircraft
  // apart.
  return (
    <FlatList
      data={sorted}
      extraData={[openFlight, units, user]}
      keyExtractor={(flight, index) => `${flight.acr} ${index}`}
      renderItem={drawnAlone(renderRow)}
      style={styles.list}
    />
  )
}

/** An aircraft of which no flight is known. */
const BareRow = ({ acr, bl }: FleetRecord) => (
  <View style={styles.row}>
    <Text style={rowTexts.strong}>{acr}</Text>
    <Text style={[rowTexts.small, styles.note]}>{t(bl ? 'blocked' : 'noData')}</Text>
  </View>
)

const styles = StyleSheet.create({
  list: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 60,
    paddingHorizontal: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: fixedPalette.darkGray,
  },
  note: { textTransform: 'uppercase' },
})
