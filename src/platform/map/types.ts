import type { FeatureCollection } from 'geojson'
import type { ReactNode, Ref } from 'react'
import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native'
import type { LatLng, ScreenPoint } from '@/platform/capabilities'

export interface Region extends LatLng {
  latitudeDelta: number
  longitudeDelta: number
}
export interface Camera {
  center: LatLng
  zoom?: number
  altitude?: number
  heading?: number
  pitch?: number
}
// Physical pixels.
export interface EdgePadding {
  top?: number
  right?: number
  bottom?: number
  left?: number
}
export interface FitOptions {
  edgePadding?: EdgePadding
  /** What remains of the padding where the map's lowest zoom is too close for all points. */
  leastPadding?: EdgePadding
  animated?: boolean // true when left out
}
export interface MapStyleEntry {
  featureType?: string
  elementType?: string
  stylers: Record<string, string | number>[]
}
export interface MapViewProps {
  testID: string // "map", "replay-map", "ar-map"
  initialRegion?: Region
  initialCamera?: Camera
  mapType: 'standard' | 'terrain' | 'satellite' | 'hybrid' | 'none'
  customMapStyle?: MapStyleEntry[]
  userInterfaceStyle?: 'light' | 'dark'
  minZoomLevel?: number // default 0; fractions count
  maxZoomLevel?: number // default 20
  // These four are on unless they are switched off.
  scrollEnabled?: boolean
  zoomEnabled?: boolean
  rotateEnabled?: boolean
  pitchEnabled?: boolean
  showsUserLocation?: boolean // default false
  noMapText?: string // web: stands in place of the map where the browser cannot draw it
  creditHeight?: number // web: how far above its lower edge the map names its makers, so that nothing hides it
  quietNames?: boolean // web: the ground's names step back behind what lies over them
  onLayout?(): void
  /**
   * The ground is there to be seen, or nothing came for two seconds. Runs once; on phones right after `onLayout`. The
   * screen covers the map until then: nothing is painted before.
   */
  onGroundReady?(): void
  onRegionChange?(region: Region): void
  onRegionChangeComplete?(region: Region): void
  onPanDrag?(): void
  onLongPress?(): void
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}
export interface MapHandle {
  animateCamera(camera: Partial<Camera>, options?: { duration?: number; edgePadding?: EdgePadding }): void // default 500 ms
  setCamera(camera: Partial<Camera>, options?: { edgePadding?: EdgePadding }): void
  getCamera(): Promise<Required<Camera>>
  animateToRegion(region: Region, duration?: number): void // default 500 ms
  fitToCoordinates(points: LatLng[], options?: FitOptions): void
  pointForCoordinate(coordinate: LatLng): Promise<ScreenPoint>
  takeSnapshot(): Promise<string>
}

export interface MarkerProps {
  coordinate: LatLng
  image?: ImageSourcePropType // a picture marker; without it the children are a content marker
  children?: ReactNode
  anchor?: ScreenPoint // shares of the box, default {x: 0.5, y: 1}; may lie outside 0 to 1
  centerOffset?: ScreenPoint // iOS: moves a picture in place of the anchor
  rotation?: number // default 0
  flat?: boolean // default false
  opacity?: number // default 1
  zIndex?: number // default 0
  tracksViewChanges?: boolean // phones: content that changes by itself (pulses)
  title?: string
  description?: string // a press opens a small built-in callout
  onPress?(point: ScreenPoint): void // physical pixels from the map's top left corner
  identifier?: string // for tests: "flight-734120017", "airport-LPPT"
  style?: StyleProp<ViewStyle>
}
export interface MarkerHandle {
  setCoordinates(coordinate: LatLng): void // moves the marker, nothing else
  redraw(): void // phones: take a new picture of the content
  turn?(rotation: number): void // web: turns the picture; on phones the properties have to
}
export interface PolylineProps {
  coordinates: LatLng[]
  strokeColor?: string
  strokeColors?: string[] // one colour for each point
  strokeWidth?: number
  lineDashPattern?: number[]
  geodesic?: boolean
  zIndex?: number
}
export interface PolygonProps {
  coordinates: LatLng[]
  fillColor?: string
  strokeColor?: string
  strokeWidth?: number
  zIndex?: number
  onPress?(): void
  identifier?: string
}
export interface CircleProps {
  center: LatLng
  radius: number
  fillColor?: string
  strokeColor?: string
  strokeWidth?: number
  zIndex?: number
}
export interface UrlTileProps {
  urlTemplate: string // {z}, {x}, {y}
  cdnUrl?: string // "base address,same with {cdn}"
  cdnSuffix?: string // ",1,2,3,4,5"
  flipY?: boolean
  opacity?: number
  zIndex?: number
}
export interface GeoJsonProps {
  geojson: FeatureCollection
  strokeColor?: string
  strokeWidth?: number
  fillColor?: string
  zIndex?: number
}

export interface MapProbe {
  camera(): { center: LatLng; zoom: number; heading: number }
  region(): Region
  markers(): {
    identifier?: string
    coordinate: LatLng
    point: ScreenPoint
    picture?: string
    rotation: number
    opacity: number
    zIndex: number
  }[]
  shapes(): {
    kind: 'polygon' | 'circle' | 'line' | 'tiles' | 'geojson'
    zIndex: number
    points: number
    identifier?: string
  }[]
  pointOf(coordinate: LatLng): ScreenPoint // in the page, for a real mouse press
  press(identifier: string): void // the topmost marker or polygon of that name
  baseDraws(): number // how often the base map was painted
}

// The components' properties together with the handle that a `ref` receives.
export type MapViewComponent = (props: MapViewProps & { ref?: Ref<MapHandle> }) => ReactNode
export type MarkerComponent = (props: MarkerProps & { ref?: Ref<MarkerHandle> }) => ReactNode
