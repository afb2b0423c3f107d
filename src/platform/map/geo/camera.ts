import type { LatLng, Size } from '@/platform/capabilities'
import type { EdgePadding, Region } from '@/platform/map/types'
import { isCoordinate, mercatorX, mercatorY, type Place, placeOf, worldSize } from './mercator'
import { regionOf } from './view'

/** The part of a map that padding leaves free, in points. */
interface FreeArea extends Size {
  left: number
  top: number
}

// At least a third of the length stays free; paddings that leave less shrink alike.
function freeLength(length: number, before: number, after: number) {
  const shrink = Math.min(1, (length * 2) / 3 / (before + after))
  return { start: before * shrink, length: length - (before + after) * shrink }
}

/** `scale` is the number of physical pixels for one point. */
export function freeArea({ width, height }: Size, padding: EdgePadding = {}, scale: number): FreeArea {
  const side = (pixels = 0) => Math.max(0, pixels) / scale
  const across = freeLength(width, side(padding.left), side(padding.right))
  const down = freeLength(height, side(padding.top), side(padding.bottom))
  return { left: across.start, width: across.length, top: down.start, height: down.length }
}

/** The map's centre that shows the target in the middle of the free area. */
export function centerBeside(
  target: Place,
  zoom: number,
  heading: number,
  size: Size,
  area: FreeArea,
): Place {
  const right = area.left + area.width / 2 - size.width / 2
  const down = area.top + area.height / 2 - size.height / 2
  const angle = (heading * Math.PI) / 180
  const scale = worldSize(zoom)
  return {
    x: target.x - (right * Math.cos(angle) - down * Math.sin(angle)) / scale,
    y: target.y - (right * Math.sin(angle) + down * Math.cos(angle)) / scale,
  }
}

const closestZoom = (area: Size, width: number, height: number) =>
  Math.min(Math.log2(area.width / width), Math.log2(area.height / height)) - 8

export function cameraForRegion(region: Region, size: Size): { center: Place; zoom: number } {
  const north = mercatorY(region.latitude + region.latitudeDelta / 2)
  const south = mercatorY(region.latitude - region.latitudeDelta / 2)
  return {
    center: { x: mercatorX(region.longitude), y: (north + south) / 2 },
    zoom: closestZoom(size, region.longitudeDelta / 360, south - north),
  }
}

/** All that a map shows which is to show a region: their shapes differ. */
export function regionInView(region: Region, size: Size): Region {
  const { center, zoom } = cameraForRegion(region, size)
  return regionOf({ ...center, ...size, zoom, heading: 0 })
}

const CLOSEST_FIT = 14

const MARKER = 40 // points, so that none is cut off

/**
 * The middle and the zoom that show all points within an area; a single place has no zoom. Where the map's lowest
 * zoom is too close for that, as many as possible are shown within the widest area.
 */
export function fitPoints<Area extends Size>(
  points: LatLng[],
  area: Area,
  lowestZoom = 0,
  widest = area,
): { center: Place; zoom?: number; area: Area } | undefined {
  const places = points.filter(isCoordinate).map(placeOf)
  if (places.length === 0) return
  const west = narrowestBand(places.map(({ x }) => x - Math.floor(x)))
  const inBand = places.map(({ x, y }) => ({ x: x - Math.floor(x - west), y }))
  const all = boxOf(inBand)
  if (all.width === 0 && all.height === 0) return { center: all.center, area }
  const zoom = Math.min(CLOSEST_FIT, closestZoom(area, all.width, all.height))
  if (zoom >= lowestZoom) return { center: all.center, zoom, area }

  const within = (length: number) => (length - MARKER) / worldSize(lowestZoom)
  const column = mostWithin(inBand, ({ x }) => x, within(widest.width))
  const { center } = boxOf(mostWithin(column, ({ y }) => y, within(widest.height)))
  return { center, zoom: lowestZoom, area: widest }
}

function boxOf(places: Place[]) {
  const [xs, ys] = [places.map(({ x }) => x), places.map(({ y }) => y)]
  const [left, top] = [Math.min(...xs), Math.min(...ys)]
  const [width, height] = [Math.max(...xs) - left, Math.max(...ys) - top]
  return { center: { x: left + width / 2, y: top + height / 2 }, width, height }
}

/** The largest group of places that lie no further apart than a length. */
function mostWithin(places: Place[], along: (place: Place) => number, length: number) {
  const sorted = [...places].sort((a, b) => along(a) - along(b))
  let most = sorted.slice(0, 1)
  let first = 0
  sorted.forEach((place, last) => {
    while (along(place) - along(sorted[first]!) > length) first++
    if (last - first >= most.length) most = sorted.slice(first, last + 1)
  })
  return most
}

// The west end of the band that holds all: the widest gap between neighbours around the world is what it leaves out.
function narrowestBand(xs: number[]) {
  const sorted = xs.sort((a, b) => a - b)
  let west = sorted[0]!
  let east = sorted.at(-1)!
  for (let i = 1; i < sorted.length; i++) {
    if (sorted[i]! - sorted[i - 1]! > west + 1 - east) {
      west = sorted[i]!
      east = sorted[i - 1]! + 1
    }
  }
  return west
}

const EQUATOR = 40_075_016.686 // metres
const HALF_ANGLE = Math.tan((15 * Math.PI) / 180)

// A camera at an altitude sees 15 degrees up and 15 degrees down from the middle.
export const zoomOfAltitude = (altitude: number, latitude: number, height: number) =>
  Math.log2((EQUATOR * Math.cos((latitude * Math.PI) / 180) * height) / (2 * altitude * HALF_ANGLE)) - 8

export const altitudeOfZoom = (zoom: number, latitude: number, height: number) =>
  (EQUATOR * Math.cos((latitude * Math.PI) / 180) * height) / (2 * HALF_ANGLE * worldSize(zoom))
