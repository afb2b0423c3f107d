import { type Brand, brandOf, fontOf } from './brand'
import { emblemOf } from './emblems'
import { escapeXml } from './svg'

const picture = (width: number, height: number, view: string, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${view}">${content}</svg>`

/** The emblem on a rounded tile; readable from 16 points on, on white and on dark ground. */
export function squareLogo(code: string, name: string, size: number) {
  const brand = brandOf(code, name)
  return picture(size, size, '0 0 100 100', tile(brand))
}

const tile = (brand: Brand) =>
  `<rect width="100" height="100" rx="22" fill="${brand.main}"/><rect x="1" y="1" width="98" height="98" rx="21" fill="none" stroke="#fff" stroke-opacity=".2" stroke-width="2"/><g transform="translate(8 8) scale(.84)">${emblemOf(brand)}</g>`

/** Tile and name side by side on transparent ground. */
export function wideLogo(code: string, name: string) {
  const brand = brandOf(code, name)
  const lines = linesOf(name)
  const longest = Math.max(...lines.map(({ length }) => length))
  const size = Math.min(lines.length === 1 ? 52 : 42, 262 / (longest * brand.lettering.width))
  const text = lines
    .map((line, index) => {
      const y = 68 + size * 0.35 + (index - (lines.length - 1) / 2) * size * 1.08
      return `<text x="128" y="${y}" font-size="${size}" ${fontOf(brand.lettering)} fill="${readable(brand.main)}">${escapeXml(line)}</text>`
    })
    .join('')
  return picture(400, 136, '0 0 400 136', `<g transform="translate(10 18)">${tile(brand)}</g>${text}`)
}

/** One line for short names, else two of about equal length. */
function linesOf(name: string) {
  const words = name.split(' ')
  if (name.length <= 9 || words.length === 1) return [name]
  const breaks = words
    .slice(1)
    .map((_, index) => [words.slice(0, index + 1).join(' '), words.slice(index + 1).join(' ')])
  const unevenness = ([first, second]: string[]) => Math.abs(first!.length - second!.length)
  return breaks.sort((a, b) => unevenness(a) - unevenness(b))[0]!
}

/** The same hue in a tone that stands out from white and from black. */
function readable(color: string) {
  const channels = [1, 3, 5].map(start => Number.parseInt(color.slice(start, start + 2), 16) / 255)
  const light = (channels: number[]) =>
    channels[0]! ** 2.2 * 0.2126 + channels[1]! ** 2.2 * 0.7152 + channels[2]! ** 2.2 * 0.0722
  let tone = channels
  // First brighter, then, once one of the three colours is full, paler.
  while (light(tone) < 0.19)
    tone =
      Math.max(...tone) < 0.97
        ? tone.map(channel => channel * 1.03)
        : tone.map(channel => channel + (1 - channel) * 0.03)
  while (light(tone) > 0.24) tone = tone.map(channel => channel * 0.97)
  return `rgb(${tone.map(channel => Math.round(channel * 255)).join(' ')})`
}
