import { round } from '@/format/round'
import { device } from '@/platform/device'
import type { Region } from '@/platform/map/types'
import { deg2rad, rad2deg, travel } from './geometry'

export const clamp = (value: number, [lowest, highest]: readonly [number, number]) =>
  Math.max(lowest, Math.min(highest, value))

// A region across the 180th meridian can report a negative width.
const widthOf = ({ longitudeDelta }: Region) => (longitudeDelta > 0 ? longitudeDelta : longitudeDelta + 360)

export const getZoomFromRegion = (region: Region, width: number) =>
  Math.trunc(Math.log2((360 * width) / 256 / widthOf(region))) + 1

/** Whether less than a point of the screen lies between two regions. */
export function isSameRegion(a: Region, b: Region) {
  const least = Math.min(a.latitudeDelta, a.longitudeDelta) / 1000
  const sides = ['latitude', 'longitude', 'latitudeDelta', 'longitudeDelta'] as const
  return sides.every(side => Math.abs(a[side] - b[side]) < least)
}

export const getMaxZoom = (_map?: unknown) => 20

const intoCircle = (longitude: number) => {
  if (longitude > 180) return longitude - 360
  return longitude < -180 ? longitude + 360 : longitude
}

type Bounds = [north: number, east: number, south: number, west: number]

/** The edges of a region. West is greater than east across the 180th meridian. */
export function regionToBounds(region: Region): Bounds {
  const { latitude, longitude, latitudeDelta } = region
  const width = widthOf(region)
  let north = latitude + latitudeDelta / 2
  let south = latitude - latitudeDelta / 2
  if (device.os === 'ios') {
    // The region that its map reports ends too early on the side of the equator.
    const tall = latitudeDelta > 90
    if (latitude > 23 || (latitude > 0 && tall)) south = latitude - latitudeDelta
    else if (latitude < -23 || (latitude < 0 && tall)) north = latitude + latitudeDelta
  }
  const wholeCircle = width >= 360
  const east = wholeCircle ? 180 : intoCircle(longitude + width / 2)
  const west = wholeCircle ? -180 : intoCircle(longitude - width / 2)
  return [north, east, south, west].map(edge => Number(round(edge, 3))) as Bounds
}

// A layer asks this for thousands of points of the same region.
let lastView: { region: Region; bounds: Bounds } | undefined

export function inViewport(region: Region, latitude: number, longitude: number): boolean {
  if (lastView?.region !== region) lastView = { region, bounds: regionToBounds(region) }
  const [north, east, south, west] = lastView.bounds
  if (latitude < south || latitude > north) return false
  return west > east ? longitude >= west || longitude <= east : longitude >= west && longitude <= east
}

/** Great-circle distance in nautical miles ("N"), kilometres ("K") or statute miles. */
export function distance(lat1: number, lon1: number, lat2: number, lon2: number, unit = 'N'): number {
  const cosine =
    Math.sin(deg2rad(lat1)) * Math.sin(deg2rad(lat2)) +
    Math.cos(deg2rad(lat1)) * Math.cos(deg2rad(lat2)) * Math.cos(deg2rad(lon1 - lon2))
  // Rounding can lift the cosine of two equal points above 1.
  const miles = rad2deg(Math.acos(clamp(cosine, [-1, 1]))) * 60 * 1.1515
  if (unit === 'K') return miles * 1.609344
  return unit === 'N' ? miles * 0.8684 : miles
}

/** The point reached along a bearing, after nautical miles ("N") or metres. */
export function destinationPoint(lat: number, lon: number, bearing: number, length: number, unit = 'N') {
  const metres = unit === 'N' ? length * 1852 : length
  const point = travel({ latitude: lat, longitude: lon }, bearing, metres / 1000)
  return { lat: point.latitude, lon: point.longitude }
}

/** Nautical miles from the north-east to the south-west corner. */
export function regionToRadius(region: Region) {
  const [north, east, south, west] = regionToBounds(region)
  return distance(north, east, south, west)
}

/** The region around a location at a zoom level, in the shape of the current one. */
export function locationZoomToDelta(
  { latitudeDelta, longitudeDelta }: Region,
  [latitude, longitude, zoom]: readonly [latitude: number, longitude: number, zoom: number],
): Region {
  const width = 360 / 2 ** zoom
  const height = width * (latitudeDelta / longitudeDelta)
  return { latitude, longitude, latitudeDelta: height || 4, longitudeDelta: width || 4 }
}

// Metres, from zoom level 1 on.
const cameraAltitudes = [
  52_000_000, 52_000_000, 35_000_000, 20_000_000, 10_000_000, 4_500_000, 2_250_000, 1_000_000, 450_000,
  300_000, 150_000, 80_000, 40_000, 20_000, 7_500, 6_000, 2_000, 1_500, 500, 350, 180, 100,
]

/** The altitude in metres from which the camera sees a zoom level. */
export const zoomToAlt = (zoom?: number): number =>
  cameraAltitudes[clamp(Math.round(zoom || 1), [1, cameraAltitudes.length]) - 1]!
