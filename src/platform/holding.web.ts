import type { MouseEvent } from 'react'
import type { Holding } from './capabilities'

/** The same opens by a right click, by the menu key and by Shift+F10. */
export const holding: Holding = {
  props: open => ({
    onLongPress({ nativeEvent }) {
      if ((nativeEvent as unknown as Event).type === 'touchstart') openUnderFinger(open)
      else open()
    },
    onContextMenu(event: MouseEvent) {
      if (event.defaultPrevented) return // that of a finger
      event.preventDefault()
      open()
    },
  }),
}

function openUnderFinger(open: () => void) {
  const touch = new AbortController()
  const { signal } = touch
  // A finger that scrolls is taken from the page. On a busy one that is known with the next frame.
  window.addEventListener('pointercancel', () => touch.abort(), { signal })
  requestAnimationFrame(() => signal.aborted || open())
  // To lift it would press what has opened there.
  const drop = (event: TouchEvent) => event.preventDefault()
  window.addEventListener('touchend', drop, { signal, once: true, capture: true, passive: false })
}
