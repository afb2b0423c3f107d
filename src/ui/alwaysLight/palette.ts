/** The colours of screens that keep their light look in both themes. */
export const fixedPalette = {
  primary: '#8ac640',
  black: '#3b4442',
  white: '#FFFFFF',
  darkGray: '#6f807c',
  middleGray: '#737F7D',
  lightSilver: '#D7D7D7',
  lightGray: '#EBEBEB',
  lighterGray: '#F9F9F9',
  gray: '#A2B3AF',
  borderGray: '#c4c9cb',
  secondaryBlack: '#262c24',
  secondaryBlackTransparent: '#262c24b3',
  secondaryGreen: '#3c6232',
  secondaryGray: '#d9dada',
  logoGreen: '#83B321',
  red: '#cd5c5C',
  error: '#B23636',
  warning: '#CF9518',
} as const

export type PaletteColor = keyof typeof fixedPalette
