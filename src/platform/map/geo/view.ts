import type { ScreenPoint, Size } from '@/platform/capabilities'
import type { Region } from '@/platform/map/types'
import { latitudeOf, longitudeOf, nearestCopy, type Place, worldSize, wrapLongitude } from './mercator'

/** What a map shows: its centre, zoom, heading (degrees) and size (points). */
export interface View extends Place, Size {
  zoom: number
  heading: number
}

const turn = (heading: number) => {
  const angle = (heading * Math.PI) / 180
  return { cos: Math.cos(angle), sin: Math.sin(angle) }
}

/** Points from the top left corner; `x` is taken as it is, whichever copy of the world it lies in. */
export function pointOf(view: View, x: number, y: number): ScreenPoint {
  const scale = worldSize(view.zoom)
  const { cos, sin } = turn(view.heading)
  const east = (x - view.x) * scale
  const south = (y - view.y) * scale
  return { x: view.width / 2 + east * cos + south * sin, y: view.height / 2 - east * sin + south * cos }
}

export function placeAt(view: View, point: ScreenPoint): Place {
  const scale = worldSize(view.zoom)
  const { cos, sin } = turn(view.heading)
  const right = point.x - view.width / 2
  const down = point.y - view.height / 2
  return { x: view.x + (right * cos - down * sin) / scale, y: view.y + (right * sin + down * cos) / scale }
}

/** The upright rectangle of latitudes and longitudes that holds everything in view. */
export function regionOf(view: View): Region {
  const scale = worldSize(view.zoom)
  const { cos, sin } = turn(view.heading)
  const width = Math.abs(view.width * cos) + Math.abs(view.height * sin)
  const height = Math.abs(view.width * sin) + Math.abs(view.height * cos)
  const north = latitudeOf(Math.max(0, view.y - height / 2 / scale))
  const south = latitudeOf(Math.min(1, view.y + height / 2 / scale))
  return {
    latitude: (north + south) / 2,
    longitude: wrapLongitude(longitudeOf(view.x)),
    latitudeDelta: north - south,
    longitudeDelta: Math.min(360, (width / scale) * 360),
  }
}

/** Android tells a span below 0 across the 180th meridian, and none for the whole world. */
export const wholeSpan = (region: Region): Region =>
  region.longitudeDelta > 0 ? region : { ...region, longitudeDelta: region.longitudeDelta + 360 }

/** How many turns of the world to the left and right of the middle one come into view. */
export const copiesAside = ({ zoom, width, height }: View, margin: number) =>
  Math.max(0, Math.ceil((Math.max(width, height) / 2 + margin) / worldSize(zoom) - 0.5))

/** Whether a point lies in view or at most `margin` points outside. */
export const isWithin = ({ x, y }: ScreenPoint, { width, height }: Size, margin: number) =>
  x >= -margin && x <= width + margin && y >= -margin && y <= height + margin

/** Where a place stands in view, once for each copy of the world; `margin` points around the view count too. */
export function visiblePoints(view: View, { x, y }: Place, margin: number): ScreenPoint[] {
  const aside = copiesAside(view, margin)
  const points: ScreenPoint[] = []
  for (let copy = -aside; copy <= aside; copy++) {
    const point = pointOf(view, nearestCopy(x, view.x) + copy, y)
    if (isWithin(point, view, margin)) points.push(point)
  }
  return points
}

const DRIFT = 200 // points

/**
 * How far what was drawn for one view has to be moved for another one. Nothing when it has to be drawn anew, after a
 * zoom or a long way.
 */
export function driftBetween(drawn: View | undefined, view: View): ScreenPoint | undefined {
  if (drawn?.zoom !== view.zoom || drawn.heading !== view.heading) return
  if (drawn.width !== view.width || drawn.height !== view.height) return
  const middle = pointOf(view, drawn.x, drawn.y)
  const drift = { x: middle.x - view.width / 2, y: middle.y - view.height / 2 }
  return Math.abs(drift.x) < DRIFT && Math.abs(drift.y) < DRIFT ? drift : undefined
}

export const isSameView = (a: View | undefined, b: View) =>
  a?.x === b.x &&
  a.y === b.y &&
  a.zoom === b.zoom &&
  a.heading === b.heading &&
  a.width === b.width &&
  a.height === b.height
