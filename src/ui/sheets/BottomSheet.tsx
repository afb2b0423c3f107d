import { type ReactNode, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react'
import { BottomSheet2 } from './BottomSheet2'
import type { BottomSheetRef } from './bottomSheetRef'
import type { SheetSettings } from './Sheet'
import type { SnapPoint } from './snapPoints'

export interface BottomSheetProps extends SheetSettings {
  isOpen?: boolean
  /** What the sheet tells of. With another subject it comes back even if it was on its way out. */
  subject?: unknown
  snapPoints: SnapPoint[]
  /** Of the animation, in milliseconds. */
  duration?: number
  /** The user has closed the sheet. */
  onCloseRequest(): void
  /** The sheet is gone after `isOpen` became false. */
  onClose?(): void
  children?: ReactNode
}

/** A sheet that exists only while it is open. */
export function BottomSheet({
  isOpen = false,
  subject,
  duration = 300,
  onCloseRequest,
  onClose,
  ...settings
}: BottomSheetProps) {
  const [isPresent, setPresent] = useState(isOpen)
  const sheet = useRef<BottomSheetRef>(null)

  // biome-ignore lint/correctness/useExhaustiveDependencies: see the subject.
  useLayoutEffect(() => {
    if (!isOpen) return sheet.current?.close()
    setPresent(true)
    sheet.current?.open()
  }, [isOpen, subject])

  const remove = useEffectEvent(() => {
    setPresent(false)
    onClose?.()
  })
  const waitForSlide = useEffectEvent(() => {
    if (isPresent) return setTimeout(() => remove(), duration)
    onClose?.()
  })
  useEffect(() => {
    if (isOpen) return
    const removal = waitForSlide()
    return () => clearTimeout(removal)
  }, [isOpen])

  if (!isPresent) return null
  return (
    <BottomSheet2
      ref={sheet}
      duration={duration}
      {...settings}
      onCloseRequest={() => {
        if (!isOpen) return // the caller has closed it
        setPresent(false)
        onCloseRequest()
      }}
    />
  )
}
