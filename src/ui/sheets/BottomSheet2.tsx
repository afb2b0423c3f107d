import type { ReactNode, Ref } from 'react'
import { useBack } from '@/ui/useBack'
import type { BottomSheetRef } from './bottomSheetRef'
import { Sheet, type SheetSettings } from './Sheet'
import { SheetArea } from './SheetArea'
import type { SnapPoint } from './snapPoints'
import { useOpening } from './useOpening'

interface BottomSheet2Props extends SheetSettings {
  snapPoints: SnapPoint[]
  /** Where the sheet starts; -1 is closed. */
  index?: number
  /** Of the animation, in milliseconds. */
  duration?: number
  /** The sheet has closed, whoever closed it. */
  onCloseRequest(): void
  children?: ReactNode
  ref?: Ref<BottomSheetRef>
}

/** A sheet that stays in place and is moved through its handle. */
export function BottomSheet2({
  snapPoints,
  index: firstIndex = 0,
  topInset = 0,
  onAnimate,
  onChange,
  onCloseRequest,
  ref,
  ...settings
}: BottomSheet2Props) {
  const { index, start, onLayout, component } = useOpening({
    ref,
    firstIndex,
    snapPoints,
    onAnimate,
    onChange,
    onClosed: onCloseRequest,
  })
  const sheet = component.ref

  // Others are closed by the screen that holds them.
  const isPulledUp = settings.enablePanDownToClose === false && index > 0
  useBack(isPulledUp, () => sheet.current?.collapse())

  // A sheet of full height meets the window's top edge to edge.
  const isFullHeight = topInset === 0 && snapPoints[index] === '100%'
  return (
    <SheetArea isOpen={index !== -1} onLayout={onLayout} onHiddenFocus={() => sheet.current?.expand()}>
      <Sheet
        key={start}
        topInset={topInset}
        backgroundStyle={isFullHeight && squareCorners}
        {...settings}
        {...component}
        snapPoints={snapPoints}
      />
    </SheetArea>
  )
}

const squareCorners = { borderTopLeftRadius: 0, borderTopRightRadius: 0 }
