import type { Map as GlMap } from 'maplibre-gl'
import { device } from '@/platform/device'
import { zoomOfAltitude } from './geo/camera'
import type { Camera } from './types'

/** The map library counts zooms one lower than the app does. */
export const libraryZoom = (zoom: number) => zoom - 1

/** The zoom, as the library counts it, that the map takes for a wanted one: no view reaches beyond the poles. */
export function allowedZoom(wanted: number, height: number, map?: GlMap) {
  const lowest = Math.max(map?.getMinZoom() ?? 0, Math.log2(height / 512))
  return Math.min(map?.getMaxZoom() ?? 20, Math.max(lowest, wanted))
}

/** Android goes by a camera's zoom, iOS by its altitude. Undefined leaves the zoom as it is. */
export function zoomOfCamera({ zoom, altitude }: Partial<Camera>, latitude: number, mapHeight: number) {
  if (device.os !== 'ios') return zoom
  return altitude ? zoomOfAltitude(altitude, latitude, mapHeight) : undefined
}
