/*
 * Renders nothing and reads none of its props, so the ref that a parent passes is not attached to
 * anything here.
 */
import type { Ref } from 'react'
import type { MapController } from '@/map/screen/mapController'
import type { FoldingPanel } from '@/map/screen/mapPresses'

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
