import type SystemSheet from '@gorhom/bottom-sheet'
import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react'
import type { SnapPoint } from './snapPoints'

type Command = (sheet: SystemSheet) => void

/**
 * Moves a sheet that stays in place. The sheet's component ignores what it is asked before its first layout:
 * until then the sheet is made anew and starts where it is asked to go.
 */
export function useSheetMoves(firstIndex: number, points: SnapPoint[]) {
  const sheet = useRef<SystemSheet>(null)
  const isLaidOut = useRef(false)
  const [start, setStart] = useState(firstIndex)

  // The component takes new points, and a new height of its area, over a frame late. Asked before, it would go to an
  // old point and take that for its closed place.
  const hasNewPoints = useRef(false)
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is about the change.
  useLayoutEffect(() => {
    hasNewPoints.current = true
  }, [String(points)])

  const onLayout = useCallback(() => {
    hasNewPoints.current = true
    requestAnimationFrame(() => {
      isLaidOut.current = true
    })
  }, [])
  // A command begins to move the sheet two frames later. Asked back before that, the component would take itself to
  // be there still.
  const asked = useRef<Command>(undefined)
  const frame = useRef(0)
  const wait = useCallback((frames: number) => {
    frame.current = requestAnimationFrame(() => {
      if (frames > 1) return wait(frames - 1)
      frame.current = 0
      const command = asked.current
      if (!command || !sheet.current) return
      if (hasNewPoints.current) {
        hasNewPoints.current = false
        return wait(1)
      }
      asked.current = undefined
      command(sheet.current)
      wait(2)
    })
  }, [])
  useEffect(() => () => cancelAnimationFrame(frame.current), [])

  /** False: the sheet has nothing to slide, for it has never shown. */
  const move = useCallback(
    (index: number, command: Command) => {
      if (!isLaidOut.current) {
        setStart(index)
        return false
      }
      asked.current = command
      if (!frame.current) wait(1)
      return true
    },
    [wait],
  )
  /** What the component reports by now may come from before the command. */
  const isAsked = useCallback(() => frame.current !== 0, [])
  return { sheet, start, onLayout, move, isAsked }
}
