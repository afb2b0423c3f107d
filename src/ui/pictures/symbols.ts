import type { Drawing } from './drawing'
import { outlines } from './outlines'

const svg = (width: number, height: number, content: string) => () =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`

function ring(file: string, side: number): Drawing {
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
function pin(file: string, colour: string, large: boolean, draw: (radius: number) => string): Drawing {
  const [width, height, tip, radius] = large ? [30, 40, 36, 12] : [20, 25, 20, 7]
  const [x, y] = [width / 2, radius + 2]
  const drop = `M${x} ${tip}C${x - radius * 0.3} ${tip - radius * 0.8} ${x - radius} ${y + radius * 0.8} ${x - radius} ${y}a${radius} ${radius} 0 0 1 ${2 * radius} 0C${x + radius} ${y + radius * 0.8} ${x + radius * 0.3} ${tip - radius * 0.8} ${x} ${tip}Z`
  const content = [
    `<ellipse cx="${x}" cy="${tip}" rx="${radius * 0.45}" ry="${radius * 0.16}" opacity=".3"/>`,
    `<path d="${drop}" fill="${colour}" stroke="#fff" stroke-width="1.5" stroke-linejoin="round"/>`,
    `<g transform="translate(${x} ${y})">${draw(radius)}</g>`,
  ]
  return { file, width, height, svg: svg(width, height, content.join('')) }
}

function aeroplane(radius: number) {
  const parts = outlines.A320!.filter(([tone]) => tone !== 'line').map(([, path]) => path)
  return `<path d="${parts.join('')}" fill="#fff" transform="rotate(45) scale(${radius * 0.0052})"/>`
}

const PLAIN = '#1a709a'
const SELECTED = '#e3210b'

const aerial = () =>
  '<g fill="none" stroke="#fff" stroke-width="1.6" stroke-linecap="round">' +
  '<path d="M0 0V7M-3.2 -3.2A4.6 4.6 0 0 0 -3.2 3.2M3.2 -3.2A4.6 4.6 0 0 1 3.2 3.2M-5.9 -5.4A8 8 0 0 0 -5.9 5.4M5.9 -5.4A8 8 0 0 1 5.9 5.4"/>' +
  '<circle r="1.2" fill="#fff"/></g>'

/** The pin of a receiver, as large as that of a large airport. */
export const receiver = pin('receiver', '#21593d', true, aerial)

/** Pins of airports: plain and selected, each small and large. */
export const pins = [
  [pin('24-d-s', PLAIN, false, aeroplane), pin('24-d-b', PLAIN, true, aeroplane)],
  [pin('24-s-s', SELECTED, false, aeroplane), pin('24-s-b', SELECTED, true, aeroplane)],
]

function bolt(file: string, colour: string): Drawing {
  const path = 'M13 2L4 16.5H10.2L7.5 27L19 11.5H12.4L15.5 2Z'
  const line = (stroke: string, width: number, more = '') =>
    `<path d="${path}" fill="${colour}" stroke="${stroke}" stroke-width="${width}" stroke-linejoin="round" ${more}/>`
  return {
    file,
    width: 22,
    height: 29,
    svg: svg(22, 29, line('#000', 4, 'stroke-opacity=".25"') + line('#fff', 2.6) + line(colour, 0.4)),
  }
}

/** Strikes of lightning; their tip stands at the lower edge. */
export const strikes = {
  positive: bolt('strike-positive', '#e8318a'),
  negative: bolt('strike-negative', '#5b4be0'),
}

/** A cone that is open at the top, with ash around its foot. */
export const volcano: Drawing = {
  file: 'volcano',
  width: 27,
  height: 27,
  svg: svg(
    27,
    27,
    '<g stroke="#fff" stroke-width="1.2" stroke-linejoin="round">' +
      '<path d="M10 4H17L25.5 25H1.5Z" fill="#fb4646"/>' +
      '<path d="M5.5 15.2Q8.2 19 10.8 15.8Q13.5 19.4 16.2 15.8Q18.8 19 21.5 15.2L25.5 25H1.5Z" fill="#7f7f7f"/></g>',
  ),
}
