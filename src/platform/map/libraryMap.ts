/*
 * Makes the MapLibre map for the web and keeps its view inside the world. The first camera comes
 * from the properties and the size of the host; the first ground tiles are sent for before the
 * library starts its own work. While the map lives, the cameras that the library wants pass
 * through `withinWorld`. Zoom limits and gestures are set at the end of the making and can be set
 * again on the living map, with `sameLimits` to tell whether they differ.
 */
import { Map as GlMap, LngLat } from 'maplibre-gl'
import { sendForNextCode } from '@/platform/web/nextCode'
import { cameraForRegion } from './geo/camera'
import { coordinateOf, latitudeOf, mercatorY, placeOf, worldSize } from './geo/mercator'
import { firstStyle } from './ground/ground'
import type { Palette } from './ground/palettes'
import { GROUND_MARGIN } from './ground/slidingGround'
import { readFirstTiles } from './ground/worldTiles'
import type { MapViewProps } from './types'
import { allowedZoom, libraryZoom, zoomOfCamera } from './zooms'

/**
 * A camera wins over a region. With neither, the map starts at zoom 0 where the equator meets the
 * prime meridian. The host must already have its size, as the zoom is worked out from it.
 */
function startCamera({ initialRegion, initialCamera }: MapViewProps, host: HTMLElement) {
  if (initialCamera) {
    const { center, heading = 0 } = initialCamera
    return { center, heading, zoom: zoomOfCamera(initialCamera, center.latitude, host.clientHeight) ?? 0 }
  }
  if (!initialRegion) return { center: { latitude: 0, longitude: 0 }, zoom: 0, heading: 0 }
  const size = { width: host.clientWidth, height: host.clientHeight }
  const { center, zoom } = cameraForRegion(initialRegion, size)
  return { center: coordinateOf(center), zoom, heading: 0 }
}

/** No view reaches beyond the poles. The library itself would count the margins of the ground as seen. */
function withinWorld(center: LngLat, wantedZoom: number, height: number, limits?: GlMap) {
  const zoom = allowedZoom(wantedZoom, height, limits)
  // Half the map's height as a share of the world's. Where the world is twice as high as the map
  // this is 0.25, and the middle is held between 0.25 and 0.75.
  const half = height / 2 / worldSize(zoom + 1)
  const y = mercatorY(center.lat)
  const allowed = Math.max(half, Math.min(1 - half, y))
  // A center that needs no move goes back as it came, without the rounding of a way through
  // Mercator units and back.
  return { center: allowed === y ? center : new LngLat(center.lng, latitudeOf(allowed)), zoom }
}

/**
 * The map library's part of the map, without any control or gesture that the app does not want. `height` is that of the
 * map in points.
 */
export function createLibraryMap(
  host: HTMLElement,
  props: MapViewProps,
  palette: Palette,
  height: () => number,
) {
  const container = document.createElement('div')
  container.style.cssText = `position:absolute;inset:-${GROUND_MARGIN}px;overflow:hidden`
  host.append(container)
  const { center, zoom, heading } = startCamera(props, host)
  if (palette.shows.ground) {
    // In this block `height` is the host's number and hides the function of the same name.
    const { clientWidth: width, clientHeight: height } = host
    readFirstTiles({ ...placeOf(center), width, height, zoom, heading }).then(sendForNextCode)
  }
  let limits: GlMap | undefined
  const map = new GlMap({
    container,
    style: firstStyle(palette),
    center: [center.longitude, center.latitude],
    zoom: libraryZoom(zoom),
    bearing: heading,
    maxPitch: 0,
    // `map` cannot be read until its constructor has returned, so a call during the making finds
    // `limits` undefined instead of throwing.
    transformConstrain: (place, wanted) => withinWorld(place, wanted, height(), limits),
    attributionControl: false,
    boxZoom: false,
    dragRotate: false,
    keyboard: false,
    doubleClickZoom: false,
    touchPitch: false,
    trackResize: false,
  })
  limits = map
  map.painter.drawFunctions.sky = () => {} // it would be drawn in every frame, though this map never tilts
  map.touchZoomRotate.disableRotation()
  const canvas = map.getCanvas()
  canvas.style.cssText += 'position:absolute;left:0;top:0;outline:none'
  canvas.removeAttribute('tabindex')
  applyLimits(map, props)
  return map
}

export const sameLimits = (a: MapViewProps, b: MapViewProps) =>
  a.minZoomLevel === b.minZoomLevel &&
  a.maxZoomLevel === b.maxZoomLevel &&
  a.scrollEnabled === b.scrollEnabled &&
  a.zoomEnabled === b.zoomEnabled

/**
 * A property left out falls back to its default, so a limit that is taken away does not linger
 * from the call before.
 */
export function applyLimits(map: GlMap, props: MapViewProps) {
  const { minZoomLevel = 0, maxZoomLevel = 20, scrollEnabled = true, zoomEnabled = true } = props
  map.setMinZoom(libraryZoom(minZoomLevel))
  map.setMaxZoom(libraryZoom(maxZoomLevel))
  for (const [gesture, isEnabled] of [
    [map.dragPan, scrollEnabled],
    [map.scrollZoom, zoomEnabled],
    [map.touchZoomRotate, zoomEnabled],
  ] as const) {
    if (isEnabled) gesture.enable()
    else gesture.disable()
  }
  // Else the browser would scroll or zoom the page under the finger.
  map.getCanvasContainer().style.cssText = `height:100%;user-select:none;touch-action:${scrollEnabled || zoomEnabled ? 'none' : 'auto'}`
}
