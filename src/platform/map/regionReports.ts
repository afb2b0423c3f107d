import type { Map as GlMap } from 'maplibre-gl'

interface Listener {
  moving(): void
  rested(): void
}

/** Marks the events of a change of size, which is no move. */
export const QUIET = { quiet: true }

/** Tells once when the map has come to rest after a move, whatever moved it. */
export function reportRegions(map: GlMap, { moving, rested }: Listener) {
  let frame = 0
  let isMoved = false

  // Moves follow each other within a frame, and a gesture ends with a run-out: whether the map rests shows later.
  const ask = () => {
    frame ||= requestAnimationFrame(() => {
      frame = 0
      if (!map.isMoving()) rested()
    })
  }
  map.on('move', event => {
    if (!('quiet' in event)) isMoved = true
  })
  map.on('moveend', event => {
    if (!('quiet' in event)) ask()
  })
  map.on('render', () => {
    if (isMoved) moving()
    isMoved = false
  })
  map.once('render', ask)
  return () => cancelAnimationFrame(frame)
}
