import type { Ref } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'

interface SheetAreaProps extends ViewProps {
  isOpen: boolean
  ref?: Ref<View>
}

/** The area in which a sheet moves. A closed sheet waits below it, out of reach for keys and screen readers. */
export function SheetArea({ isOpen, ...viewProps }: SheetAreaProps) {
  return (
    <View
      {...{ inert: !isOpen }}
      aria-hidden={!isOpen}
      pointerEvents={isOpen ? 'box-none' : 'none'}
      style={[StyleSheet.absoluteFill, noFocusRing]}
      {...viewProps}
    />
  )
}

const noFocusRing = { outlineWidth: 0, boxShadow: 'none' }
