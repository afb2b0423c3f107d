import { type Brand, fontOf } from '../brand'
import { emblemOf } from '../emblems'
import { escapeXml } from '../svg'
import type { Airframe } from './airframes'
import type { Point } from './view'

export interface Paint {
  brand: Brand
  /** Name on the hull. */
  title?: string
  registration: string
  hasWindows: boolean
  /** The nose points to the right: letters have to be turned back. */
  mirrored: boolean
}

/** Keeps letters and emblems readable on a mirrored aircraft. */
export const upright = ([x, y]: Point, mirrored: boolean, content: string) =>
  `<g transform="translate(${x.toFixed(2)} ${y.toFixed(2)})${mirrored ? ' scale(-1 1)' : ''}">${content}</g>`

type Design = (length: number, brand: Brand) => string

/** Colour fields on a white hull, in heights of the hull. */
const designs: Design[] = [
  // The colour of the tail runs down to the belly.
  (end, { accent, main }) =>
    `<path d="M${end - 3.6} .6C${end - 2.9} .1 ${end - 2.6}-.2 ${end - 2.1}-.6H${end + 1}V.6Z" fill="${main}"/>
     <path d="M${end - 3.8} .6C${end - 3.1} .1 ${end - 2.8}-.2 ${end - 2.3}-.6H${end - 2.1}C${end - 2.6}-.2 ${end - 2.9} .1 ${end - 3.6} .6Z" fill="${accent}"/>`,
  // Coloured belly that rises to the tail.
  (end, { accent, main }) =>
    `<path d="M-1 .3C${end * 0.4} .34 ${end * 0.62} .3 ${end}-.5V1H-1Z" fill="${main}"/>
     <path d="M-1 .25C${end * 0.4} .29 ${end * 0.62} .24 ${end}-.62V-.5C${end * 0.62} .3 ${end * 0.4} .34 -1 .3Z" fill="${accent}"/>`,
  // Two stripes along the windows.
  (end, { accent, main }) =>
    `<path d="M0 .13H${end - 2}L${end}-.2V0L${end - 2} .27H0Z" fill="${main}"/>
     <path d="M.3 .3H${end - 2.1}L${end} .03V.08L${end - 2.1} .35H.3Z" fill="${accent}"/>`,
  // All in one colour.
  (end, { accent, main }) =>
    `<path d="M-1-1H${end + 1}V1H-1Z" fill="${main}"/><path d="M-1 .36H${end + 1}V1H-1Z" fill="${accent}"/>`,
]

const isColored = ({ emblem }: Brand) => emblem % 7 === 3

export function hullPaint({ hull, length }: Airframe, { brand }: Paint) {
  const design = isColored(brand) ? designs[3]! : designs[brand.emblem % 3]!
  return `<g transform="scale(${hull})">${design(length / hull, brand)}</g>`
}

export function finPaint(center: Point, size: number, { brand, mirrored }: Paint) {
  const scale = size / 100
  return upright(center, mirrored, `<g transform="scale(${scale}) translate(-50 -50)">${emblemOf(brand)}</g>`)
}

/** Name before the wings, registration before the tail. */
export function letters(frame: Airframe, { brand, mirrored, registration, title }: Paint) {
  const { deck, hull, length } = frame
  const color = isColored(brand) ? '#fff' : brand.main
  const space = length * 0.38 - hull * 1.15
  const size = title ? Math.min(hull * 0.38, space / (title.length * brand.lettering.width * 0.92)) : 0
  const place: Point = [hull * 1.2 + space / 2, hull * (deck === 'double' ? -0.25 : -0.15)]
  const name =
    title &&
    upright(
      place,
      mirrored,
      `<text text-anchor="middle" font-size="${size.toFixed(2)}" fill="${color}" ${fontOf(brand.lettering)}>${escapeXml(title)}</text>`,
    )
  const mark = `<text text-anchor="middle" font-size="${(hull * (length < 20 ? 0.24 : 0.15)).toFixed(2)}" fill="${isMarkOnColor(frame, brand) ? '#fff' : '#333b47'}" font-family="Montserrat" font-weight="600">${escapeXml(registration)}</text>`
  return `${name ?? ''}${upright(markPlace(frame), mirrored, mark)}`
}

const isMarkOnColor = ({ engines }: Airframe, brand: Brand) =>
  isColored(brand) || brand.emblem % 3 === 0 || (brand.emblem % 3 === 1 && engines !== 'wing')

/** Where neither an engine nor the tail plane hides the registration. */
function markPlace({ engines, hull, length }: Airframe): Point {
  if (engines === 'rear') return [length - hull * 1.6, hull * -0.12]
  return engines === 'wing' ? [length - hull * 2.25, hull * -0.2] : [length - hull * 2.1, hull * 0.1]
}
