import 'react-native'

declare module 'react-native' {
  interface ViewProps {
    /** In browsers, what the view holds can neither be reached nor read out. Phones know no such property. */
    inert?: boolean
  }
}
