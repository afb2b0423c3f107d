import type { BottomSheetProps } from '@gorhom/bottom-sheet'
import type { ReactElement } from 'react'
import type { MenuAction } from './menuAction'

/** Further fields are settings of the sheet itself. */
type SheetSettings = Omit<BottomSheetProps, 'children' | 'onClose'>

/** A sheet that was left without a choice. */
export type Closed = { action: 'close' }

export interface MultiSheetOptions<Action extends MenuAction = MenuAction> extends SheetSettings {
  title?: string
  description?: string
  icon?: ReactElement
  actions: Action[]
  /** Called once, after the sheet has closed. */
  onAction?(result: Action | Closed): void
}

export type SingleResult = { action: 'positive' | 'negative' | 'close' }

export interface SingleSheetOptions extends SheetSettings {
  title?: string
  description?: string
  /** Labels a box that must be ticked before the positive button can be pressed. */
  confirmation?: string
  actionStyle?: 'primary' | 'danger'
  actionLabel?: string
  cancelLabel?: string
  /** Called once, after the sheet has closed. */
  onAction?(result: SingleResult): void
}

export type ActionSheetOptions = MultiSheetOptions | SingleSheetOptions
