import type { MouseEvent } from 'react'
import type { Holding } from './capabilities'
import { afterMoves } from './web/afterMoves'

const LONG = 500 // ms

/** The same opens by a right click, by the menu key and by Shift+F10. */
export const holding: Holding = {
  props: open => ({
    onLongPress({ nativeEvent }) {
      if ((nativeEvent as unknown as Event).type === 'touchstart')
        openUnderFinger(open, nativeEvent.timestamp)
      else open()
    },
    onContextMenu(event: MouseEvent) {
      if (event.defaultPrevented) return // that of a finger
      event.preventDefault()
      open()
    },
  }),
}

function openUnderFinger(open: () => void, touched: number) {
  const touch = new AbortController()
  const { signal } = touch
  // A finger that scrolls is taken from the page.
  window.addEventListener('pointercancel', () => touch.abort(), { signal })
  afterMoves(touched + LONG, open, signal)
  // To lift it would press what has opened there.
  const drop = (event: TouchEvent) => event.preventDefault()
  window.addEventListener('touchend', drop, { signal, once: true, capture: true, passive: false })
}
