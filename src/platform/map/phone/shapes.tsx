import { useContext, useEffect, useLayoutEffect, useRef } from 'react'
import {
  Geojson,
  Circle as NativeCircle,
  Polygon as NativePolygon,
  Polyline as NativePolyline,
  UrlTile as NativeUrlTile,
} from 'react-native-maps'
import type { CircleProps, GeoJsonProps, PolygonProps, PolylineProps, UrlTileProps } from '../types'
import { PolygonsContext } from './polygons'

const CLEAR = 'rgba(0,0,0,0)'

export const Polyline = (props: PolylineProps) => (
  <NativePolyline lineJoin="round" tappable={false} {...props} />
)

export function Polygon({ identifier, onPress, ...props }: PolygonProps) {
  const polygons = useContext(PolygonsContext)
  const latest = useRef({ ...props, onPress })
  useLayoutEffect(() => {
    latest.current = { ...props, onPress }
  })
  useEffect(() => polygons.add(latest), [polygons])
  return <NativePolygon strokeColor={CLEAR} {...props} tappable={!!onPress} onPress={() => onPress?.()} />
}

export const Circle = (props: CircleProps) => <NativeCircle strokeColor={CLEAR} {...props} />

export const UrlTile = ({ cdnUrl, cdnSuffix, ...props }: UrlTileProps) => <NativeUrlTile {...props} />

export const GeoJson = (props: GeoJsonProps) => <Geojson {...props} />
