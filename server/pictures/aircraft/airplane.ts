/*
 * Draws an aeroplane as a string of SVG elements, laid over each other from far to near.
 * `drawAirplane` first works out the shapes, since the fin and the tail plane need the root that
 * `hullOf` returns, then writes the layers. The gradients and clip paths are found by fixed ids,
 * and the engines refer to `round` as well, so the definitions have to be in the same document.
 */
import type { Airframe } from './airframes'
import { jet, spinner, wingEngines } from './engines'
import { type Hull, hullOf } from './hull'
import { finPaint, hullPaint, letters, type Paint } from './livery'
import { onWing, type Surface, surface, tailPlaneOf, winglet, wingOf } from './surfaces'
import { radians, scaled, short, View } from './view'

function finPath({ hull, length }: Airframe, { tailRoot }: Hull, height: number) {
  // Heights count upwards but y grows downwards, hence the minus.
  const root = -tailRoot
  const top = root - height
  // Counts from the tail's end in heights of the hull: for an `A320`, `x(2.5)` is 37.6 - 2.5 × 4.1
  // = 27.35.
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
  // `aside` keeps its sign, so the strut belongs to the near wing, which is painted after it and
  // covers its upper end.
  const { along, aside, up } = onWing(wing, 0.5)
  const end = view.at(along + wing.rootChord * 0.4, aside, up)
  return `<path d="M${hull * 1.75} ${hull * 0.4}L${end.map(short).join(' ')}" stroke="#dfe4ea" stroke-width="${hull * 0.05}"/>`
}

/** Light from above on hull and engines, along the wings and on the fin. */
const shades = `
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
  </linearGradient>`

/** Rows of windows and two doors. */
function cabin({ deck, engines, hull, length }: Airframe, { hasWindows, title }: Paint) {
  // A narrow hull with rear engines counts as a business jet if it bears no name. A `CRJ9`, 2.7
  // high, gets the windows of an airliner once it has a title.
  const isBusiness = engines === 'rear' && hull < 2.8 && !title
  const [start, end, gaps, height] = isBusiness
    ? [hull * 2, length * 0.56, '.5 .7', 0.52]
    : [hull * 1.85, length - hull * 2.9, '.27 .27', Math.min(0.42, hull * 0.12)]
  // One dashed line makes the whole row, its stroke as thick as a window is high. On an `A320` it
  // runs from 7.6 to 25.7, and a dash and a gap take 0.54, which gives about 33 windows.
  const row = (y: number) =>
    `<path d="M${start} ${y}H${end}" stroke="#26313f" stroke-width="${height}" stroke-dasharray="${gaps}"/>`
  const door = (x: number) =>
    `<rect x="${x}" y="${-hull * 0.13}" width="${Math.min(1, hull * 0.24)}" height="${hull * 0.38}" rx=".2" fill="none" stroke="#4a5563" stroke-opacity=".55" stroke-width=".06"/>`
  // Without windows the doors remain. The upper row of an `A388` lies 8.4 × 0.18 = 1.5 metres
  // higher.
  const rows = hasWindows ? row(0) + (deck === 'double' ? row(hull * -0.18) : '') : ''
  return rows + door(hull * 1.28) + door(length - hull * 2.8)
}

/** An aeroplane in metres, nose on the left, the axis of its hull at height 0. */
export function drawAirplane(frame: Airframe, paint: Paint): string {
  const { engines, hull, length, tail } = frame
  const { accent, main } = paint.brand
  // High wings hide the hull from above, so that these aircraft are seen from below.
  const view = new View(radians(frame.wing === 'high' ? -10 : engines === 'none' ? 7 : 16))
  const isLight = engines === 'nose' || engines === 'none'
  // The test for light aircraft comes first, so a glider gets 0.85 in spite of its tail on top. An
  // `A320` has a fin of 1.4 × 4.1 = 5.74 metres.
  const finHeight = hull * (isLight ? 0.85 : tail === 'top' ? 1.25 : 1.4)
  const wing = wingOf(frame)
  // An odd emblem number paints the engines in the main colour, an even one in light grey.
  const engineColor = paint.brand.emblem % 2 ? main : '#eef1f5'
  const body = hullOf(frame)
  const { cockpit, outline, tailRoot } = body
  const fin = finPath(frame, body, finHeight)
  const tailPlane = tailPlaneOf(frame, finHeight, tailRoot)
  // Later elements cover earlier ones, so the order is the depth: side -1 is far, side 1 is near.
  // Hull and fin are filled, then painted within their clip paths, as the designs reach past the
  // outline, and shaded last so that the light falls on the colours too. Engines under a near low
  // wing come before it, which hides their pylons; those of a high wing come after it, because the
  // view is from below.
  return `
    <defs>
      <clipPath id="hull"><path d="${outline}"/></clipPath>
      <clipPath id="fin"><path d="${fin}"/></clipPath>
      ${shades}
    </defs>
    ${engines === 'wing' ? wingEngines(view, frame, -1, engineColor) : ''}
    ${surface(view, -1, wing, '#aeb8c4')}${winglet(view, frame, -1, main)}
    ${surface(view, -1, tailPlane, '#aeb8c4')}
    <path d="${fin}" fill="${main}"/>
    <g clip-path="url(#fin)">${finPaint([length - hull * 0.82, -tailRoot - finHeight * 0.5], finHeight * 0.72, paint)}</g>
    <path d="${fin}" fill="url(#fade)"/>
    <path d="${outline}" fill="#f7f9fb"/>
    <g clip-path="url(#hull)">${hullPaint(frame, paint)}${isLight ? '' : cabin(frame, paint)}</g>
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
