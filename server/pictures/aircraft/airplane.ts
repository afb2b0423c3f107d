import type { Airframe } from './airframes'
import { type Hull, hullOf } from './hull'
import { finPaint, hullPaint, letters, type Paint } from './livery'
import { type Point, polygon, scaled, short, View } from './view'

interface Surface {
  /** Where the front edge starts, and how far it reaches to the side. */
  along: number
  aside: number
  up: number
  reach: number
  rootChord: number
  tipChord: number
  sweep: number
  /** Rise towards the tip as a share of the reach. */
  rise: number
}

const radians = (degrees: number) => (degrees * Math.PI) / 180

/** Wing or tail plane; `side` 1 is the near one, -1 the far one. */
function surface(view: View, side: 1 | -1, shape: Surface, fill: string) {
  const { along, aside, reach, rise, rootChord, sweep, tipChord, up } = shape
  const at = (share: number, back: number) =>
    view.at(
      along + Math.tan(radians(sweep)) * (reach - aside) * share + back,
      side * (aside + (reach - aside) * share),
      up + reach * rise * share,
    )
  const straight = Math.max(tipChord, rootChord - Math.tan(radians(sweep)) * (reach - aside) * 0.36)
  const points = [at(0, 0), at(1, 0), at(1, tipChord), at(0.36, straight), at(0, rootChord)]
  const flaps: Point[] = [at(0.04, rootChord * 0.8), at(0.36, straight * 0.78), at(0.95, tipChord * 0.75)]
  const line = `<path d="M${flaps.map(point => point.join(' ')).join('L')}" stroke="#5b6674" stroke-opacity=".45" stroke-width="${short(rootChord * 0.012)}" fill="none"/>`
  return polygon(points, `fill="${fill}"`) + line
}

