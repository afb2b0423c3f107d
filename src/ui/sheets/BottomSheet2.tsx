import type { BottomSheetProps as SheetSettings } from '@gorhom/bottom-sheet'
import type { ReactNode, Ref } from 'react'
import type { BottomSheetRef } from './bottomSheetRef'
import type { SnapPoint } from './snapPoints'

export interface BottomSheet2Props extends Omit<SheetSettings, 'snapPoints' | 'onClose' | 'children'> {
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
export function BottomSheet2(_props: BottomSheet2Props): ReactNode {
  return null
}
