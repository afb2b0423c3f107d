import type { Map as GlMap, MapSourceDataEvent } from 'maplibre-gl'
import type { Ground } from './ground'

const PATIENCE = 2000 // ms without a new tile, after which rough land is enough
const LIMIT = 10_000 // ms, after which nothing is waited for

/**
 * Keeps a map that is still covered from painting until the ground in view has come: each tile would cost a frame that
 * nobody sees. `tell` is called with the first painting. Gives what ends the wait without it.
 */
export function holdPainting(map: GlMap, ground: Ground, tell: () => void) {
  const { painter } = map
  const paint = painter.render
  const start = performance.now()
  let lastTile = start

  painter.render = (...frame) => {
    painter.style = frame[0] // tiles that come without it would stay empty
    const isLate = performance.now() - lastTile > PATIENCE
    if (!ground.isComplete() && !(isLate && ground.hasLand())) return
    paint(...frame)
    end()
  }
  function end() {
    stop()
    painter.render = paint
    tell()
  }

  // A map at rest has no frames in which to look, and one that cannot be drawn never has any.
  const timer = setInterval(() => (performance.now() - start < LIMIT ? map.triggerRepaint() : end()), 250)
  const heard = ({ sourceId }: MapSourceDataEvent) => {
    if (sourceId === 'world') lastTile = performance.now()
  }
  map.on('sourcedata', heard)
  function stop() {
    clearInterval(timer)
    map.off('sourcedata', heard)
  }
  return stop
}
