/*
 * Puts lines and shapes on the map without rendering elements: each component creates one entry in
 * state, updates it after each render and deletes it at unmount. Polylines go to the map's
 * `lines`; polygons, circles, tiles and GeoJSON share `shapes`, told apart by their kind.
 */
import { useLayoutEffect, useState } from 'react'
import type { Shape } from '@/platform/map/shapes/shapes'
import type {
  CircleProps,
  GeoJsonProps,
  PolygonProps,
  PolylineProps,
  UrlTileProps,
} from '@/platform/map/types'
import { useMap } from './mapContext'

export function Polyline(props: PolylineProps) {
  const { lines } = useMap().map
  const [line] = useState(() => lines.create(props))
  useLayoutEffect(() => lines.update(line, props))
  useLayoutEffect(() => () => lines.delete(line), [line, lines])
  return null
}

function useShape(shape: Shape) {
  const { shapes } = useMap().map
  const [entry] = useState(() => shapes.create(shape))
  // The callers build a new `shape` on each render, so naming it as a dependency would spare no
  // update.
  useLayoutEffect(() => shapes.update(entry, shape))
  useLayoutEffect(() => () => shapes.delete(entry), [entry, shapes])
  return null
}

export const Polygon = (props: PolygonProps) => useShape({ kind: 'polygon', props })
export const Circle = (props: CircleProps) => useShape({ kind: 'circle', props })
export const UrlTile = (props: UrlTileProps) => useShape({ kind: 'tiles', props })
export const GeoJson = (props: GeoJsonProps) => useShape({ kind: 'geojson', props })
