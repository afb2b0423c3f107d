import { createContext } from 'react'
import type { LatLng } from '@/platform/capabilities'
import { placeOf } from '@/platform/map/geo/mercator'
import { holdsPlace } from '@/platform/map/shapes/rings'
import type { PolygonProps } from '@/platform/map/types'

/** The polygons of one map. On Android a marker takes every press on it, also one meant for what lies below. */
export class PressablePolygons {
  private readonly polygons = new Set<{ current: PolygonProps }>()

  add(polygon: { current: PolygonProps }) {
    this.polygons.add(polygon)
    return () => {
      this.polygons.delete(polygon)
    }
  }

  press(coordinate: LatLng) {
    const place = placeOf(coordinate)
    const pressable = [...this.polygons].map(({ current }) => current).filter(({ onPress }) => onPress)
    const stack = pressable.sort((a, b) => (a.zIndex ?? 0) - (b.zIndex ?? 0))
    stack.findLast(({ coordinates }) => holdsPlace(coordinates, place))?.onPress?.()
  }
}

export const PolygonsContext = createContext(new PressablePolygons())
