import type { Ref } from 'react'
import type { MapController } from '@/map/camera/mapController'

/** A panel that folds away before the map reacts to anything. */
export interface FoldingPanel {
  isExpanded(): boolean
  collapse(): void
}

export interface FleetTrackerProps {
  ref: Ref<FoldingPanel>
  fullScreen: boolean
  mapController: MapController
  mapSnapshot: string | false
}

/** The panel of the fleet-tracker mode. */
export function FleetTracker(_props: FleetTrackerProps) {
  return null
}
