import { useContext, useEffect, useLayoutEffect, useRef } from 'react'
import {
  Geojson,
  Circle as NativeCircle,
  Polygon as NativePolygon,
  Polyline as NativePolyline,
  UrlTile as NativeUrlTile,
} from 'react-native-maps'
import type { LatLng } from '@/platform/capabilities'
import { isCoordinate } from '@/platform/map/geo/mercator'
import type {
  CircleProps,
  GeoJsonProps,
  PolygonProps,
  PolylineProps,
  UrlTileProps,
} from '@/platform/map/types'
import { PolygonsContext } from './polygons'

const CLEAR = 'rgba(0,0,0,0)'

// The phone's map ends the app over a place that it cannot read.
const readable = (coordinates: LatLng[] = []) => coordinates.filter(isCoordinate)

export const Polyline = (props: PolylineProps) => (
  <NativePolyline lineJoin="round" tappable={false} {...props} coordinates={readable(props.coordinates)} />
)

export function Polygon({ identifier, onPress, ...props }: PolygonProps) {
  const polygons = useContext(PolygonsContext)
  const latest = useRef({ ...props, onPress })
  useLayoutEffect(() => {
    latest.current = { ...props, onPress }
  })
  useEffect(() => polygons.add(latest), [polygons])
  return (
    <NativePolygon
      strokeColor={CLEAR}
      {...props}
      coordinates={readable(props.coordinates)}
      tappable={!!onPress}
      onPress={() => onPress?.()}
    />
  )
}

export const Circle = (props: CircleProps) =>
  isCoordinate(props.center) ? <NativeCircle strokeColor={CLEAR} {...props} /> : null

export const UrlTile = ({ cdnUrl, cdnSuffix, ...props }: UrlTileProps) => <NativeUrlTile {...props} />

export const GeoJson = (props: GeoJsonProps) => <Geojson {...props} />
