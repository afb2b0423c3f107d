import type NativeMap from 'react-native-maps'
import type { Size } from '@/platform/capabilities'
import { device } from '@/platform/device'
import { cameraForRegion, centerBeside, fitPoints, freeArea } from '@/platform/map/geo/camera'
import { coordinateOf, isCoordinate, placeOf, worldSize } from '@/platform/map/geo/mercator'
import { regionOf } from '@/platform/map/geo/view'
import type { Camera, EdgePadding, MapHandle, Region } from '@/platform/map/types'
import { zoomOfCamera } from '@/platform/map/zooms'

const DURATION = 500 // ms

/** What the map last told of itself; the phone's own maps know no padding for a camera move. */
export interface Shown extends Size {
  region: Region
  minZoomLevel: number
}

/** The camera calls of a phone's map, with the padding worked out here. */
export function cameraCalls(
  map: Pick<NativeMap, 'animateCamera' | 'setCamera' | 'getCamera' | 'animateToRegion' | 'fitToCoordinates'>,
  shown: Shown,
): Pick<MapHandle, 'animateCamera' | 'setCamera' | 'getCamera' | 'animateToRegion' | 'fitToCoordinates'> {
  const isApple = device.os === 'ios'

  function view() {
    const { region, width } = shown
    // Apple's map tells where its middle is, Android's the middle of the latitudes.
    const center = isApple ? placeOf(region) : cameraForRegion(region, shown).center
    const zoom = Math.log2((width * 360) / region.longitudeDelta / worldSize(0))
    return { ...shown, heading: 0, center, zoom }
  }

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

  function jump(camera: Partial<Camera>) {
    map.setCamera(camera)
    // The next call may come before the map tells where it stands now.
    const { center, zoom, ...now } = view()
    const place = isCoordinate(camera.center) ? placeOf(camera.center) : center
    const aimed = zoomOfCamera(camera, coordinateOf(place).latitude, now.height)
    shown.region = regionOf({ ...now, ...place, zoom: aimed ?? zoom })
    if (isApple) shown.region.latitude = coordinateOf(place).latitude
  }

  // The systems end the app over a number that they cannot read, and Apple's over a span larger than the world.
  function showRegion({ latitudeDelta, longitudeDelta, ...middle }: Region, duration: number) {
    if (!isCoordinate(middle) || !Number.isFinite(latitudeDelta + longitudeDelta)) return
    const span = {
      latitudeDelta: Math.min(180, latitudeDelta),
      longitudeDelta: Math.min(359, longitudeDelta), // for Android the edges of a whole turn are one place
    }
    map.animateToRegion({ ...middle, ...span }, duration)
  }

  return {
    animateCamera(camera, { duration = DURATION, edgePadding } = {}) {
      const target = beside(camera, edgePadding)
      // The library would take a duration of 0 for none given.
      if (duration > 0) map.animateCamera(target, { duration })
      else jump(target)
    },
    setCamera: (camera, { edgePadding } = {}) => jump(beside(camera, edgePadding)),
    getCamera: async () => ({ zoom: 0, altitude: 0, ...(await map.getCamera()) }),
    animateToRegion: (region, duration = DURATION) => showRegion(region, duration),
    fitToCoordinates(points, { edgePadding, leastPadding = edgePadding, animated = true } = {}) {
      const now = view()
      const [area, widest] = [edgePadding, leastPadding].map(padding =>
        freeArea(now, padding, device.window().scale),
      )
      // No map shows anything beyond the poles.
      const lowestZoom = Math.max(now.minZoomLevel, Math.log2(now.height / worldSize(0)))
      const fit = fitPoints(points, area!, lowestZoom, widest)
      if (!fit) return
      const zoom = fit.zoom ?? now.zoom
      const place = centerBeside(fit.center, zoom, 0, now, fit.area)
      const region = regionOf({ ...now, ...place, zoom })
      // By its corners, for Apple's map takes the middle of the latitudes for its own middle.
      const corners = [0.5, -0.5].map(side => ({
        latitude: region.latitude + side * region.latitudeDelta,
        longitude: region.longitude + side * region.longitudeDelta,
      }))
      const isWhole = corners.every(({ longitude }) => Math.abs(longitude) <= 180)
      if (isApple && isWhole) map.fitToCoordinates(corners, { animated })
      else showRegion(region, animated ? DURATION : 0)
    },
  }
}
