import type { MapController } from '@/map/camera/mapController'

export interface AirportsProps {
  mapMarkerClicked(): void
  mapController: MapController
}

/** The airports of the map. */
export function Airports(_props: AirportsProps) {
  return null
}
