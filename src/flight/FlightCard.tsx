import { useState } from 'react'
import { View } from 'react-native'
import type { SharedValue } from 'react-native-reanimated'
import { StyleSheet } from 'react-native-unistyles'
import type { ShareOption } from '@/core/sharing'
import type { MapController } from '@/map/camera/mapController'
import { discardFlightCard, hasFlightCard } from '@/map/mapCardsSlice'
import { checkAirport } from '@/search/searchSlice'
import { StationBar } from '@/stations/StationBar'
import { selectStation } from '@/stations/stationSlice'
import { dispatch, getState } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { isModeSplitView } from '@/ui/screen'
import { FlightMapButtons } from './card/FlightMapButtons'
import { LiveFlightBottomSheet } from './card/LiveFlightBottomSheet'
import { PlaybackFlightCard } from './card/PlaybackFlightCard'
import { useCardEvents } from './card/useCardEvents'
import { useOverhead } from './card/useOverhead'
import { useReviewPrompt } from './card/useReviewPrompt'
import { useRouteView } from './card/useRouteView'

export interface FlightCardProps {
  animatedIndex: SharedValue<number>
  mapController: MapController
  takeSnapshot(option: ShareOption): void
  hideBottomMenu: boolean // while the picture for sharing is taken
  fullScreen: boolean // the map stands beside the page column
}

const openAirport = (code: string) => dispatch(checkAirport(code))

/** What the map shows of the selected flight. */
export function FlightCard({
  animatedIndex,
  mapController,
  takeSnapshot,
  hideBottomMenu,
  fullScreen,
}: FlightCardProps) {
  const selected = useSelector(state => state.mapCards.flight)
  // What was known before is shown at once, so only the first answer is waited for.
  const isLoading = useSelector(({ mapCards }) => mapCards.isFetching && !mapCards.data.fid)
  const isPlayback = useSelector(state => state.mapCards.playback.visible)
  const station = useSelector(selectStation).data
  const isOfStation = Object.keys(station).length > 0
  const isNearby = useOverhead(selected)
  const toggleSeeRoute = useRouteView(mapController)
  useCardEvents()
  useReviewPrompt()

  // The card takes its flight along as it slides away.
  const [flight, setFlight] = useState(selected)
  if (selected && selected !== flight) setFlight(selected)

  function onCloseRequest() {
    const { mapCards } = getState()
    if (hasFlightCard(mapCards)) {
      if (mapCards.seeRoute) toggleSeeRoute()
      dispatch(discardFlightCard(true))
    }
    setFlight(undefined)
  }

  if (isPlayback)
    return (
      selected && (
        <PlaybackFlightCard flight={selected} isLoading={isLoading} onAirportCodePress={openAirport} />
      )
    )
  return (
    <View pointerEvents="box-none" testID={flight && 'flight-card'} style={styles.fill}>
      {flight && !isOfStation && !hideBottomMenu && (
        <FlightMapButtons
          sheet={animatedIndex}
          mapController={mapController}
          isNearby={isNearby}
          onRoutePress={flight.isGroundVehicle ? undefined : toggleSeeRoute}
        />
      )}
      {selected && isOfStation && !fullScreen && (
        <StationBar data={station} distance={226} onBackPress={() => dispatch(discardFlightCard(true))} />
      )}
      <View pointerEvents="box-none" style={styles.sheet(fullScreen ? isModeSplitView() : '100%')}>
        <LiveFlightBottomSheet
          animatedIndex={animatedIndex}
          flight={flight}
          isLoading={isLoading}
          isNearby={isNearby}
          onShare={number => takeSnapshot({ fn: number, title: number })}
          onAirportCodePress={openAirport}
          onCloseRequest={onCloseRequest}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  fill: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  sheet: (width: number | '100%') => ({ position: 'absolute', top: 0, bottom: 0, left: 0, width }),
})
