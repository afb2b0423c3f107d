import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'
import { covered } from '@/platform/covered'
import { keyboardFocus } from '@/platform/focus'

interface SheetAreaProps extends ViewProps {
  isOpen: boolean
  /** The keyboard's focus went to a part of the sheet that is still hidden below the area. */
  onHiddenFocus?(): void
  ref?: Ref<View>
}

/** The area in which a sheet moves. A closed sheet waits below it, out of reach for keys and screen readers. */
export function SheetArea({ isOpen, onHiddenFocus, ref, ...viewProps }: SheetAreaProps) {
  const area = useRef<View>(null)
  useImperativeHandle(ref, () => area.current!, [])

  const show = useEffectEvent(() => onHiddenFocus?.())
  useEffect(() => keyboardFocus.onHidden(area.current!, () => show()), [])

  return (
    <View
      ref={area}
      {...covered(!isOpen)}
      aria-hidden={!isOpen}
      pointerEvents={isOpen ? 'box-none' : 'none'}
      style={[StyleSheet.absoluteFill, noFocusRing]}
      {...viewProps}
    />
  )
}

const noFocusRing = { outlineWidth: 0, boxShadow: 'none' }
