import type { LatLng } from '@/platform/capabilities'
import type { EdgePadding, Region } from '@/platform/map/types'

export interface CameraOptions {
  edgePadding?: EdgePadding
  animated?: boolean
  zoom?: number
  force?: boolean // fits the aircraft although nobody asked for it
}

interface CameraTargets {
  animateCamera: Partial<LatLng>
  animateToRegion: Region
  setCamera: Partial<LatLng>
  fitToCoordinates: Partial<LatLng>[]
  fitToElements: undefined | null
}

/** The one way to move the map's camera. */
export type MapController = <Operation extends keyof CameraTargets>(
  operation: Operation,
  target?: CameraTargets[Operation],
  duration?: number, // ms, 550 when left out
  options?: CameraOptions,
) => void
