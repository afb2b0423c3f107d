/*
 * Turns the measures of an airframe into wings, tail planes and winglets as SVG paths. wingOf and
 * tailPlaneOf derive a Surface in metres; surface projects its corners through the View and draws
 * them. onWing finds a point on the front edge with the same formula that surface uses inside, so
 * the two have to change together, or whatever is placed by onWing leaves the drawn wing.
 */
import type { Airframe } from './airframes'
import { type Point, polygon, radians, short, type View } from './view'

export interface Surface {
  /** Where the front edge starts, and how far it reaches to the side. */
  along: number
  aside: number
  up: number
  /**
   * Measured from the middle of the aircraft, not from the root: the surface itself is reach -
   * aside wide.
   */
  reach: number
  rootChord: number
  tipChord: number
  /**
   * Angle of the front edge in degrees; 0 stands straight out from the hull.
   */
  sweep: number
  /** Rise towards the tip as a share of the reach. */
  rise: number
}

/** Wing or tail plane; `side` 1 is the near one, -1 the far one. */
export function surface(view: View, side: 1 | -1, shape: Surface, fill: string) {
  const { along, aside, reach, rise, rootChord, sweep, tipChord, up } = shape
  const at = (share: number, back: number) =>
    view.at(
      along + Math.tan(radians(sweep)) * (reach - aside) * share + back,
      side * (aside + (reach - aside) * share),
      up + reach * rise * share,
    )
  // Chord at 36% of the way out, chosen so that the back edge first runs straight out from the
  // hull. With a root of 7, a sweep of 25 degrees and 15 metres of width, the front edge has moved
  // back 2.52 there, which leaves 4.48. It never gets narrower than the tip.
  const straight = Math.max(tipChord, rootChord - Math.tan(radians(sweep)) * (reach - aside) * 0.36)
  const points = [at(0, 0), at(1, 0), at(1, tipChord), at(0.36, straight), at(0, rootChord)]
  const flaps: Point[] = [at(0.04, rootChord * 0.8), at(0.36, straight * 0.78), at(0.95, tipChord * 0.75)]
  const line = `<path d="M${flaps.map(point => point.join(' ')).join('L')}" stroke="#5b6674" stroke-opacity=".45" stroke-width="${short(rootChord * 0.012)}" fill="none"/>`
  return polygon(points, `fill="${fill}"`) + line
}

export function wingOf({ engines, hull, length, span, sweep, wing }: Airframe): Surface {
  const isHigh = wing === 'high'
  // Swept wings take their chords from the length, straight ones from the span: 40 metres of
  // length give a root of 7.4, while a span of 11 with a nose engine gives 1.54.
  const isSwept = sweep > 10
  return {
    along: length * (engines === 'rear' ? 0.41 : isSwept ? 0.355 : 0.38),
    aside: hull * 0.42,
    up: hull * (isHigh ? 0.47 : -0.28),
    reach: span / 2,
    rootChord: isSwept
      ? length * 0.185
      : span * (engines === 'none' ? 0.05 : engines === 'nose' ? 0.14 : 0.1),
    tipChord: isSwept
      ? length * 0.042
      : span * (engines === 'none' ? 0.02 : engines === 'nose' ? 0.11 : 0.055),
    sweep,
    rise: isHigh ? 0.01 : 0.095,
  }
}

export function tailPlaneOf(
  { hull, length, span, sweep, tail }: Airframe,
  finHeight: number,
  tailRoot: number,
): Surface {
  // On top of the fin there is no hull to clear, so both halves start at the middle and lie flat.
  const isTop = tail === 'top'
  const chord = hull * (isTop ? 0.75 : 0.95)
  return {
    along: length - (isTop ? hull * 0.72 : hull * 1.35),
    aside: isTop ? 0 : hull * 0.15,
    up: isTop ? tailRoot + finHeight : tailRoot * 0.43,
    reach: span * 0.175,
    rootChord: chord,
    tipChord: chord * 0.45,
    sweep: Math.min(32, sweep + 5),
    rise: isTop ? 0 : 0.1,
  }
}

/** The point of the wing's front edge at a share of its reach. */
export const onWing = ({ along, aside, reach, rise, sweep, up }: Surface, share: number) => ({
  along: along + Math.tan(radians(sweep)) * (reach - aside) * share,
  aside: aside + (reach - aside) * share,
  up: up + reach * rise * share,
})

export function winglet(view: View, frame: Airframe, side: 1 | -1, color: string) {
  // Straight, slightly swept and high wings get none; the empty string adds nothing to the
  // drawing.
  if (frame.sweep < 20 || frame.wing === 'high') return ''
  const wing = wingOf(frame)
  // Share 1 is the tip, so the winglet starts exactly where the wing ends.
  const { along, aside, up } = onWing(wing, 1)
  const height = frame.span * 0.052
  const points = [
    view.at(along + wing.tipChord * 0.25, side * aside, up),
    view.at(along + wing.tipChord, side * aside, up),
    view.at(along + wing.tipChord * 1.5, side * (aside + 0.3), up + height),
    view.at(along + wing.tipChord * 1.12, side * (aside + 0.3), up + height),
  ]
  return polygon(points, `fill="${color}"`)
}
