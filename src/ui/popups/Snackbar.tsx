import { StyleSheet, View } from 'react-native'
import { lazyPart } from '@/ui/frames/lazyPart'
import type { SnackbarBarProps } from './SnackbarBar'

const SnackbarBar = lazyPart(async () => (await import('./SnackbarBar')).SnackbarBar)

/** A short message in a bar near an edge of the window. */
export function Snackbar({ isOpen, ...bar }: SnackbarBarProps & { isOpen: boolean }) {
  // The layer stays, so that screen readers hear of what appears in it.
  return (
    <View role="status" aria-live="polite" pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      {isOpen && <SnackbarBar {...bar} />}
    </View>
  )
}
