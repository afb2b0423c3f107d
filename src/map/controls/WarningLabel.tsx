import type { MapController } from '@/map/camera/mapController'

export interface WarningLabelProps {
  mapController: MapController
}

/** Tells why the map may look empty. */
export function WarningLabel(_props: WarningLabelProps) {
  return null
}
