/*
 * Draws a balloon as SVG: ropes and basket first, then the envelope. One path serves as its
 * ground, its clip and its light.
 */
import type { Paint } from './livery'

const envelope = 'M0 -9C6 -9 9 -4.6 9 0C9 4.6 4.6 8 1.6 11H-1.6C-4.6 8 -9 4.6 -9 0C-9 -4.6 -6 -9 0 -9Z'

/** A hot-air balloon 18 metres wide around its middle. */
export function drawBalloon({ brand: { accent, main } }: Paint): string {
  // The widest strip comes first and each narrower one covers its middle, so bands of colour
  // remain. The ellipses reach 14 up and down, past the envelope, and are cut by the clip path.
  const strips = [8.4, 6.6, 4.2, 1.5]
    .map(
      (width, index) =>
        `<ellipse cx="0" cy="0" rx="${width}" ry="14" fill="${[main, accent, '#fdfdfb', main][index]}"/>`,
    )
    .join('')
  return `
    <defs>
      <clipPath id="envelope"><path d="${envelope}"/></clipPath>
      <radialGradient id="light" cx=".32" cy=".26" r=".85">
        <stop offset="0" stop-color="#fff" stop-opacity=".5"/><stop offset=".4" stop-color="#fff" stop-opacity="0"/>
        <stop offset="1" stop-color="#0b1626" stop-opacity=".5"/>
      </radialGradient>
    </defs>
    <path d="M-1.5 11L-.85 14.2M1.5 11L.85 14.2M-.5 11L-.4 14.2M.5 11L.4 14.2" stroke="#3b3128" stroke-width=".07"/>
    <rect x="-1" y="14.1" width="2" height="1.5" rx=".25" fill="#8a5a32"/><rect x="-1.08" y="14" width="2.16" height=".3" rx=".15" fill="#5d3b20"/>
    <path d="${envelope}" fill="${accent}"/>
    <g clip-path="url(#envelope)">${strips}</g>
    <path d="${envelope}" fill="url(#light)"/>`
}
