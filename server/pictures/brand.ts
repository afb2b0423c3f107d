import { hash, pick } from '../world/hash'

/** Colours and lettering of an airline, made up from its code: the same on its logos and its aircraft. */
export interface Brand {
  main: string
  accent: string
  lettering: Lettering
  /** Which of the emblems it bears. */
  emblem: number
  initial: string
}

interface Lettering {
  family: string
  weight: number
  style: 'normal' | 'italic'
  /** Width of a capital as a share of the font size, on average. */
  width: number
}

const colors: [main: string, accent: string][] = [
  ['#0b3d91', '#ffb81c'],
  ['#c8102e', '#1d2a44'],
  ['#00703c', '#c8102e'],
  ['#102a5c', '#e4002b'],
  ['#5b2a86', '#f2a900'],
  ['#007a87', '#ffd23f'],
  ['#e35205', '#12284c'],
  ['#8a1538', '#c9a35b'],
  ['#0072ce', '#00c1d5'],
  ['#1b5e4b', '#e2b04a'],
  ['#d50057', '#3a1f5d'],
  ['#14213d', '#fca311'],
  ['#006bb6', '#ee3124'],
  ['#2f2e83', '#36b5e8'],
  ['#b01e3d', '#f4c95d'],
  ['#00594f', '#8fd14f'],
  ['#003b5c', '#ff7f50'],
  ['#7a1f2b', '#2b6777'],
]

const letterings: Lettering[] = [
  { family: 'Montserrat', weight: 800, style: 'normal', width: 0.74 },
  { family: 'Exo 2', weight: 800, style: 'italic', width: 0.66 },
  { family: 'Marcellus', weight: 400, style: 'normal', width: 0.66 },
  { family: 'Montserrat', weight: 600, style: 'normal', width: 0.72 },
]

export function brandOf(code: string, name = code): Brand {
  const [main, accent] = pick(colors, 'colors', code)
  return {
    main,
    accent,
    lettering: pick(letterings, 'lettering', code),
    emblem: hash('emblem', code),
    initial: name.slice(0, 1).toUpperCase(),
  }
}

export const fontOf = ({ family, style, weight }: Lettering) =>
  `font-family="${family}" font-weight="${weight}" font-style="${style}"`
