/*
 * Draws engines as SVG fragments. Shapes are written in units of the engine's size and brought to
 * their place by `scaled`. `wingEngines` finds the places on one wing and hands them to `jet` or
 * `propeller`; nose and rear engines are drawn by calling `spinner` and `jet` directly.
 */
import type { Airframe } from './airframes'
import { onWing, wingOf } from './surfaces'
import { type Point, polygon, scaled, short, type View } from './view'

/**
 * The cone comes first so that the shell covers its front. The shell is painted twice, in colour
 * and then with the shade, and the bright lip lies on top.
 */
export function jet([x, y]: Point, size: number, color: string) {
  const path = (shape: string) => scaled(shape, size, x, y)
  const shell = path('M.03 -.45C.4 -.56 1.05 -.52 1.5 -.33L1.5 .31C1.05 .49 .4 .54 .03 .46Z')
  return `
    <path d="${path('M1.3 -.3L1.95 -.09L1.95 .09L1.3 .28Z')}" fill="#6d737b"/>
    <path d="${shell}" fill="${color}"/>
    <path d="${shell}" fill="url(#round)"/>
    <path d="${path('M.03 -.45C-.04 -.3 -.04 .3 .03 .46L.16 .5C.1 .3 .1 -.3 .16 -.49Z')}" fill="#dfe4ea"/>`
}

function propeller([x, y]: Point, size: number, radius: number, color: string) {
  const shell = scaled('M.25 -.4C.8 -.55 2.2 -.5 3.4 -.1L3.4 .12C2.2 .42 .8 .5 .25 .38Z', size, x, y)
  return `
    <path d="${shell}" fill="${color}"/>
    <path d="${shell}" fill="url(#round)"/>
    ${spinner([x, y], size, radius)}`
}

/** A turning propeller from the side is a thin veil. */
export const spinner = ([x, y]: Point, size: number, radius: number) => `
    <path d="${scaled('M.25 -.36C.05 -.3 -.2 -.1 -.22 0C-.2 .1 .05 .3 .25 .34Z', size, x, y)}" fill="#d9dee5"/>
    <ellipse cx="${x + size * 0.1}" cy="${y}" rx="${radius * 0.07}" ry="${radius}" fill="#e9eef4" fill-opacity=".4"/>
    <ellipse cx="${x + size * 0.1}" cy="${y}" rx="${radius * 0.07}" ry="${radius}" fill="none" stroke="#fff" stroke-opacity=".45" stroke-width="${short(radius * 0.02)}"/>`

export function wingEngines(view: View, frame: Airframe, side: 1 | -1, color: string) {
  const { count, hull, propellers, span } = frame
  const wing = wingOf(frame)
  // In metres: 0.56 × 4.1 = 2.3 for an `A320`, 0.36 × 2.8 = 1.0 for an `AT76`.
  const size = hull * (propellers ? 0.36 : count === 4 ? 0.48 : 0.56)
  // One entry for each engine on this side.
  const shares = count === 4 ? [0.6, 0.27] : [propellers ? 0.24 : 0.27]
  return shares
    .map(share => {
      const { along, aside, up } = onWing(wing, share)
      if (propellers) {
        const place = view.at(along - size * 1.5, side * aside, up - size * 0.2)
        return propeller(place, size, span * 0.068, color)
      }
      // The jet sits ahead of the wing and below it, by 2.9 and 1.5 metres on an `A320`. The pylon
      // joins both and is painted first, so the jet covers its foot.
      const [x, y] = view.at(along - size * 1.25, side * aside, up - size * 0.66)
      const pylon = view.at(along + size * 0.2, side * aside, up)
      return (
        polygon(
          [
            [x + size * 0.5, y - size * 0.4],
            pylon,
            [pylon[0] + size, pylon[1]],
            [x + size * 1.6, y - size * 0.1],
          ],
          'fill="#aab2bd"',
        ) + jet([x, y], size, color)
      )
    })
    .join('')
}
