import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react'
import type { View, ViewProps } from 'react-native'
import { keyboardFocus } from '@/platform/focus'
import { useBack } from '@/ui/useBack'
import { SheetArea } from './SheetArea'

interface SheetDialogProps extends Pick<ViewProps, 'onLayout'> {
  isOpen: boolean
  /** Keeps the rest of the page out of reach while the sheet is open. */
  isModal?: boolean
  /** What a screen reader says. */
  label?: string
  /** The system's back button or Escape was pressed. */
  onEscape(): void
  children?: ReactNode
}

/** The area of a sheet that takes the keyboard's focus when it opens and gives it back when it closes. */
export function SheetDialog({ isOpen, isModal = false, label, onEscape, ...areaProps }: SheetDialogProps) {
  const area = useRef<View>(null)
  const leave = useEffectEvent(onEscape)
  useBack(isOpen, onEscape)
  useEffect(() => {
    if (isOpen && area.current) return keyboardFocus.enter(area.current, { isModal, onEscape: () => leave() })
  }, [isOpen, isModal])

  return (
    <SheetArea
      ref={area}
      isOpen={isOpen}
      role="dialog"
      aria-modal={isModal}
      // For VoiceOver, which has a gesture in place of the back button.
      accessibilityViewIsModal={isModal && isOpen}
      onAccessibilityEscape={onEscape}
      aria-label={label}
      tabIndex={-1}
      {...areaProps}
    />
  )
}
