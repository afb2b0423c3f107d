/** Moves a sheet that stays in place. */
export interface BottomSheetRef {
  open(): void
  close(): void
  expand(): void
  collapse(): void
  snapToIndex(index: number): void
  /** -1 while the sheet is closed. */
  index: number
  /** Of the area that the sheet moves in; missing before it is measured. */
  height: number | undefined
}
