import type { Map as GlMap } from 'maplibre-gl'
import type { Size } from '@/platform/capabilities'
import { device } from '@/platform/device'
import { altitudeOfZoom, cameraForRegion, centerBeside, fitPoints, freeArea } from './geo/camera'
import { coordinateOf, isCoordinate, type Place, placeOf } from './geo/mercator'
import type { View } from './geo/view'
import type { Camera, EdgePadding, MapHandle, Region } from './types'
import { allowedZoom, libraryZoom, zoomOfCamera } from './zooms'

const DURATION = 500 // ms

type CameraCalls = Pick<
  MapHandle,
  'animateCamera' | 'setCamera' | 'getCamera' | 'animateToRegion' | 'fitToCoordinates'
>

/** The camera calls of a map; `readView` answers where the camera stands now. */
export function cameraCalls(map: GlMap, readView: () => View): CameraCalls {
  function move(target: { center?: Place; zoom?: number; heading?: number }, duration: number) {
    const { center, zoom, heading } = target
    const options = {
      ...(center && { center: toLngLat(center) }),
      ...(zoom !== undefined && { zoom: libraryZoom(zoom) }),
      ...(heading !== undefined && { bearing: heading }),
    }
    if (duration > 0) map.easeTo({ ...options, duration, essential: true })
    else map.jumpTo(options)
  }

  // The zoom that the map will really take: padding moves the centre by a share of it.
  const takenZoom = (zoom: number, { height }: Size) => allowedZoom(libraryZoom(zoom), height, map) + 1

  function go(camera: Partial<Camera>, duration: number, padding?: EdgePadding) {
    const view = readView()
    const center = isCoordinate(camera.center) ? camera.center : undefined
    const wanted = zoomOfCamera(camera, (center ?? coordinateOf(view)).latitude, view.height)
    const zoom = wanted === undefined ? undefined : takenZoom(wanted, view)
    const heading = camera.heading ?? view.heading
    const area = freeArea(view, padding, device.window().scale)
    const place = center && centerBeside(placeOf(center), zoom ?? view.zoom, heading, view, area)
    move({ center: place, zoom, heading: camera.heading }, duration)
  }

  return {
    animateCamera: (camera, { duration = DURATION, edgePadding } = {}) => go(camera, duration, edgePadding),
    setCamera: (camera, { edgePadding } = {}) => go(camera, 0, edgePadding),

    async getCamera() {
      const view = readView()
      const center = coordinateOf(view)
      const altitude = altitudeOfZoom(view.zoom, center.latitude, view.height)
      return { center, zoom: view.zoom, altitude, heading: view.heading, pitch: 0 }
    },

    animateToRegion(region: Region, duration = DURATION) {
      const { center, zoom } = cameraForRegion(region, readView())
      if (Number.isFinite(center.x + center.y + zoom)) move({ center, zoom }, duration)
    },

    fitToCoordinates(points, { edgePadding, animated = true } = {}) {
      const view = readView()
      const area = freeArea(view, edgePadding, device.window().scale)
      const fit = fitPoints(points, area)
      if (!fit) return
      const zoom = fit.zoom === undefined ? undefined : takenZoom(fit.zoom, view)
      const center = centerBeside(fit.center, zoom ?? view.zoom, view.heading, view, area)
      move({ center, zoom }, animated ? DURATION : 0)
    },
  }
}

function toLngLat(place: Place): [number, number] {
  const { latitude, longitude } = coordinateOf(place)
  return [longitude, latitude]
}
