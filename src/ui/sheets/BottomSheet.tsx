import type { BottomSheetProps as SheetSettings } from '@gorhom/bottom-sheet'
import type { ReactNode, Ref } from 'react'
import type { BottomSheetRef } from './bottomSheetRef'
import type { SnapPoint } from './snapPoints'

export interface BottomSheetProps extends Omit<SheetSettings, 'snapPoints' | 'onClose' | 'children'> {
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
export function BottomSheet(_props: BottomSheetProps): ReactNode {
  return null
}
