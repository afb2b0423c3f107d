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

/**
 * The middle and the zoom that show all points within the free area; a single place has no zoom. Where the map's
 * lowest zoom is too close for all, the point in their middle is shown: halfway between the outermost may be empty.
 */
export function fitPoints(
  points: LatLng[],
  area: Size,
  lowestZoom = 0,
): { center: Place; zoom?: number } | undefined {
  const places = points.filter(isCoordinate).map(placeOf)
  if (places.length === 0) return
  const ys = places.map(place => place.y)
  const [top, bottom] = [Math.min(...ys), Math.max(...ys)]
  const { west, width } = narrowestBand(places.map(place => place.x - Math.floor(place.x)))
  const center = { x: west + width / 2, y: (top + bottom) / 2 }
  if (width === 0 && top === bottom) return { center }
  const zoom = Math.min(CLOSEST_FIT, closestZoom(area, width, bottom - top))
  return zoom < lowestZoom ? { center: middleOne(places, west), zoom: lowestZoom } : { center, zoom }
}

function middleOne(places: Place[], west: number) {
  const fromWest = ({ x }: Place) => x - west - Math.floor(x - west)
  const sorted = places.toSorted((a, b) => fromWest(a) - fromWest(b))
  return sorted[Math.floor(sorted.length / 2)]!
}

// The widest gap between neighbours around the world is what the band leaves out.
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
  return { west, width: east - west }
}

const EQUATOR = 40_075_016.686 // metres
const HALF_ANGLE = Math.tan((15 * Math.PI) / 180)

// A camera at an altitude sees 15 degrees up and 15 degrees down from the middle.
export const zoomOfAltitude = (altitude: number, latitude: number, height: number) =>
  Math.log2((EQUATOR * Math.cos((latitude * Math.PI) / 180) * height) / (2 * altitude * HALF_ANGLE)) - 8

export const altitudeOfZoom = (zoom: number, latitude: number, height: number) =>
  (EQUATOR * Math.cos((latitude * Math.PI) / 180) * height) / (2 * HALF_ANGLE * worldSize(zoom))
