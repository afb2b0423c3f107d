import { DefaultTheme } from '@react-navigation/native'

/** Of both navigators. */
export const containerLook = {
  // Pages bring their own background, and the map shows through where there is none.
  theme: {
    ...DefaultTheme,
    colors: { ...DefaultTheme.colors, background: 'transparent', card: 'transparent' },
  },
  // A browser's tab keeps the name of the app instead of those of the routes.
  documentTitle: { enabled: false },
}
