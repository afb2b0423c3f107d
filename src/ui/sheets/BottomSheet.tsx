import type SystemSheet from '@gorhom/bottom-sheet'
import {
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react'
import type { BottomSheetRef } from './bottomSheetRef'
import { Sheet, type SheetSettings } from './Sheet'
import { SheetArea } from './SheetArea'
import type { SnapPoint } from './snapPoints'

interface BottomSheetProps extends SheetSettings {
  isOpen?: boolean
  snapPoints: SnapPoint[]
  /** Of the animation, in milliseconds. */
  duration?: number
  /** The sheet has closed, whoever closed it. */
  onCloseRequest(): void
  /** The sheet is gone after `isOpen` became false. */
  onClose?(): void
  children?: ReactNode
  ref?: Ref<Pick<BottomSheetRef, 'snapToIndex'>>
}

/** A sheet that exists only while it is open. */
export function BottomSheet({
  isOpen = false,
  snapPoints,
  duration = 300,
  onCloseRequest,
  onClose,
  ref,
  ...settings
}: BottomSheetProps) {
  const [isPresent, setPresent] = useState(isOpen)
  const sheet = useRef<SystemSheet>(null)

  const open = useEffectEvent(() => {
    setPresent(true)
    // It may still be on its way down.
    sheet.current?.snapToIndex(settings.index ?? 0)
  })
  const close = useEffectEvent(() => {
    if (!isPresent) {
      onClose?.()
      return
    }
    sheet.current?.close()
    return setTimeout(() => {
      setPresent(false)
      onClose?.()
    }, duration)
  })

  useEffect(() => {
    if (isOpen) return open()
    const removal = close()
    return () => clearTimeout(removal)
  }, [isOpen])

  useImperativeHandle(ref, () => ({ snapToIndex: index => sheet.current?.snapToIndex(index) }), [])

  if (!isPresent) return null
  return (
    <SheetArea isOpen={isOpen} onHiddenFocus={() => sheet.current?.expand()}>
      <Sheet
        ref={sheet}
        duration={duration}
        {...settings}
        snapPoints={snapPoints}
        onClose={() => {
          setPresent(false)
          onCloseRequest()
        }}
      />
    </SheetArea>
  )
}