function wingOf({ engines, hull, length, span, sweep, wing }: Airframe): Surface {
  const isHigh = wing === 'high'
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

function tailPlaneOf(
  { hull, length, span, sweep, tail }: Airframe,
  finHeight: number,
  tailRoot: number,
): Surface {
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
const onWing = ({ along, aside, reach, rise, sweep, up }: Surface, share: number) => ({
  along: along + Math.tan(radians(sweep)) * (reach - aside) * share,
  aside: aside + (reach - aside) * share,
  up: up + reach * rise * share,
})

function jet([x, y]: Point, size: number, color: string) {
  const path = (shape: string) => scaled(shape, size, x, y)
  return `
    <path d="${path('M1.3 -.3L1.95 -.09L1.95 .09L1.3 .28Z')}" fill="#6d737b"/>
    <path d="${path('M.03 -.45C.4 -.56 1.05 -.52 1.5 -.33L1.5 .31C1.05 .49 .4 .54 .03 .46Z')}" fill="${color}"/>
    <path d="${path('M.03 -.45C.4 -.56 1.05 -.52 1.5 -.33L1.5 .31C1.05 .49 .4 .54 .03 .46Z')}" fill="url(#round)"/>
    <path d="${path('M.03 -.45C-.04 -.3 -.04 .3 .03 .46L.16 .5C.1 .3 .1 -.3 .16 -.49Z')}" fill="#dfe4ea"/>`
}

function propeller([x, y]: Point, size: number, blades: number, color: string) {
  const path = (shape: string) => scaled(shape, size, x, y)
  return `
    <path d="${path('M.25 -.4C.8 -.55 2.2 -.5 3.4 -.1L3.4 .12C2.2 .42 .8 .5 .25 .38Z')}" fill="${color}"/>
    <path d="${path('M.25 -.4C.8 -.55 2.2 -.5 3.4 -.1L3.4 .12C2.2 .42 .8 .5 .25 .38Z')}" fill="url(#round)"/>
    ${spinner([x, y], size, blades)}`
}

/** A turning propeller from the side is a thin veil. */
const spinner = ([x, y]: Point, size: number, radius: number) => `
    <path d="${scaled('M.25 -.36C.05 -.3 -.2 -.1 -.22 0C-.2 .1 .05 .3 .25 .34Z', size, x, y)}" fill="#d9dee5"/>
    <ellipse cx="${x + size * 0.1}" cy="${y}" rx="${radius * 0.07}" ry="${radius}" fill="#e9eef4" fill-opacity=".4"/>
    <ellipse cx="${x + size * 0.1}" cy="${y}" rx="${radius * 0.07}" ry="${radius}" fill="none" stroke="#fff" stroke-opacity=".45" stroke-width="${short(radius * 0.02)}"/>`

function wingEngines(view: View, frame: Airframe, side: 1 | -1, color: string) {
  const { count, hull, propellers, span } = frame
  const wing = wingOf(frame)
  const size = hull * (propellers ? 0.36 : count === 4 ? 0.48 : 0.56)
  const shares = count === 4 ? [0.6, 0.27] : [propellers ? 0.24 : 0.27]
  return shares
    .map(share => {
      const { along, aside, up } = onWing(wing, share)
      if (propellers) {
        const place = view.at(along - size * 1.5, side * aside, up - size * 0.2)
        return propeller(place, size, span * 0.068, color)
      }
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

function winglet(view: View, frame: Airframe, side: 1 | -1, color: string) {
  if (frame.sweep < 20 || frame.wing === 'high') return ''
  const wing = wingOf(frame)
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

function finPath({ hull, length }: Airframe, { tailRoot }: Hull, height: number) {
  const root = -tailRoot
  const top = root - height
  const x = (back: number) => length - back * hull
  return `M${x(2.5)} ${root}Q${x(1.95)} ${root - hull * 0.04} ${x(1.75)} ${root - hull * 0.18}L${x(0.72)} ${top + hull * 0.05}Q${x(0.65)} ${top} ${x(0.55)} ${top}L${x(0.03)} ${top}L${x(0.33)} ${root + hull * 0.14}Z`
}

/** Fixed wheels of a light aircraft. */
const wheels = (hull: number) =>
  [1, 2.15]
    .map(
      x => `
    <path d="${scaled(`M${x} .45L${x + 0.04} .72`, hull)}" stroke="#c9d0d9" stroke-width="${hull * 0.05}"/>
    <circle cx="${(x + 0.04) * hull}" cy="${hull * 0.74}" r="${hull * 0.11}" fill="#20262e"/>
    <path d="${scaled(`M${x - 0.16} .72C${x - 0.1} .56 ${x + 0.2} .58 ${x + 0.34} .74Z`, hull)}" fill="#eef1f5"/>`,
    )
    .join('')

/** Props the wing of a shoulder-wing aircraft. */
function strut(view: View, wing: Surface, hull: number) {
  const { along, aside, up } = onWing(wing, 0.5)
  const end = view.at(along + wing.rootChord * 0.4, aside, up)
  return `<path d="M${hull * 1.75} ${hull * 0.4}L${end.map(short).join(' ')}" stroke="#dfe4ea" stroke-width="${hull * 0.05}"/>`
}

/** An aeroplane in metres, nose on the left, the axis of its hull at height 0. */
export function drawAirplane(frame: Airframe, paint: Paint): string {
  const { engines, hull, length, tail } = frame
  const { accent, main } = paint.brand
  // High wings hide the hull from above, so that these aircraft are seen from below.
  const view = new View(radians(frame.wing === 'high' ? -10 : engines === 'none' ? 7 : 16))
  const isLight = engines === 'nose' || engines === 'none'
  const finHeight = hull * (isLight ? 0.85 : tail === 'top' ? 1.25 : 1.4)
  const wing = wingOf(frame)
  const engineColor = paint.brand.emblem % 2 ? main : '#eef1f5'
  const body = hullOf(frame)
  const { cockpit, outline, tailRoot } = body
  const fin = finPath(frame, body, finHeight)
  const tailPlane = tailPlaneOf(frame, finHeight, tailRoot)
  const isBusiness = engines === 'rear' && hull < 2.8 && !paint.title
  const cabin = isBusiness
    ? [hull * 2, length * 0.56, '.5 .7', 0.52]
    : [hull * 1.85, length - hull * 2.9, '.27 .27', Math.min(0.42, hull * 0.12)]
  const windows = `<path d="M${cabin[0]} ${hull * 0.005}H${cabin[1]}" stroke="#26313f" stroke-width="${cabin[3]}" stroke-dasharray="${cabin[2]}"/>`
  const upper = frame.deck === 'double' ? `<g transform="translate(0 ${-hull * 0.18})">${windows}</g>` : ''
  const door = (x: number) =>
    `<rect x="${x}" y="${-hull * 0.13}" width="${Math.min(1, hull * 0.24)}" height="${hull * 0.38}" rx=".2" fill="none" stroke="#4a5563" stroke-opacity=".55" stroke-width=".06"/>`
  return `
    <defs>
      <clipPath id="hull"><path d="${outline}"/></clipPath>
      <clipPath id="fin"><path d="${fin}"/></clipPath>
      <linearGradient id="round" x1="0" y1="0" x2="0" y2="1">
        <stop offset="0" stop-color="#fff" stop-opacity=".1"/><stop offset=".2" stop-color="#fff" stop-opacity=".45"/>
        <stop offset=".45" stop-color="#fff" stop-opacity="0"/><stop offset=".62" stop-color="#0b1626" stop-opacity=".05"/>
        <stop offset="1" stop-color="#0b1626" stop-opacity=".5"/>
      </linearGradient>
      <linearGradient id="wing" x1="0" y1="0" x2="1" y2="0">
        <stop offset="0" stop-color="#f2f5f8"/><stop offset=".5" stop-color="#c3cbd5"/><stop offset="1" stop-color="#9aa5b3"/>
      </linearGradient>
      <linearGradient id="fade" x1="0" y1="0" x2="1" y2="0">
        <stop offset="0" stop-color="#fff" stop-opacity=".25"/><stop offset="1" stop-color="#0b1626" stop-opacity=".22"/>
      </linearGradient>
    </defs>
    ${engines === 'wing' ? wingEngines(view, frame, -1, engineColor) : ''}
    ${surface(view, -1, wing, '#aeb8c4')}${winglet(view, frame, -1, main)}
    ${surface(view, -1, tailPlane, '#aeb8c4')}
    <path d="${fin}" fill="${main}"/>
    <g clip-path="url(#fin)">${finPaint([length - hull * 0.82, -tailRoot - finHeight * 0.5], finHeight * 0.72, paint)}</g>
    <path d="${fin}" fill="url(#fade)"/>
    <path d="${outline}" fill="#f7f9fb"/>
    <g clip-path="url(#hull)">${hullPaint(frame, paint)}${paint.hasWindows && !isLight ? windows + upper : ''}
      ${isLight ? '' : door(hull * 1.28) + door(length - hull * 2.8)}</g>
    <path d="${outline}" fill="url(#round)"/>
    ${letters(frame, paint)}
    <path d="${cockpit}" fill="#1b2430"/>
    ${engines === 'nose' ? spinner([-hull * 0.12, hull * 0.04], hull * 0.36, hull * 0.62) : ''}
    ${engines === 'rear' ? jet([length - hull * 3.1, -hull * 0.16], hull * 0.5, engineColor) : ''}
    ${surface(view, 1, tailPlane, 'url(#wing)')}
    ${frame.wing === 'low' && engines === 'wing' ? wingEngines(view, frame, 1, engineColor) : ''}
    ${isLight && frame.propellers ? wheels(hull) : ''}
    ${frame.wing === 'high' && isLight ? strut(view, wing, hull) : ''}
    ${surface(view, 1, wing, 'url(#wing)')}${winglet(view, frame, 1, accent)}
    ${frame.wing === 'high' && engines === 'wing' ? wingEngines(view, frame, 1, engineColor) : ''}`
}
