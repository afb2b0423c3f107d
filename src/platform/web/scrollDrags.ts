/*
 * Reports when a user's scrolling of a node begins and ends. Wheel, touch and key listeners call
 * `move`, which begins a drag or prolongs the running one; it ends after 150 ms without another
 * call. Scroll events count only during a drag or while the scrollbar is held, so scrolling done
 * by code begins none.
 */
import type { Unsubscribe } from '@/platform/capabilities'
import { on } from './on'

const REST = 150 // milliseconds without movement
const keys = {
  vertical: ['ArrowUp', 'ArrowDown', 'PageUp', 'PageDown', 'Home', 'End', ' '],
  horizontal: ['ArrowLeft', 'ArrowRight', 'Home', 'End'],
}

interface Drags {
  onBegin(): void
  onEnd(): void
}

/** Tells the user's own scrolling from that of the app: it begins with a wheel, a finger or a key. */
export function watchDrags(node: HTMLElement, horizontal: boolean, { onBegin, onEnd }: Drags): Unsubscribe {
  // Doubles as the state: undefined means that no drag is running.
  let rest: ReturnType<typeof setTimeout> | undefined
  let touched = 0
  let scrollbarHeld = false

  function move() {
    if (rest === undefined) onBegin()
    clearTimeout(rest)
    rest = setTimeout(() => {
      // Reset before onEnd, so that the next movement begins a new drag.
      rest = undefined
      onEnd()
    }, REST)
  }
  const alongAxis = ({ touches }: TouchEvent) => (horizontal ? touches[0]?.clientX : touches[0]?.clientY) ?? 0

  const stops = [
    on(node, 'wheel', event => (horizontal ? event.deltaX : event.deltaY) && move()),
    on(node, 'touchstart', event => {
      // Movement is measured from here: with a start at 200, a finger at 203 is still resting and
      // one at 204 drags.
      touched = alongAxis(event)
    }),
    on(node, 'touchmove', event => Math.abs(alongAxis(event) - touched) > 3 && move()),
    on(node, 'keydown', ({ target, key }) => {
      // In a field these keys move the caret or type a space, not the list.
      const typing = (target as Element).matches('input, textarea, select, [contenteditable]')
      if (!typing && keys[horizontal ? 'horizontal' : 'vertical'].includes(key)) move()
    }),
    on(node, 'mousedown', ({ target }) => {
      // A press on the scrollbar has the node itself as its target, one on the content a child.
      scrollbarHeld = target === node
    }),
    on(window, 'mouseup', () => {
      scrollbarHeld = false
    }),
    on(node, 'scroll', () => (rest !== undefined || scrollbarHeld) && move()),
  ]
  return () => {
    // Stopping in the middle of a drag drops its onEnd.
    clearTimeout(rest)
    for (const stop of stops) stop()
  }
}
