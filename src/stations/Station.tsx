import type { MapController } from '@/map/camera/mapController'

export interface StationProps {
  mapController: MapController
}

/** The receiver station that the map shows in station mode, with its range. */
export function Station(_props: StationProps) {
  return null
}
