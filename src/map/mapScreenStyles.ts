import { StyleSheet } from 'react-native'
import { fixedPalette } from '@/ui/alwaysLight/palette'

const centered = { alignItems: 'center', justifyContent: 'center' } as const

/** Shared by the map and the screens that lie over or beside it. They look alike in both themes. */
export const mapScreenStyles = StyleSheet.create({
  container: { flex: 1 },
  map: { position: 'absolute', inset: 0, width: '100%', flex: 1 },
  // A replay covers the map, which stays alive out of sight.
  mapHidden: { position: 'absolute', left: 0, top: -1000, width: '100%', height: 1 },
  mapIconRight: {
    ...centered,
    width: 38,
    height: 38,
    zIndex: 2,
    borderRadius: 99,
    backgroundColor: fixedPalette.secondaryBlackTransparent,
  },
  safeMapIconContainerBottom: { backgroundColor: fixedPalette.secondaryBlackTransparent },
})
