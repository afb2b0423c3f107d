import type { Feature } from 'geojson'
import type { GeoJSONSourceSpecification, LayerSpecification, RasterSourceSpecification } from 'maplibre-gl'
import { readColor } from '@/platform/map/colors'
import { isCoordinate } from '@/platform/map/geo/mercator'
import type { CircleProps, GeoJsonProps, PolygonProps, UrlTileProps } from '@/platform/map/types'
import { overlayAddress } from './overlayTiles'
import { circleShape, closedRing, coversWorld } from './rings'
import { tileAddresses } from './tileAddresses'

/** Layers of the base map, with the source that they draw. */
export interface ShapeLayers {
  id: string
  zIndex: number
  source?: GeoJSONSourceSpecification | RasterSourceSpecification
  layers: LayerSpecification[]
}

interface Stroke {
  strokeColor?: string
  strokeWidth?: number
}

/** Shapes below 0 lie under the names of the ground, this one above the others. */
const UNDER_NAMES = -0.5

const CLEAR = 'rgba(0,0,0,0)'

const outline = (coordinates: number[][], { strokeColor, strokeWidth = 1 }: Stroke): Feature[] =>
  strokeColor && strokeWidth > 0
    ? [
        {
          type: 'Feature',
          properties: { color: strokeColor, width: strokeWidth },
          geometry: { type: 'LineString', coordinates },
        },
      ]
    : []

const area = (ring: number[][], color = CLEAR): Feature[] =>
  color === CLEAR
    ? []
    : [{ type: 'Feature', properties: { color }, geometry: { type: 'Polygon', coordinates: [ring] } }]

export function polygonFeatures(props: PolygonProps): Feature[] {
  const ring = closedRing(props.coordinates)
  return ring.length < 4 ? [] : [...area(ring, props.fillColor), ...outline(ring, props)]
}

export function circleFeatures(props: CircleProps): Feature[] {
  if (!isCoordinate(props.center) || !(props.radius > 0)) return []
  const shape = circleShape(props.center, props.radius)
  return [...area(shape.area, props.fillColor), ...outline(shape.outline, props)]
}

/** All polygons and circles of one height share one source. */
export function areaLayers(zIndex: number, features: Feature[]): ShapeLayers {
  const source = `areas ${zIndex}`
  return {
    id: source,
    zIndex,
    source: { type: 'geojson', data: { type: 'FeatureCollection', features } },
    layers: [
      {
        id: `${source} fill`,
        type: 'fill',
        source,
        filter: ['==', ['geometry-type'], 'Polygon'],
        // A smooth edge would show where areas meet, also at the 180th meridian.
        paint: { 'fill-color': ['get', 'color'], 'fill-antialias': false },
      },
      {
        id: `${source} outline`,
        type: 'line',
        source,
        filter: ['==', ['geometry-type'], 'LineString'],
        layout: { 'line-join': 'round' },
        paint: { 'line-color': ['get', 'color'], 'line-width': ['get', 'width'] },
      },
    ],
  }
}

export const isWorldCover = (props: PolygonProps) => coversWorld(closedRing(props.coordinates))

/**
 * A polygon over the whole map is a layer without shape: it can't have a seam. When it leaves little light, the names
 * of the ground stay above it.
 */
export function coverLayer(id: string, { zIndex = 0, fillColor = CLEAR }: PolygonProps): ShapeLayers {
  const strength = readColor(fillColor)[3]!
  const isStrong = strength > 128
  const layer = isStrong ? `${id} under names` : id
  // A clear cover is there for its presses: without opacity the library spares its drawing.
  const paint = { 'background-color': fillColor, 'background-opacity': strength && 1 }
  return {
    id: layer,
    zIndex: isStrong ? UNDER_NAMES : zIndex,
    layers: [{ id: layer, type: 'background', paint }],
  }
}

export function tileLayer(id: string, props: UrlTileProps): ShapeLayers {
  const tiles = tileAddresses(props).map(overlayAddress)
  return {
    id,
    zIndex: props.zIndex ?? 0,
    source: { type: 'raster', tiles, tileSize: 256, scheme: props.flipY ? 'tms' : 'xyz' },
    layers: [
      {
        id,
        type: 'raster',
        source: id,
        paint: { 'raster-opacity': props.opacity ?? 1, 'raster-fade-duration': 0 },
      },
    ],
  }
}

export const geoJsonLayers = (id: string, props: GeoJsonProps): ShapeLayers => ({
  id,
  zIndex: props.zIndex ?? 0,
  source: { type: 'geojson', data: props.geojson },
  layers: [
    {
      id: `${id} fill`,
      type: 'fill',
      source: id,
      filter: ['==', ['geometry-type'], 'Polygon'],
      paint: { 'fill-color': props.fillColor ?? CLEAR, 'fill-antialias': false },
    },
    {
      id: `${id} outline`,
      type: 'line',
      source: id,
      layout: { 'line-join': 'round' },
      paint: { 'line-color': props.strokeColor ?? '#000', 'line-width': props.strokeWidth ?? 1 },
    },
  ],
})
