import type SystemSheet from '@gorhom/bottom-sheet'
import type { BottomSheetProps } from '@gorhom/bottom-sheet'
import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import type { BottomSheetRef } from './bottomSheetRef'
import type { SnapPoint } from './snapPoints'
import { useSheetMoves } from './useSheetMoves'

interface OpeningOptions extends Pick<BottomSheetProps, 'onAnimate' | 'onChange'> {
  ref?: Ref<BottomSheetRef>
  /** Where the sheet starts; -1 is closed. */
  firstIndex: number
  snapPoints: SnapPoint[]
  /** The sheet has closed, whoever closed it. */
  onClosed(): void
}

/**
 * Opens and closes a sheet that stays in place. When it is asked to open while it still closes, nobody hears of the end
 * of that closing: it would be taken for the end of the new opening.
 */
export function useOpening({ ref, firstIndex, snapPoints, onAnimate, onChange, onClosed }: OpeningOptions) {
  const [index, setIndex] = useState(firstIndex)
  const { sheet, start, onLayout, move, isAsked } = useSheetMoves(firstIndex, snapPoints)
  const isWanted = useRef(firstIndex !== -1)
  const isLeaving = useRef(false) // also when a finger has sent it away
  const height = useRef<number>(undefined)

  function end() {
    isWanted.current = false
    isLeaving.current = false
    setIndex(-1)
    onChange?.(-1, 0, 0)
    onClosed()
  }
  function go(newIndex: number, command: (component: SystemSheet) => void) {
    isWanted.current = newIndex !== -1
    isLeaving.current = !isWanted.current
    setIndex(newIndex)
    const slides = move(newIndex, command)
    if (!slides && !isWanted.current) end()
  }
  const close = () => go(-1, component => component.close())
  const collapse = () => go(0, component => component.collapse())

  useImperativeHandle(ref, () => ({
    index,
    get height() {
      return height.current
    },
    open: () => void ((isLeaving.current || !isWanted.current) && collapse()),
    close: () => void (isWanted.current && close()),
    collapse,
    expand: () => go(snapPoints.length - 1, component => component.expand()),
    snapToIndex: newIndex => go(newIndex, component => component.snapToIndex(newIndex)),
  }))

  return {
    index,
    /** Where the sheet's component starts. Another start needs a new one. */
    start,
    onLayout({ nativeEvent }: LayoutChangeEvent) {
      height.current = nativeEvent.layout.height
      onLayout()
    },
    component: {
      ref: sheet,
      index: start,
      onAnimate(...[from, to, ...positions]: Parameters<NonNullable<BottomSheetProps['onAnimate']>>) {
        isLeaving.current = to === -1
        onAnimate?.(from, to, ...positions)
      },
      onChange(...[newIndex, ...place]: Parameters<NonNullable<BottomSheetProps['onChange']>>) {
        if (newIndex === -1) return // `onClose` tells the same
        // The component can miss that it is to close while it is on its way up.
        if (!isWanted.current) return close()
        setIndex(newIndex)
        onChange?.(newIndex, ...place)
      },
      onClose() {
        if (!isWanted.current || !isAsked()) end()
      },
    },
  }
}
