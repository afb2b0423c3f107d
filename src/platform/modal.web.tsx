/*
 * Shows its children in a fixed layer under the page's body and keeps that layer mounted until the
 * closing movement is over. `Modal` decides whether the layer exists; `Layer` animates it, holds
 * the focus while visible, and reports showing and dismissal by its own mounting and unmounting.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react'
import { createPortal } from 'react-dom'
import { type ModalProps, StyleSheet, View } from 'react-native'
import { LastLook } from './base/LastLook'
import { useDialog } from './openDialogs'
import { holdFocus } from './web/holdFocus'

/**
 * Milliseconds, shared by the animation and the unmounting timer so that both end together.
 */
const SLIDE_TIME = 200

/**
 * The first frame of opening, and by reversal the last one of closing.
 */
const starts = { none: {}, fade: { opacity: 0 }, slide: { transform: 'translateY(100%)' } }

const isCalm = () =>
  !('animate' in Element.prototype) || matchMedia('(prefers-reduced-motion: reduce)').matches

/** Holds the keyboard's focus, and takes Escape and back, from the moment in which it begins to show. */
export function Modal({ visible = true, animationType = 'none', children, ...props }: ModalProps) {
  // Already true while the modal is shown. The render in which `visible` turns false therefore
  // still finds it set and keeps the layer; setting it only then would unmount the layer first.
  const [isLeaving, setLeaving] = useState(false)
  const isMoved = animationType !== 'none' && !isCalm()
  useEffect(() => {
    if (!isMoved) return
    if (visible) return setLeaving(true)
    const timer = setTimeout(() => setLeaving(false), SLIDE_TIME)
    // Opening again within the 200 ms cancels the removal, and the same layer goes on.
    return () => clearTimeout(timer)
  }, [visible, isMoved])

  if (!visible && !isLeaving) return null
  return createPortal(
    <Layer {...props} visible={visible} animationType={isMoved ? animationType : 'none'}>
      <LastLook isLeaving={!visible}>{children}</LastLook>
    </Layer>,
    document.body,
  )
}

function Layer({
  visible,
  animationType = 'none',
  transparent,
  onRequestClose,
  onShow,
  onDismiss,
  style,
  ...viewProps
}: ModalProps) {
  const layer = useRef<View>(null)
  // A field that takes the focus by itself does so before the effects.
  const [origin] = useState(() => document.activeElement as HTMLElement | null)
  // Reads the newest handler at each call without making the effects below run again.
  const close = useEffectEvent(() => onRequestClose?.({} as never))
  useDialog(!!visible, close)
  const tell = useEffectEvent((isShown: boolean) => (isShown ? onShow?.({} as never) : onDismiss?.()))

  useLayoutEffect(() => {
    const element = layer.current as unknown as HTMLElement
    const frames = [starts[animationType], { opacity: 1, transform: 'none' }]
    if (animationType !== 'none') {
      element.animate(visible ? frames : frames.reverse(), {
        duration: SLIDE_TIME,
        easing: 'ease-out',
        fill: 'forwards',
      })
    }
    // When closing starts, the cleanup of the visible run lets go of the focus, and none is taken
    // for the fading layer.
    if (!visible) return
    return holdFocus(element, { isModal: true, onEscape: () => close(), entersControl: true, origin })
  }, [visible, animationType, origin])
  // Tied to mounting alone, so `onDismiss` comes after the closing movement and not when `visible`
  // changes.
  useEffect(() => {
    tell(true)
    return () => tell(false)
  }, [])

  return (
    <View
      ref={layer}
      role="dialog"
      aria-modal
      tabIndex={-1}
      {...viewProps}
      inert={!visible}
      style={[styles.layer, !transparent && styles.opaque, style]}
    />
  )
}

const styles = StyleSheet.create({
  layer: {
    position: 'fixed' as 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    zIndex: 9999,
    outlineWidth: 0,
  },
  opaque: { backgroundColor: 'white' },
})
