import { device } from '@/platform/device'
import { zoomOfAltitude } from './geo/camera'
import type { Camera } from './types'

/** The map library counts zooms one lower than the app does. */
export const libraryZoom = (zoom: number) => zoom - 1

/** Android goes by a camera's zoom, iOS by its altitude. Undefined leaves the zoom as it is. */
export function zoomOfCamera({ zoom, altitude }: Partial<Camera>, latitude: number, mapHeight: number) {
  if (device.os !== 'ios') return zoom
  return altitude ? zoomOfAltitude(altitude, latitude, mapHeight) : undefined
}
