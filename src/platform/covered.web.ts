import type { Covered } from './capabilities'

// Phones know no such property.
declare module 'react-native' {
  interface ViewProps {
    inert?: boolean
  }
}

export const covered: Covered = isCovered => ({ inert: isCovered })
