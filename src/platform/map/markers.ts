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

/** Whether a point lies in a marker's box that stands at `at`. */
export function boxHolds(
  point: ScreenPoint,
  at: ScreenPoint,
  size: Size,
  anchor: ScreenPoint,
  degrees: number,
) {
  const angle = (degrees * Math.PI) / 180
  const right = point.x - at.x
  const down = point.y - at.y
  const x = right * Math.cos(angle) + down * Math.sin(angle) + anchor.x * size.width
  const y = down * Math.cos(angle) - right * Math.sin(angle) + anchor.y * size.height
  return x >= 0 && x <= size.width && y >= 0 && y <= size.height
}

/** Drawing order: by `zIndex`, equal ones in the order in which they came. */
export const stacked = <T extends MarkerRecord>(markers: Iterable<T>) =>
  [...markers].sort((a, b) => (a.props.zIndex ?? 0) - (b.props.zIndex ?? 0))
