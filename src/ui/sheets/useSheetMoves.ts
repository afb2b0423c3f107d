import type SystemSheet from '@gorhom/bottom-sheet'
import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react'
import type { SnapPoint } from './snapPoints'

/**
 * Moves a sheet that stays in place. The sheet's component ignores what it is asked before its first layout:
 * until then the sheet is made anew and starts where it is asked to go.
 */
export function useSheetMoves(firstIndex: number, points: SnapPoint[]) {
  const sheet = useRef<SystemSheet>(null)
  const isLaidOut = useRef(false)
  const next = useRef(0)
  const [start, setStart] = useState(firstIndex)

  // The component takes new points over a frame late. Asked before, it would go to an old one and take that for
  // its closed place.
  const hasNewPoints = useRef(false)
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is about the change.
  useLayoutEffect(() => {
    hasNewPoints.current = true
  }, [points])

  const onLayout = useCallback(() => {
    requestAnimationFrame(() => {
      isLaidOut.current = true
    })
  }, [])
  const move = useCallback((index: number, command: (sheet: SystemSheet) => void) => {
    if (!isLaidOut.current) return setStart(index)
    // Asked back before it has begun to move, the component would take itself to be there still.
    cancelAnimationFrame(next.current)
    const ask = () => sheet.current && command(sheet.current)
    next.current = requestAnimationFrame(() => {
      if (!hasNewPoints.current) return ask()
      hasNewPoints.current = false
      next.current = requestAnimationFrame(ask)
    })
  }, [])
  useEffect(() => () => cancelAnimationFrame(next.current), [])
  return { sheet, start, onLayout, move }
}
