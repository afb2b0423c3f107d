import { createContext, type ReactNode, useContext, useLayoutEffect, useRef } from 'react'
import type { PolylineProps } from '@/platform/map/types'
import { Held, useHeld } from './held'
import { lineKey } from './lines'

type Line = Held<PolylineProps>

/**
 * The native lines of a map. Android's map keeps in memory what it once showed as a line, and trails come and go all the
 * time: one that is no longer wanted waits without places for the next of its kind.
 */
export class LinePool {
  readonly lines = new Held<Line[]>([])
  private readonly waiting = new Map<string, Line[]>()

  private waitingLike(props: PolylineProps) {
    const kind = lineKey(props)
    const lines = this.waiting.get(kind) ?? []
    this.waiting.set(kind, lines)
    return lines
  }

  borrow(props: PolylineProps): Line {
    const known = this.waitingLike(props).pop()
    if (known) return known
    const line = new Held(props)
    this.lines.set([...this.lines.get(), line])
    return line
  }

  giveBack(line: Line) {
    line.set({ ...line.get(), coordinates: [] })
    this.waitingLike(line.get()).push(line)
  }
}

export const LinePoolContext = createContext(new LinePool())

/** Has a native line for as long as it is mounted. */
export function BorrowedLine(props: PolylineProps) {
  const pool = useContext(LinePoolContext)
  const line = useRef<Line>(undefined)
  const latest = useRef(props)
  latest.current = props
  const kind = lineKey(props)
  // biome-ignore lint/correctness/useExhaustiveDependencies: another kind needs another line.
  useLayoutEffect(() => {
    const borrowed = pool.borrow(latest.current)
    line.current = borrowed
    return () => pool.giveBack(borrowed)
  }, [pool, kind])
  useLayoutEffect(() => line.current!.set(props))
  return null
}

interface PooledLinesProps {
  pool: LinePool
  draw(props: PolylineProps): ReactNode
}

/** All lines of a pool, to be drawn inside the map. */
export const PooledLines = ({ pool, draw }: PooledLinesProps) =>
  // biome-ignore lint/suspicious/noArrayIndexKey: the lines never change places.
  useHeld(pool.lines).map((line, index) => <PooledLine key={index} line={line} draw={draw} />)

const PooledLine = ({ line, draw }: Pick<PooledLinesProps, 'draw'> & { line: Line }) => draw(useHeld(line))
