import type { BottomSheetProps as SheetSettings } from '@gorhom/bottom-sheet'
import type { ReactNode, Ref } from 'react'
import type { BottomSheetRef } from './bottomSheetRef'
import type { SnapPoint } from './snapPoints'

export interface ScrollableBottomSheetProps
  extends Omit<SheetSettings, 'snapPoints' | 'onClose' | 'children'> {
  title?: string
  snapPoints: SnapPoint[]
  /** Where the sheet starts; -1 is closed. */
  index?: number
  /** Of the animation, in milliseconds. */
  duration?: number
  /** Asks the caller to close the sheet, or says that it has closed. */
  onCloseRequest(): void
  children?: ReactNode
  ref?: Ref<Omit<BottomSheetRef, 'expand' | 'collapse'>>
}

/** A titled sheet whose content fills exactly its visible part. */
export function ScrollableBottomSheet(_props: ScrollableBottomSheetProps): ReactNode {
  return null
}
