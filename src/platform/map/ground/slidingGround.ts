import type { Map as GlMap } from 'maplibre-gl'
import { driftBetween, isSameView, type View } from '@/platform/map/geo/view'

/** Points by which the ground is painted wider than the map on each side. */
export const GROUND_MARGIN = 48

const MOST_SLIDES = 6 // frames between two paintings; new tiles and names come in no later
const LONGEST = 250 // ms

/**
 * Painting the ground is most of the work for a frame. While the map moves sideways, the finished picture is moved along
 * instead, and painted anew only every few frames or when its edge comes near.
 */
export function slideGround(map: GlMap, readView: () => View, scale: () => number) {
  const { style } = map.getCanvas()
  let painted: View | undefined
  let paintedAt = 0
  let last: View | undefined
  let slides = 0
  style.willChange = 'transform'

  // Whole pixels keep the names sharp.
  const whole = (points: number) => Math.round(points * scale()) / scale()
  const place = (x: number, y: number) => {
    style.transform = `translate(${whole(x)}px, ${whole(y)}px)`
  }

  function slide(view: View) {
    const drift = driftBetween(painted, view)
    if (!drift || Math.max(Math.abs(drift.x), Math.abs(drift.y)) > GROUND_MARGIN) return false
    place(drift.x, drift.y)
    slides++
    map.triggerRepaint() // for the picture of the place where the map comes to rest
    return true
  }

  function takeOver() {
    const { painter } = map
    const paint = painter.render.bind(painter)
    painter.render = (...ground) => {
      const view = readView()
      const isMoving = !isSameView(last, view)
      last = view
      if (isMoving && slides < MOST_SLIDES && performance.now() - paintedAt < LONGEST && slide(view)) return
      painted = view
      paintedAt = performance.now()
      slides = 0
      place(0, 0)
      paint(...ground)
    }
  }
  takeOver()
  map.on('webglcontextrestored', takeOver) // the map gets another painter then
}
