/*
 * Builds a fixed table of text styles in two groups, text and code, and looks one up by a dotted
 * path. The table is computed once, when the module loads: style takes a nominal size through
 * responsiveFontSizes, and upper adds capitals to the result. The lookup takes the table as an
 * argument instead of reading the exported one.
 */
import type { TextStyle } from 'react-native'
import { responsiveFontSizes } from './fontSizes'

const regular = 'FiraSans-Regular'
const medium = 'FiraSans-Medium'
const semiBold = 'FiraSans-SemiBold'
const bold = 'FiraSans-Bold'
const code = 'FiraCode-SemiBold'
const codeMedium = 'FiraCode-Medium'

interface TypographyStyle {
  fontFamily: string
  fontSize: number
  lineHeight?: number
  letterSpacing?: number
  textTransform?: TextStyle['textTransform']
}

function style(
  fontFamily: string,
  size: number,
  lineHeight?: number,
  letterSpacing?: number,
): TypographyStyle {
  // The size must be a key of responsiveFontSizes, or fontSize ends up undefined despite its type.
  // Line height and letter spacing are used as given, without that lookup. When one is left out,
  // nothing is spread, so the key is absent instead of present with undefined.
  return {
    fontFamily,
    fontSize: responsiveFontSizes[size]!,
    ...(lineHeight && { lineHeight }),
    ...(letterSpacing && { letterSpacing }),
  }
}

function upper(...args: Parameters<typeof style>): TypographyStyle {
  return { ...style(...args), textTransform: 'uppercase' }
}

export const typography = {
  text: {
    h1: style(bold, 32, 36.8),
    h2: style(bold, 28, 32.2, 0.25),
    h3: style(bold, 24, 27.6),
    t1: style(medium, 22, 25.3),
    t2: style(medium, 20),
    t3: style(semiBold, 18, 20.7),
    b1: style(regular, 16, 25.6, 0.3),
    b2: style(regular, 14, 22.4, 0.3),
    b3: style(regular, 12, 19.2, 0.3),
    b4: style(regular, 10, 16, 0.3),
    b1b: style(bold, 16, 25.6, 0.3),
    b2b: style(bold, 14, 22.4, 0.3),
    b3b: style(bold, 12, 19.2, 0.3),
    b4b: style(bold, 10, 16, 0.3),
    bt1: style(medium, 16, undefined, 0.3),
    bt2: style(medium, 14, undefined, 0.3),
    bt3: style(medium, 12, undefined, 0.3),
  },
  code: {
    h1: upper(code, 32, 36.8),
    h2: upper(code, 28, 32.2, 0.25),
    h3: upper(code, 24),
    t1: upper(code, 22),
    t2: upper(code, 20, 23),
    t3: upper(code, 18),
    b1: upper(code, 16, 25.6, 0.3),
    b2: upper(code, 14, 22.4, 0.3),
    b3: upper(code, 12, 19.2, 0.3),
    b4: style(code, 10, 15, 0.3),
    c1: upper(codeMedium, 12, 19.2, 0.3),
    c2: upper(codeMedium, 10, 16, 0.3),
  },
}

type Typography = typeof typography

/** Names a text style: "text.b2b", "code.t3". */
export type TypographyPath = `text.${keyof Typography['text']}` | `code.${keyof Typography['code']}`

export function getTypographyStyles(styles: Typography, path: TypographyPath): TypographyStyle {
  // The cast names only the text group to let the double index type-check. At runtime "code.t3"
  // splits into code and t3 and is found the same way.
  const [group, key] = path.split('.') as ['text', keyof Typography['text']]
  return styles[group][key]
}
