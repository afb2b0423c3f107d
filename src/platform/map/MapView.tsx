import type {
  CircleProps,
  GeoJsonProps,
  MapViewComponent,
  MarkerComponent,
  PolygonProps,
  PolylineProps,
  UrlTileProps,
} from './types'

export const MapView: MapViewComponent = () => null
export const Marker: MarkerComponent = () => null
export const Polyline = (_: PolylineProps) => null
export const Polygon = (_: PolygonProps) => null
export const Circle = (_: CircleProps) => null
export const UrlTile = (_: UrlTileProps) => null
export const GeoJson = (_: GeoJsonProps) => null
