/**
 * Defines the colours of both themes and finds them by name. Base colours are expanded into scales
 * by appending alpha digits, `buildColors` adds the names that both themes derive in the same way,
 * and the lookups walk the result along a dotted path. The keys of `steps` also form the type of a
 * scale and of the paths, so a step added here appears in every scale and is accepted in a
 * `ColorPath`.
 */
const steps = {
  $5: '0d',
  $15: '26',
  $20: '33',
  $40: '66',
  $45: '73',
  $60: '99',
  $70: 'b2',
  $75: 'bf',
  $80: 'cc',
  $100: '',
} as const

/**
 * The type checks only the leading `#`, not the number or kind of digits.
 */
export type HexColor = `#${string}`

/** A base colour with its transparency steps, and the colour of text and icons drawn on it. */
export type ColorScale = Record<keyof typeof steps | 'foreground', HexColor>

/**
 * The alpha is appended as text, so `hex` must have six digits: '#128737' at `$20` becomes
 * '#12873733'. The foreground is kept as given and has no steps.
 */
export function buildColorScale(hex: HexColor, foreground: HexColor): ColorScale {
  const scale = Object.entries(steps).map(([step, alpha]) => [step, hex + alpha])
  return { foreground, ...Object.fromEntries(scale) }
}

/**
 * What each theme has to supply for itself.
 */
interface BaseColors {
  green: ColorScale
  yellow: ColorScale
  red: ColorScale
  blue: ColorScale
  gray: ColorScale
  white: ColorScale
  black: ColorScale
  dark: HexColor
  text: { strong: HexColor; weak: HexColor }
  stroke: { strong: HexColor; weak: HexColor }
  fill: HexColor
  background: HexColor
}

/**
 * `cta`, `foreground` and the status names point to the same scale objects as the plain names, not
 * to copies.
 */
function buildColors(base: BaseColors) {
  const orange = buildColorScale('#FF6600', '#FCFCFC')
  const { green, yellow, red, blue, gray } = base
  return {
    ...base,
    primary: buildColorScale('#128737', '#FCFCFC'),
    orange,
    cta: orange,
    foreground: gray,
    status: { green, yellow, red, blue, neutral: gray },
    light: '#FCFCFC' as HexColor,
    backdrop: '#222A24CC' as HexColor,
  }
}

/**
 * Derived from the result, so a colour added to the function is part of the type at once.
 */
export type Colors = ReturnType<typeof buildColors>

export const lightColors = buildColors({
  green: buildColorScale('#0D8059', '#FCFCFC'),
  yellow: buildColorScale('#EFC41C', '#04140A'),
  red: buildColorScale('#CC281F', '#FCFCFC'),
  blue: buildColorScale('#004466', '#FCFCFC'),
  gray: buildColorScale('#04140A', '#FCFCFC'),
  white: buildColorScale('#FCFCFC', '#04140A'),
  black: buildColorScale('#04140A', '#FCFCFC'),
  dark: '#04140A',
  text: { strong: '#04140A', weak: '#45564B' },
  stroke: { strong: '#8B9A8F', weak: '#D6DDDA' },
  fill: '#F3F5F3',
  background: '#FCFCFC',
})

/**
 * `gray` turns round between the themes: it equals `black` in the light one and `white` here.
 * `foreground` and 'status.neutral' follow it, and so stand out from the background in both.
 */
export const darkColors = buildColors({
  green: buildColorScale('#08A06D', '#FCFCFC'),
  yellow: buildColorScale('#F5CF3D', '#121A14'),
  red: buildColorScale('#D92012', '#FCFCFC'),
  blue: buildColorScale('#1A709A', '#FCFCFC'),
  gray: buildColorScale('#FCFCFC', '#121A14'),
  white: buildColorScale('#FCFCFC', '#121A14'),
  black: buildColorScale('#121A14', '#FCFCFC'),
  dark: '#121A14',
  text: { strong: '#FCFCFC', weak: '#CED9D2' },
  stroke: { strong: '#95A69B', weak: '#364039' },
  fill: '#1F2621',
  background: '#121A14',
})

/**
 * These names are written by hand and have to match the keys that `buildColors` returns. The
 * lookup takes any string, so a name without a colour would compile and give undefined.
 */
type ScaleName = 'primary' | 'green' | 'yellow' | 'red' | 'orange' | 'blue' | 'gray' | 'white' | 'black'
type StatusName = 'green' | 'yellow' | 'red' | 'blue' | 'neutral'

/** Names a `ColorScale` of the theme. */
export type ColorScalePath = ScaleName | 'foreground' | 'cta' | `status.${StatusName}`

/** Names a colour of the theme, or is a literal colour. */
export type ColorPath =
  | ColorScalePath
  | `${ColorScalePath}.${keyof ColorScale}`
  | 'light'
  | 'dark'
  | 'fill'
  | 'backdrop'
  | 'background'
  | `text.${'strong' | 'weak'}`
  | `stroke.${'strong' | 'weak'}`
  | HexColor

/**
 * Takes one key for each part between dots: 'primary.$20' goes from the colours to the scale and
 * on to '#12873733'. Once a key is missing, undefined is carried to the end, so 'no.such.path'
 * doesn't throw.
 */
function lookUp(colors: Colors, path: string): ColorScale | HexColor | undefined {
  return path.split('.').reduce<any>((entry, key) => entry?.[key], colors)
}

/**
 * For a known path the type promises a scale; for any other string the result may also be a single
 * colour or undefined.
 */
export function colorToColorScale(colors: Colors, path: ColorScalePath): ColorScale
export function colorToColorScale(colors: Colors, path: string): ColorScale | HexColor | undefined
export function colorToColorScale(colors: Colors, path: string) {
  return lookUp(colors, path)
}

export function colorToHexCode(colors: Colors, value: ColorPath): HexColor
export function colorToHexCode(colors: Colors, value: string | undefined): string | undefined
export function colorToHexCode(colors: Colors, value: string | undefined) {
  // A literal comes back unchanged, without a check of its digits, and so does undefined.
  if (!value || value.startsWith('#')) return value
  const entry = lookUp(colors, value)
  // A scale stands for its full colour: 'cta' gives '#FF6600'. 'text' alone is an object without
  // `$100` and gives undefined.
  return typeof entry === 'object' ? entry.$100 : entry
}

/** The alpha byte to append to a six-digit colour. */
export function opacityToHexCode(opacity: number): string {
  // Clamping first keeps the result within 0 and 255, so two digits are enough: 1.7 counts as 1
  // and gives ff. The value is cut, not rounded, and can differ by one from `steps`: 0.05 gives 0c
  // where `$5` has 0d.
  const alpha = Math.trunc(Math.min(Math.max(opacity, 0), 1) * 255)
  return alpha.toString(16).padStart(2, '0')
}
