import { useEffect, useRef, useState } from 'react'

// The first one shows, the others wait.
const queue: (() => void)[] = []

function leave(start: () => void) {
  const place = queue.indexOf(start)
  if (place < 0) return
  queue.splice(place, 1)
  if (place === 0) queue[0]?.()
}

/**
 * Lets one thing show after the other, each once the last has gone. The caller tells when its own has gone; where it
 * cannot, since its component went as well, that is taken to last `leavingTime` milliseconds.
 */
export function useTurn(isWanted: boolean, leavingTime: number) {
  const [hasTurn, setTurn] = useState(false)
  const leaving = useRef<() => void>(undefined)
  useEffect(() => {
    if (!isWanted) return
    const start = () => setTurn(true)
    queue.push(start)
    if (queue[0] === start) start()
    return () => {
      setTurn(false)
      if (queue[0] !== start) return leave(start)
      leaving.current = () => leave(start)
      setTimeout(leave, leavingTime, start)
    }
  }, [isWanted, leavingTime])
  return { hasTurn: isWanted && hasTurn, tellGone: () => leaving.current?.() }
}
