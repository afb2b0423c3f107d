import type SystemSheet from '@gorhom/bottom-sheet'
import { useCallback, useRef, useState } from 'react'

/**
 * Moves a sheet that stays in place. The sheet's component ignores what it is asked before its first layout:
 * until then the sheet is made anew and starts where it is asked to go.
 */
export function useSheetMoves(firstIndex: number) {
  const sheet = useRef<SystemSheet>(null)
  const isLaidOut = useRef(false)
  const [start, setStart] = useState(firstIndex)

  const onLayout = useCallback(() => {
    requestAnimationFrame(() => {
      isLaidOut.current = true
    })
  }, [])
  const move = useCallback((index: number, command: (sheet: SystemSheet) => void) => {
    if (isLaidOut.current && sheet.current) command(sheet.current)
    else setStart(index)
  }, [])
  return { sheet, start, onLayout, move }
}
