// Imported before every file that makes style sheets: they are built from the themes at once.
import { StyleSheet } from 'react-native-unistyles'
import { darkTheme, lightTheme } from './theme'

StyleSheet.configure({
  themes: { light: lightTheme, dark: darkTheme },
  settings: { adaptiveThemes: true },
})
