const LATE = 50 // ms
const CATCH_UP = 100 // ms

/**
 * Acts once a finger has rested until `due`, on the clock of the page. Browsers tell of moves with their frames: on a
 * busy page the time may be over before moves arrive that were made long ago.
 */
export function afterMoves(due: number, act: () => void, signal: AbortSignal) {
  const timer = setTimeout(() => {
    const now = performance.now()
    if (now - due > LATE) afterMoves(now + CATCH_UP, act, signal)
    else requestAnimationFrame(() => signal.aborted || act())
  }, due - performance.now())
  signal.addEventListener('abort', () => clearTimeout(timer))
}
