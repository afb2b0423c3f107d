/*
 * Joins the selected flight's sheet with the map buttons and, while a station is being looked at,
 * the station's bar. It keeps its own copy of the flight, because the selection may be gone before
 * the sheet has finished closing. Closing ends in onCloseRequest, which brings the store into line
 * if needed and then drops the copy.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import type { FlightRecord } from '@/api/parsers/flightRecord'
import type { FlightCardProps } from '@/flight/FlightCard'
import { CardColumn } from '@/map/CardColumn'
import { closeFlightCard } from '@/map/closeFlightCard'
import { hasFlightCard } from '@/map/mapCardsSlice'
import { StationBar } from '@/stations/StationBar'
import { selectStation } from '@/stations/stationSlice'
import { getState } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { Later } from '@/ui/sheets/Later'
import { FlightMapButtons } from './FlightMapButtons'
import { LiveFlightBottomSheet } from './LiveFlightBottomSheet'
import { useOverhead } from './useOverhead'
import { useRouteView } from './useRouteView'

interface LiveFlightCardProps extends FlightCardProps {
  selected?: FlightRecord
  isLoading: boolean
  onAirportCodePress(code: string): void
}

/** The sheet of the selected flight, with the buttons for what the map can do with it. */
export function LiveFlightCard({
  selected,
  isLoading,
  onAirportCodePress,
  animatedIndex,
  mapController,
  takeSnapshot,
  hideBottomMenu,
  fullScreen,
}: LiveFlightCardProps) {
  const station = useSelector(selectStation).data
  // An empty object stands for no station, so data must never be null here. With a station, the
  // bar is shown and the map buttons are not.
  const isOfStation = Object.keys(station).length > 0
  const isNearby = useOverhead(selected)
  const toggleSeeRoute = useRouteView(mapController)

  // The sheet takes its flight along as it slides away.
  const [flight, setFlight] = useState(selected)
  // Takes over each new record during render but ignores a missing one, so the sheet does not go
  // blank as it slides away. The comparison is by identity: an update of the same flight as a new
  // object is taken over too.
  if (selected && selected !== flight) setFlight(selected)

  // Runs however the sheet was closed. If the store still has a flight card, the route view is
  // ended and the card closed there; if not, the store has already been dealt with and only the
  // copy is dropped.
  function onCloseRequest() {
    const { mapCards } = getState()
    if (hasFlightCard(mapCards)) {
      // Checked first because this is a toggle: called while the route is hidden, it would switch
      // the route on.
      if (mapCards.seeRoute) toggleSeeRoute()
      closeFlightCard(true)
    }
    // Comes last and in both cases; it unmounts the contents of the sheet and the buttons.
    setFlight(undefined)
  }

  return (
    <View pointerEvents="box-none" testID={flight && 'flight-card'} style={styles.fill}>
      <Later>
        {flight && !isOfStation && !hideBottomMenu && (
          <FlightMapButtons
            sheet={animatedIndex}
            mapController={mapController}
            isNearby={isNearby}
            onRoutePress={flight.isGroundVehicle ? undefined : toggleSeeRoute}
          />
        )}
      </Later>
      {selected && isOfStation && !fullScreen && (
        <StationBar data={station} distance={226} onBackPress={() => closeFlightCard(true)} />
      )}
      <CardColumn fullScreen={fullScreen}>
        <LiveFlightBottomSheet
          animatedIndex={animatedIndex}
          flight={flight}
          isLoading={isLoading}
          isNearby={isNearby}
          onShare={number => takeSnapshot({ fn: number, title: number })}
          onAirportCodePress={onAirportCodePress}
          onCloseRequest={onCloseRequest}
        />
      </CardColumn>
    </View>
  )
}

/**
 * Covers the whole map, which stays usable because box-none lets touches pass through the view
 * itself while its children still receive theirs.
 */
const styles = StyleSheet.create({
  fill: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
})
