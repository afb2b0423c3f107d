import type SystemSheet from '@gorhom/bottom-sheet'
import { useCallback, useEffect, useRef, useState } from 'react'

/**
 * Moves a sheet that stays in place. The sheet's component ignores what it is asked before its first layout:
 * until then the sheet is made anew and starts where it is asked to go.
 */
export function useSheetMoves(firstIndex: number) {
  const sheet = useRef<SystemSheet>(null)
  const isLaidOut = useRef(false)
  const next = useRef(0)
  const [start, setStart] = useState(firstIndex)

  const onLayout = useCallback(() => {
    requestAnimationFrame(() => {
      isLaidOut.current = true
    })
  }, [])
  const move = useCallback((index: number, command: (sheet: SystemSheet) => void) => {
    if (!isLaidOut.current) return setStart(index)
    // Asked back before it has begun to move, the component would take itself to be there still.
    cancelAnimationFrame(next.current)
    next.current = requestAnimationFrame(() => sheet.current && command(sheet.current))
  }, [])
  useEffect(() => () => cancelAnimationFrame(next.current), [])
  return { sheet, start, onLayout, move }
}
