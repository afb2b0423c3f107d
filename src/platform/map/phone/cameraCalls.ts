import type NativeMap from 'react-native-maps'
import type { Size } from '@/platform/capabilities'
import { device } from '@/platform/device'
import { cameraForRegion, centerBeside, fitPoints, freeArea } from '@/platform/map/geo/camera'
import { coordinateOf, isCoordinate, placeOf } from '@/platform/map/geo/mercator'
import { regionOf } from '@/platform/map/geo/view'
import type { Camera, EdgePadding, MapHandle, Region } from '@/platform/map/types'
import { zoomOfCamera } from '@/platform/map/zooms'

const DURATION = 500 // ms

/** What the map last told of itself; the phone's own maps know no padding for a camera move. */
interface Shown extends Size {
  region: Region
}

/** The camera calls of a phone's map, with the padding worked out here. */
export function cameraCalls(map: NativeMap, shown: () => Shown): MapHandle {
  const view = () => ({ heading: 0, ...cameraForRegion(shown().region, shown()), ...shown() })

  function beside(camera: Partial<Camera>, padding?: EdgePadding): Partial<Camera> {
    if (!isCoordinate(camera.center)) return camera
    const { width, height, zoom } = view()
    const aimed = zoomOfCamera(camera, camera.center.latitude, height)
    const area = freeArea({ width, height }, padding, device.window().scale)
    const center = centerBeside(
      placeOf(camera.center),
      aimed ?? zoom,
      camera.heading ?? 0,
      { width, height },
      area,
    )
    return { ...camera, center: coordinateOf(center) }
  }

  return {
    animateCamera(camera, { duration = DURATION, edgePadding } = {}) {
      const target = beside(camera, edgePadding)
      // The library would take a duration of 0 for none given.
      if (duration > 0) map.animateCamera(target, { duration })
      else map.setCamera(target)
    },
    setCamera: (camera, { edgePadding } = {}) => map.setCamera(beside(camera, edgePadding)),
    getCamera: async () => ({ zoom: 0, altitude: 0, ...(await map.getCamera()) }),
    animateToRegion: (region, duration = DURATION) => map.animateToRegion(region, duration),
    fitToCoordinates(points, { edgePadding, animated = true } = {}) {
      const now = view()
      const area = freeArea(now, edgePadding, device.window().scale)
      const fit = fitPoints(points, area)
      if (!fit) return
      const zoom = fit.zoom ?? now.zoom
      const place = centerBeside(fit.center, zoom, 0, now, area)
      map.animateToRegion(regionOf({ ...now, ...place, zoom }), animated ? DURATION : 0)
    },
    pointForCoordinate: coordinate => map.pointForCoordinate(coordinate),
    takeSnapshot: () => map.takeSnapshot({ format: 'png', result: 'file' }),
  }
}
