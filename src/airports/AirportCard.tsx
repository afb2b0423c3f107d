/*
 * Places the card of the chosen airport over the map, and a weather station bar with it when there
 * is station data. The airport and its statistics come from useCardAirport, the station from the
 * store. Closing goes through the store as well, so the bar and the sheet share one handler.
 */
import type { SharedValue } from 'react-native-reanimated'
import { navigate } from '@/core/navigation'
import { useUnits } from '@/core/useUnits'
import type { filterFlights } from '@/filters/filterFlights'
import type { LiveAirport } from '@/map/airportLiveSlice'
import { CardColumn } from '@/map/CardColumn'
import { discardAirportCard } from '@/map/mapCardsSlice'
import type { Size } from '@/platform/capabilities'
import { StationBar } from '@/stations/StationBar'
import { selectStation } from '@/stations/stationSlice'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { isIOSHomeBar } from '@/ui/screen'
import { AirportCardBottomSheet } from './card/AirportCardBottomSheet'
import { useCardAirport } from './card/useCardAirport'

interface AirportCardProps {
  animatedIndex: SharedValue<number>
  filterFlights: typeof filterFlights
  dimensions: Size
  fullScreen: boolean
  goToAirportLive(airport: LiveAirport): void
}

/**
 * Needs nothing from the component, so it stands outside and stays the same function at each
 * render.
 */
const close = () => dispatch(discardAirportCard())

/** The card of an airport over the map. */
export function AirportCard({ filterFlights, fullScreen, goToAirportLive }: AirportCardProps) {
  const { airport, statistics, retry } = useCardAirport()
  // No station is an empty object here, so the bar looks at the number of keys. On screens with a
  // home bar, both its distance and the offset of the sheet grow by 15.
  const station = useSelector(state => selectStation(state).data)
  const { designator } = useUnits()
  return (
    <>
      {airport && Object.keys(station).length > 0 && (
        <StationBar data={station} distance={isIOSHomeBar ? 215 : 200} onBackPress={close} />
      )}
      <CardColumn fullScreen={fullScreen}>
        <AirportCardBottomSheet
          airport={airport}
          statistics={statistics}
          retry={retry}
          bottomOffset={isIOSHomeBar ? 15 : 0}
          filterFlights={filterFlights}
          goToAirportLive={goToAirportLive}
          goToFlightsPage={({ icao, iata }) =>
            navigate('AirportFlightsPage', { icao, code: designator(icao, iata) })
          }
          onCloseRequest={close}
        />
      </CardColumn>
    </>
  )
}
