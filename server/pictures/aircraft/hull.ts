/*
 * Gives the side view of a hull as path strings. The shapes are written in heights of the hull and
 * then scaled to metres, so one drawing serves many types.
 */
import type { Airframe } from './airframes'
import { scaled } from './view'

/** Outline of a hull and its cockpit windows: nose on the left at 0, axis at height 0, in metres. */
export interface Hull {
  outline: string
  cockpit: string
  /** Height of the tail's root above the axis. */
  tailRoot: number
}

export function hullOf(frame: Airframe): Hull {
  const { hull, length } = frame
  // An `A320` is 37.6 / 4.1 = 9.17 heights long. Tail points are counted back from this end, while
  // the nose keeps its form.
  const { cockpit, outline, tailRoot } = shapeOf(frame, length / hull)
  return { outline: scaled(outline, hull), cockpit: scaled(cockpit, hull), tailRoot: tailRoot * hull }
}

/** In heights of the hull; `end` is its length. */
function shapeOf({ deck, engines }: Airframe, end: number): Hull {
  // Engines decide before `deck`, which matters just for the larger hulls.
  if (engines === 'nose') return light(end)
  if (engines === 'none') return glider(end)
  const nose = deck === 'hump' ? humpNose(end) : 'M0 .1C.02 -.04 .16 -.15 .4 -.24C.62 -.37 1 -.49 1.75 -.5'
  const window = (x: number, y: number) =>
    scaled('M.45 -.255L.6 -.335Q.72 -.375 .84 -.37L.88 -.25L.54 -.21Z', 1, x, y)
  return {
    outline: `${nose}L${end - 2.9} -.5C${end - 1.6} -.5 ${end - 0.5} -.41 ${end - 0.06} -.24
      C${end + 0.03} -.2 ${end} -.1 ${end - 0.15} -.07C${end - 1.5} .14 ${end - 2.5} .5 ${end - 4} .5
      L1.5 .5C.7 .5 .08 .36 0 .1Z`,
    cockpit: deck === 'hump' ? window(0.26, -0.21) : window(0, deck === 'double' ? 0.06 : 0),
    tailRoot: 0.46,
  }
}

const humpNose = (length: number) => {
  // The raised roof takes 30% of the length, 3.2 of 10.7 heights on a `B744`, then sinks to the
  // normal roof within 1.6 more.
  const end = length * 0.3
  return `M0 .12C.05 -.1 .3 -.34 .62 -.52C.85 -.64 1.1 -.68 1.5 -.68L${end} -.68C${end + 0.5} -.68 ${end + 0.9} -.5 ${end + 1.6} -.5`
}

/**
 * Points up to 3.6 are fixed, so `end` has to lie well beyond; a `C172` has 8.3 / 1.5 = 5.5.
 */
const light = (end: number): Hull => ({
  outline: `M0 -.02C.05 -.14 .4 -.18 1.02 -.19L1.5 -.47C1.6 -.5 2.3 -.52 2.5 -.48C3.2 -.36 3.6 -.2 ${end - 0.3} -.14
    L${end} -.1L${end} .02C${end - 1.4} .2 3.4 .48 2.5 .5L.9 .5C.4 .48 .04 .35 0 .1Z`,
  cockpit: 'M1.14 -.17L1.56 -.43L1.84 -.45L1.84 -.1L1.3 -.1ZM1.9 -.45L2.4 -.43L2.78 -.28L2.6 -.12L1.9 -.1Z',
  tailRoot: 0.12,
})

const glider = (end: number): Hull => ({
  outline: `M0 .05C.2 -.15 .8 -.45 1.7 -.5C2.6 -.5 3.2 -.2 4 -.12L${end} -.1L${end} .03C4 .12 3.2 .5 1.8 .45C.9 .42 .2 .3 0 .05Z`,
  cockpit: 'M.5 -.17C.8 -.38 1.3 -.5 1.8 -.49L2.15 -.25L.75 -.08Z',
  tailRoot: 0.08,
})
