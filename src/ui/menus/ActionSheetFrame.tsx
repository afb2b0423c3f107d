import type SystemSheet from '@gorhom/bottom-sheet'
import { createContext, type ReactNode, useContext, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDialog } from '@/platform/openDialogs'
import { Sheet, type SheetSettings } from '@/ui/sheets/Sheet'
import { SheetDialog } from '@/ui/sheets/SheetDialog'
import type { SnapPoint } from '@/ui/sheets/snapPoints'
import { ActionSheetBackdrop } from './ActionSheetBackdrop'

export interface ActionSheetFrameProps<Result> {
  /** The sheet begins to close. A sheet that opens from now on is another one. */
  onLeave?(): void
  /** The sheet has closed. */
  onAction?(result: Result): void
}

interface FrameProps<Result> extends SheetSettings, ActionSheetFrameProps<Result> {
  label?: string
  snapPoints?: SnapPoint[]
  children?: ReactNode
}

type Leave = (result: { action: string }, run?: () => void) => void

const LeaveContext = createContext<Leave>(() => {})

/** Closes the sheet with a result. What the choice runs at once may open the next sheet. */
export const useLeaveSheet = () => useContext(LeaveContext)

/** What all action sheets have in common. */
export function ActionSheetFrame<Result>({
  label,
  onLeave,
  onAction,
  children,
  ...settings
}: FrameProps<Result>) {
  const sheet = useRef<SystemSheet>(null)
  const result = useRef<{ action: string }>({ action: 'close' })
  const [isLeaving, setLeaving] = useState(false)
  const hasMoved = useRef(false)
  const answer = () => onAction?.(result.current as Result)

  // The sheet's component ignores the request until it begins to slide in.
  function close() {
    if (hasMoved.current) sheet.current?.close()
    else answer()
  }
  useDialog(!isLeaving, close)

  function beginToLeave() {
    setLeaving(true)
    onLeave?.()
  }
  const leave: Leave = (choice, run) => {
    result.current = choice
    beginToLeave()
    run?.()
    close()
  }

  return (
    <LeaveContext value={leave}>
      {/* A second press must not reach what the sheet lies over. */}
      {isLeaving && <View collapsable={false} style={StyleSheet.absoluteFill} />}
      <SheetDialog isModal isOpen={!isLeaving} label={label} onEscape={close}>
        <Sheet
          ref={sheet}
          enableDynamicSizing
          backdropComponent={ActionSheetBackdrop}
          {...settings}
          onAnimate={(_from, to) => {
            hasMoved.current = true
            if (to === -1) beginToLeave()
          }}
          onClose={answer}
        >
          {children}
        </Sheet>
      </SheetDialog>
    </LeaveContext>
  )
}
