import type SystemSheet from '@gorhom/bottom-sheet'
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react'
import type { BottomSheetRef } from './bottomSheetRef'
import { Sheet, type SheetSettings } from './Sheet'
import { SheetArea } from './SheetArea'
import type { SnapPoint } from './snapPoints'
import { useSheetBack } from './useSheetBack'
import { useSheetMoves } from './useSheetMoves'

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
  onChange,
  onCloseRequest,
  ref,
  ...settings
}: BottomSheet2Props) {
  const [index, setIndex] = useState(firstIndex)
  // The user may have moved the sheet since.
  const lastAsked = useRef(firstIndex)
  const areaHeight = useRef<number>(undefined)
  const { sheet, start, onLayout, move } = useSheetMoves(firstIndex, snapPoints)

  useImperativeHandle(ref, () => {
    function ask(newIndex: number, command: (sheet: SystemSheet) => void) {
      lastAsked.current = newIndex
      setIndex(newIndex)
      move(newIndex, command)
    }
    const collapse = () => ask(0, component => component.collapse())
    return {
      index,
      get height() {
        return areaHeight.current
      },
      open: () => lastAsked.current === -1 && collapse(),
      close: () => lastAsked.current !== -1 && ask(-1, component => component.close()),
      collapse,
      expand: () => ask(snapPoints.length - 1, component => component.expand()),
      snapToIndex: newIndex => ask(newIndex, component => component.snapToIndex(newIndex)),
    }
  }, [index, snapPoints.length, move])

  // Others are closed by the screen that holds them.
  const isPulledUp = settings.enablePanDownToClose === false && index > 0
  useSheetBack(isPulledUp, () => sheet.current?.collapse())

  // A sheet of full height meets the window's top edge to edge.
  const isFullHeight = topInset === 0 && snapPoints[index] === '100%'
  return (
    <SheetArea
      isOpen={index !== -1}
      onLayout={({ nativeEvent }) => {
        areaHeight.current = nativeEvent.layout.height
        onLayout()
      }}
      onHiddenFocus={() => sheet.current?.expand()}
    >
      <Sheet
        key={start}
        ref={sheet}
        index={start}
        topInset={topInset}
        backgroundStyle={isFullHeight && squareCorners}
        {...settings}
        snapPoints={snapPoints}
        onChange={(newIndex, position, kind) => {
          setIndex(newIndex)
          onChange?.(newIndex, position, kind)
        }}
        onClose={onCloseRequest}
      />
    </SheetArea>
  )
}

const squareCorners = { borderTopLeftRadius: 0, borderTopRightRadius: 0 }
