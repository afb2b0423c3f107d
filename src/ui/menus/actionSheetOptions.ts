import type { ReactElement } from 'react'
import type { SheetSettings } from '@/ui/sheets/Sheet'
import type { SnapPoint } from '@/ui/sheets/snapPoints'
import type { MenuAction } from './menuAction'

/** Further fields are settings of the sheet itself. */
interface FrameOptions extends SheetSettings {
  snapPoints?: SnapPoint[]
}

/** A sheet that was left without a choice. */
export type Closed = { action: 'close' }

export interface MultiSheetOptions<Action extends MenuAction = MenuAction> extends FrameOptions {
  title?: string
  description?: string
  icon?: ReactElement
  actions: Action[]
  /** Called once, after the sheet has closed. */
  onAction?(result: Action | Closed): void
}

export type SingleResult = { action: 'positive' | 'negative' | 'close' }

export interface SingleSheetOptions extends FrameOptions {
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
