// Imported before every file that makes style sheets: they are built from the themes at once.
import { StyleSheet, UnistyleDependency, UnistylesRuntime } from 'react-native-unistyles'
import { device } from '@/platform/device'
import { addStylesSingly, type PageStyles } from './pageStyles'
import { letGoOfClosedPages, type StyledElements } from './styledElements'
import { darkTheme, lightTheme, type Theme } from './theme'

StyleSheet.configure({
  themes: { light: lightTheme, dark: darkTheme },
  settings: { adaptiveThemes: true },
})

/** The parts of the styling library that it keeps to itself. */
interface Internals {
  state: { themeName: string; cssThemes: Map<string, Theme> }
  registry: { css: PageStyles; stylesCounter: Map<string, Set<HTMLElement>> }
  shadowRegistry: StyledElements
}

// The library asks for the window's size whenever a component asks for the theme.
Object.defineProperty(UnistylesRuntime, 'screen', { get: device.screen })

const { state, registry, shadowRegistry } = (UnistylesRuntime as unknown as { services: Internals }).services
const { css } = registry
const writeStyles = css.recreate

// In a browser the style sheets name the theme's colours as variables of the page, so that a switch of the
// theme only changes the variables. The library's own variables don't work for names with a `$`.
function nameVariables<T>(entry: T, name: string, values: string[]): T {
  if (typeof entry === 'string') {
    values.push(`${name}:${entry}`)
    return `var(${name})` as T
  }
  const named = Object.entries(entry as object).map(([key, value]) => [
    key,
    nameVariables(value, `${name}-${key.replace('$', '')}`, values),
  ])
  return Object.fromEntries(named)
}

function makeVariables(theme: Theme): string {
  const values: string[] = []
  const colors = nameVariables(theme.colors, '-', values)
  const components = nameVariables(theme.components, '-', values)
  for (const name of ['light', 'dark']) state.cssThemes.set(name, { ...theme, colors, components })
  return `:root{${values.join(';')}}`
}

const variables = { light: makeVariables(lightTheme), dark: makeVariables(darkTheme) }

// Two rings, of which one stands out on any ground.
const focusRing = `:focus-visible{outline:2px solid var(--text-strong);outline-offset:-2px;box-shadow:inset 0 0 0 3px var(--background)}`

function showTheme() {
  const name = UnistylesRuntime.themeName ?? 'light'
  // Else the library falls back to an older theme when it stops following the system.
  state.themeName = name
  css.themesCSS.clear()
  css.themesCSS.set(name, variables[name] + focusRing)
  writeStyles()
}

showTheme()
addStylesSingly(css)
letGoOfClosedPages(shadowRegistry, registry.stylesCounter)
StyleSheet.addChangeListener(changes => {
  if (changes.includes(UnistyleDependency.ThemeName)) showTheme()
})
