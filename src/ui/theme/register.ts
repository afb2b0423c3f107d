import { StyleSheet } from 'react-native-unistyles'
import { darkTheme, lightTheme, type Theme } from './theme'

declare module 'react-native-unistyles' {
  export interface UnistylesThemes {
    light: Theme
    dark: Theme
  }
}

// Import this file before any other that makes style sheets.
StyleSheet.configure({
  themes: { light: lightTheme, dark: darkTheme },
  settings: { adaptiveThemes: true },
})
