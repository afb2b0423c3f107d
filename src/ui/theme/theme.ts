/*
 * Puts the two themes together from the parts they share and the two that differ, the colours and
 * the component styles. The light theme sets the shape: its type is the `Theme` that the dark one
 * has to fulfil, and the declaration at the end makes both known to the styling library's types.
 */
import { type Colors, darkColors, lightColors } from './colors'
import { spacing } from './spacing'
import { typography } from './typography'

const radius = {
  badge: 6,
  box: 12,
  button: 12,
  checkbox: 4,
  chip: 12,
  image: 8,
  listItem: 8,
  card: 20,
  inputField: 12,
  tag: 4,
  contextualMenu: 6,
  tooltip: 4,
  sliderBubble: 8,
  sheet: 24,
  snackbar: 12,
  popup: 28,
}

/**
 * Android draws its shadow from `elevation` and iOS from the other values, so each step sets both.
 */
function shadow(height: number, shadowOpacity: number, shadowRadius: number, elevation: number) {
  return { shadowColor: '#000', shadowOffset: { width: 0, height }, shadowOpacity, shadowRadius, elevation }
}

/**
 * The number in a key is its elevation: `$4` has elevation 4, with offset 2, opacity 0.23 and
 * radius 2.62.
 */
const shadows = {
  $1: shadow(1, 0.18, 1, 1),
  $3: shadow(1, 0.22, 2.22, 3),
  $4: shadow(2, 0.23, 2.62, 4),
  $5: shadow(2, 0.25, 3.84, 5),
  $10: shadow(5, 0.34, 6.27, 10),
  $19: shadow(9, 0.5, 12.35, 19),
  $24: shadow(12, 0.58, 16, 24),
}

export type ShadowStep = keyof typeof shadows

/**
 * The light theme casts to this type; without the cast its `barStyle` would widen to any string.
 */
type StatusBarStyle = 'dark-content' | 'light-content'

/**
 * In a browser `nameVariables` turns these values into page variables. It takes whatever isn't a
 * string for an object to go into, so each value here has to be a string: a number would become an
 * empty object.
 */
const lightComponents = {
  Button: {
    pressable: { filled: { backgroundColor: lightColors.foreground.$45 } },
    text: { text: { color: lightColors.primary.$100 } },
  },
  Gate: {
    backgroundColor: lightColors.yellow.foreground,
    text: { color: lightColors.yellow.$100 },
  },
  ProgressBar: { backgroundColor: lightColors.primary.$20 },
  Slider: { track: { backgroundColor: lightColors.primary.$20 } },
  Snackbar: { backgroundColor: lightColors.dark },
  StatusBar: { barStyle: 'dark-content' as StatusBarStyle },
}

/**
 * Typed after the light styles, so an entry added there is required here as well. `Gate` swaps its
 * colours: yellow letters on a dark ground in the light theme, dark letters on yellow here.
 */
const darkComponents: typeof lightComponents = {
  Button: {
    pressable: { filled: { backgroundColor: darkColors.foreground.$15 } },
    text: { text: { color: darkColors.light } },
  },
  Gate: {
    backgroundColor: darkColors.yellow.$100,
    text: { color: darkColors.yellow.foreground },
  },
  ProgressBar: { backgroundColor: darkColors.primary.$40 },
  Slider: { track: { backgroundColor: darkColors.primary.$40 } },
  Snackbar: { backgroundColor: darkColors.stroke.weak },
  StatusBar: { barStyle: 'light-content' },
}

export const lightTheme = {
  colors: lightColors as Colors,
  components: lightComponents,
  radius,
  shadows,
  spacing,
  typography,
}

export type Theme = typeof lightTheme

/**
 * The overrides have to follow the spread. Radius, shadows, spacing and typography remain the same
 * objects in both themes.
 */
export const darkTheme: Theme = { ...lightTheme, colors: darkColors, components: darkComponents }

/**
 * Gives the theme its type wherever the library hands it out. The keys have to match the names
 * passed to `StyleSheet.configure`.
 */
declare module 'react-native-unistyles' {
  export interface UnistylesThemes {
    light: Theme
    dark: Theme
  }
}
