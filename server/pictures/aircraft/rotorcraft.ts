/*
 * Draws a helicopter seen from the side as SVG shapes, in metres, with y growing downwards so that
 * heights are negative. The shapes come without an svg element of their own; the caller scales and
 * places them. Later shapes cover earlier ones, so the order runs from skids and tail through
 * hull, livery and windows to the rotor. The registration passes through upright together with the
 * mirrored flag, because a flipped drawing would otherwise show its letters backwards.
 */
import { escapeXml } from '../svg'
import { type Paint, upright } from './livery'

/**
 * Outline of the hull, used three times: as the clip for the livery, as the white hull and for the
 * shading on top. A change here moves all three together.
 */
const body =
  'M0 .35C.1 -.5 .9 -1.25 2.4 -1.35L4.6 -1.35C5.6 -1.3 6.2 -.9 6.6 -.55L10.6 -.4L10.7 .02L6.4 .35C5.8 .85 5 1.05 4 1.05L1.5 1.05C.6 1.05 0 .85 0 .35Z'

/** A helicopter 12 metres long, nose on the left. */
export function drawHelicopter(paint: Paint): string {
  const { accent, main } = paint.brand
  const mark = `<text text-anchor="middle" font-size=".5" fill="#fff" font-family="Montserrat" font-weight="600">${escapeXml(paint.registration)}</text>`
  // The ids body, round and glass hold for the whole SVG document, so nothing else drawn into the
  // same one may reuse them.
  return `
    <defs>
      <clipPath id="body"><path d="${body}"/></clipPath>
      <linearGradient id="round" x1="0" y1="0" x2="0" y2="1">
        <stop offset="0" stop-color="#fff" stop-opacity=".45"/><stop offset=".4" stop-color="#fff" stop-opacity="0"/>
        <stop offset="1" stop-color="#0b1626" stop-opacity=".5"/>
      </linearGradient>
      <linearGradient id="glass" x1="0" y1="0" x2="1" y2="1">
        <stop offset="0" stop-color="#8fb3cf"/><stop offset=".5" stop-color="#2c3d50"/><stop offset="1" stop-color="#17212d"/>
      </linearGradient>
    </defs>
    <path d="M1.4 1L1.1 1.75M4.3 1L4.6 1.75M.2 1.5Q.3 1.78 .8 1.78H5.6" stroke="#2b333d" stroke-width=".12" fill="none"/>
    <path d="M9.9 -.5L10.5 -2.1H11.4L11.25 -.2L11.4 .95H10.8L10.2 .05Z" fill="${main}"/>
    <circle cx="10.75" cy="-.4" r=".56" fill="#1d2631" stroke="${accent}" stroke-width=".1"/>
    <path d="M10.3 -.7L11.2 -.1M10.3 -.1L11.2 -.7M10.75 -.95V.15" stroke="#8a96a3" stroke-width=".06"/>
    <path d="M2.4 -1.3C2.7 -1.85 3.3 -1.95 4.2 -1.95L5.5 -1.8C6.1 -1.55 6.4 -1.1 6.7 -.6Z" fill="${main}"/>
    <path d="${body}" fill="#f7f9fb"/>
    <g clip-path="url(#body)">
      <path d="M-1 .45C3 .5 5 -.1 7 -1.4H12V2H-1Z" fill="${main}"/>
      <path d="M-1 .3C3 .35 4.8 -.25 6.7 -1.4H7C5 -.1 3 .5 -1 .45Z" fill="${accent}"/>
    </g>
    <path d="${body}" fill="url(#round)"/>
    <path d="M.22 .1C.45 -.5 1.1 -1.05 2.15 -1.18V-.1L1.1 .2ZM2.35 -1.18H3.3V-.15H2.35ZM3.5 -1.18H4.5L4.9 -.3 3.5 -.15Z" fill="url(#glass)"/>
    ${upright([8.3, 0.1], paint.mirrored, mark)}
    <path d="M3.72 -1.9H3.95L3.9 -2.45H3.77Z" fill="#3a434e"/>
    <ellipse cx="3.83" cy="-2.48" rx="5.4" ry=".2" fill="#eef2f6" fill-opacity=".35"/>
    <path d="M-1.5 -2.42L3.83 -2.5L9.2 -2.56" stroke="#2b333d" stroke-opacity=".7" stroke-width=".07" fill="none"/>`
}
