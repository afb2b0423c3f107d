import type { LatLng, ScreenPoint, Size } from '@/platform/capabilities'
import { isCoordinate, placeOf } from './geo/mercator'
import type { MarkerProps } from './types'

/** A marker as the layers know it. Its place is kept apart from the properties, for `setCoordinates` moves it. */
export interface MarkerRecord {
  props: MarkerProps
  x: number // Mercator units
  y: number
}

const NOWHERE = { x: 0, y: -1e6 } // for unreadable coordinates: far out of every view

export function moveMarker(marker: MarkerRecord, coordinate: LatLng) {
  const { x, y } = isCoordinate(coordinate) ? placeOf(coordinate) : NOWHERE
  marker.x = x
  marker.y = y
}

/** Takes over a redraw's properties. The coordinate counts only when it differs from that of the last redraw. */
export function updateMarker(marker: MarkerRecord, props: MarkerProps) {
  const before = marker.props.coordinate
  const now = props.coordinate
  if (before?.latitude !== now?.latitude || before?.longitude !== now?.longitude) moveMarker(marker, now)
  marker.props = props
}

export function createMarker(props: MarkerProps): MarkerRecord {
  const marker = { props, x: 0, y: 0 }
  moveMarker(marker, props.coordinate)
  return marker
}

export const isPressable = ({ props }: MarkerRecord) => !!(props.onPress || props.title)

export const BOTTOM_CENTER: ScreenPoint = { x: 0.5, y: 1 }

/** Degrees by which a marker stands turned on the screen. */
export const angleOnScreen = ({ props }: MarkerRecord, heading: number) =>
  (props.rotation ?? 0) - (props.flat ? heading : 0)

/** How far a point lies from the middle of a marker's box that stands at `at`; nothing when it lies outside. */
export function distanceInBox(
  point: ScreenPoint,
  at: ScreenPoint,
  { width, height }: Size,
  anchor: ScreenPoint,
  degrees: number,
) {
  const angle = (degrees * Math.PI) / 180
  const right = point.x - at.x
  const down = point.y - at.y
  const x = right * Math.cos(angle) + down * Math.sin(angle) + (anchor.x - 0.5) * width
  const y = down * Math.cos(angle) - right * Math.sin(angle) + (anchor.y - 0.5) * height
  return Math.abs(x) <= width / 2 && Math.abs(y) <= height / 2 ? Math.hypot(x, y) : undefined
}

/** Drawing order: by `zIndex`, equal ones in the order in which they came. */
export const stacked = <T extends MarkerRecord>(markers: Iterable<T>) =>
  [...markers].sort((a, b) => (a.props.zIndex ?? 0) - (b.props.zIndex ?? 0))
