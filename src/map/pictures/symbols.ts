/*
 * Draws the satellite rings and the airport pins as SVG text, computed from a few measures so that
 * small and large pictures share one shape. `ring` and `pin` each return a `Drawing` with a file
 * name, a size and a function that yields the markup.
 */
import type { Drawing } from './drawing'
import { outlines } from './outlines'

/**
 * Returns a function, so the outer markup is put together only when the picture is asked for.
 */
const svg = (width: number, height: number, content: string) => () =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`

function ring(file: string, side: number): Drawing {
  // The radius leaves room for the stroke: with side 26 it is 11, and the 2.6 wide stroke reaches
  // 12.3 of the 13 available.
  const circle = (colour: string, width: number) =>
    `<circle cx="${side / 2}" cy="${side / 2}" r="${side / 2 - 2}" fill="#2f9be6" fill-opacity=".12" stroke="${colour}" stroke-width="${width}"/>`
  return {
    file,
    width: side,
    height: side,
    svg: svg(side, side, circle('#fff', 2.6) + circle('#1f86d1', 1.3)),
  }
}

/** Rings under aircraft tracked by satellite: small, large. */
export const rings = [ring('satellite-s', 26), ring('satellite-', 46)]

/** A pin whose tip stands at 80 % of the small and 90 % of the large picture's height. */
function pin(file: string, colour: string, large: boolean): Drawing {
  const [width, height, tip, radius] = large ? [30, 40, 36, 12] : [20, 25, 20, 7]
  // Centre of the round head, whose top lies 2 below the picture's edge, which leaves room for the
  // white outline.
  const [x, y] = [width / 2, radius + 2]
  const drop = `M${x} ${tip}C${x - radius * 0.3} ${tip - radius * 0.8} ${x - radius} ${y + radius * 0.8} ${x - radius} ${y}a${radius} ${radius} 0 0 1 ${2 * radius} 0C${x + radius} ${y + radius * 0.8} ${x + radius * 0.3} ${tip - radius * 0.8} ${x} ${tip}Z`
  // Line tones are left out, and the remaining shapes are joined into one white silhouette.
  const aeroplane = outlines.A320!.filter(([tone]) => tone !== 'line').map(([, path]) => path)
  const content = [
    `<ellipse cx="${x}" cy="${tip}" rx="${radius * 0.45}" ry="${radius * 0.16}" opacity=".3"/>`,
    `<path d="${drop}" fill="${colour}" stroke="#fff" stroke-width="1.5" stroke-linejoin="round"/>`,
    `<path d="${aeroplane.join('')}" fill="#fff" transform="translate(${x} ${y}) rotate(45) scale(${radius * 0.0052})"/>`,
  ]
  return { file, width, height, svg: svg(width, height, content.join('')) }
}

const PLAIN = '#1a709a'
const SELECTED = '#e3210b'

/** Pins of airports: plain and selected, each small and large. */
export const pins = [
  [pin('24-d-s', PLAIN, false), pin('24-d-b', PLAIN, true)],
  [pin('24-s-s', SELECTED, false), pin('24-s-b', SELECTED, true)],
]
