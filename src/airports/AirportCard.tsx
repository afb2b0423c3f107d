import type { SharedValue } from 'react-native-reanimated'
import type { filterFlights } from '@/filters/filterFlights'
import type { Size } from '@/platform/capabilities'
import type { Region } from '@/platform/map/types'
import type { LiveAirport } from './airportLiveSlice'

export interface AirportCardProps {
  animatedIndex: SharedValue<number>
  animateToRegion(region: Region): void
  filterFlights: typeof filterFlights
  dimensions: Size
  fullScreen: boolean
  goToAirportLive(airport: LiveAirport): void
}

/** The card of an airport over the map. It also answers requests to show an airport or a place. */
export function AirportCard(_props: AirportCardProps) {
  return null
}
