import type { MapController } from '@/map/camera/mapController'
import type { Size } from '@/platform/capabilities'

export interface StationCardProps {
  fullScreen: boolean
  mapController: MapController
  dimensions: Size
}

/** The card of the receiver station that the map shows. */
export function StationCard(_props: StationCardProps) {
  return null
}
