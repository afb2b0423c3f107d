import type { MouseEvent } from 'react'
import type { NativeTouchEvent } from 'react-native'
import type { Holding } from './capabilities'
import { afterMoves } from './web/afterMoves'

const LONG = 500 // ms
const STILL = 10 // points that a finger may wander

let taken = 0 // when the browser last took a finger from the page, to scroll with it
window.addEventListener('pointercancel', ({ timeStamp }) => {
  taken = timeStamp
})

/** The same opens by a right click, by the menu key and by Shift+F10. */
export const holding: Holding = {
  props: open => ({
    onLongPress({ nativeEvent }) {
      if ((nativeEvent as unknown as Event).type === 'touchstart') openUnderFinger(open, nativeEvent)
      else open()
    },
    onContextMenu(event: MouseEvent) {
      if (event.defaultPrevented) return // that of a finger
      event.preventDefault()
      open()
    },
  }),
}

function openUnderFinger(open: () => void, { timestamp, pageX, pageY }: NativeTouchEvent) {
  if (taken > timestamp) return
  const touch = new AbortController()
  const { signal } = touch
  const due = timestamp + LONG
  // A busy page may hear only now of what the finger has done, and that it has gone.
  window.addEventListener('pointercancel', () => touch.abort(), { signal })
  const judge = (event: PointerEvent) => {
    const isAway = Math.hypot(event.pageX - pageX, event.pageY - pageY) > STILL
    if (isAway || (event.type === 'pointerup' && event.timeStamp < due)) touch.abort()
  }
  window.addEventListener('pointermove', judge, { signal, capture: true })
  window.addEventListener('pointerup', judge, { signal, capture: true })
  afterMoves(due, open, signal)
  // To lift it would press what has opened there.
  const drop = (event: TouchEvent) => event.preventDefault()
  window.addEventListener('touchend', drop, { signal, once: true, capture: true, passive: false })
}
