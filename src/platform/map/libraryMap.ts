import { Map as GlMap } from 'maplibre-gl'
import { cameraForRegion } from './geo/camera'
import { coordinateOf } from './geo/mercator'
import { firstStyle } from './ground/ground'
import type { Palette } from './ground/palettes'
import type { MapViewProps } from './types'
import { libraryZoom, zoomOfCamera } from './zooms'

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

/** The map library's part of the map, without any control or gesture that the app does not want. */
export function createLibraryMap(host: HTMLElement, props: MapViewProps, palette: Palette) {
  const container = document.createElement('div')
  container.style.cssText = 'position:absolute;inset:0;overflow:hidden'
  host.append(container)
  const { center, zoom, heading } = startCamera(props, host)
  const map = new GlMap({
    container,
    style: firstStyle(palette),
    center: [center.longitude, center.latitude],
    zoom: libraryZoom(zoom),
    bearing: heading,
    maxPitch: 0,
    attributionControl: false,
    boxZoom: false,
    dragRotate: false,
    keyboard: false,
    doubleClickZoom: false,
    touchPitch: false,
    trackResize: false,
  })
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
