import { createContext } from 'react'
import type { LatLng, ScreenPoint } from '@/platform/capabilities'
import { device } from '@/platform/device'
import { placeOf } from '@/platform/map/geo/mercator'
import { holdsPlace } from '@/platform/map/shapes/rings'
import type { MarkerProps, PolygonProps } from '@/platform/map/types'

interface Touch {
  coordinate: LatLng
  position?: ScreenPoint
}

const ONE_TOUCH = 400 // ms, in which the systems tell of a touch again: Apple's map waits for a second tap before

/** What one map hears of touches on its markers and polygons. */
export class Touches {
  private readonly polygons = new Set<{ current: PolygonProps }>()
  private heardAt = 0

  /** `pointOf` answers in points. */
  constructor(private readonly pointOf: (coordinate: LatLng) => Promise<ScreenPoint> | undefined) {}

  add(polygon: { current: PolygonProps }) {
    this.polygons.add(polygon)
    return () => {
      this.polygons.delete(polygon)
    }
  }

  /** The systems' markers take every touch, also one meant for what lies below. */
  async onMarker(
    { coordinate, position }: Touch,
    { onPress, title }: Pick<MarkerProps, 'onPress' | 'title'>,
  ) {
    if (!onPress && !title) return this.onPolygon(coordinate)
    this.heardAt = Date.now()
    if (!onPress) return
    if (device.os === 'android') return onPress(position!)
    // Apple's map always says 0, 0.
    const { x, y } = (await this.pointOf(coordinate)) ?? { x: 0, y: 0 }
    const { scale } = device.window()
    onPress({ x: x * scale, y: y * scale })
  }

  /** The systems tell all polygons under the finger: only the topmost is meant. */
  onPolygon(coordinate: LatLng) {
    const now = Date.now()
    if (now - this.heardAt < ONE_TOUCH) return
    this.heardAt = now
    const place = placeOf(coordinate)
    const pressable = [...this.polygons].map(({ current }) => current).filter(({ onPress }) => onPress)
    const stack = pressable.sort((a, b) => (a.zIndex ?? 0) - (b.zIndex ?? 0))
    stack.findLast(({ coordinates }) => holdsPlace(coordinates, place))?.onPress?.()
  }
}

export const TouchesContext = createContext(new Touches(() => undefined))
