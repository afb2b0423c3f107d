import type { Unsubscribe } from '@/platform/capabilities'
import { on } from './on'

const ENOUGH = 80
const NOTICEABLE = 10
const WHEEL_REST = 200 // milliseconds after which a pull by wheel is given up

interface Pull {
  onPull(distance: number): void // 0 when it is over
  onRefresh(): void
}

/** Follows a pull that begins at the very top of a list, by touch, mouse or wheel. */
export function watchPull(node: HTMLElement, { onPull, onRefresh }: Pull): Unsubscribe {
  let start: number | null = null
  let distance = 0
  let wheelRest: ReturnType<typeof setTimeout> | undefined

  function pullTo(next: number) {
    if (next === distance) return
    distance = next
    onPull(distance)
  }
  function begin(y: number) {
    start = node.scrollTop <= 0 ? y : null
  }
  function follow(y: number) {
    if (start === null) return
    if (node.scrollTop > 0) start = y
    pullTo(Math.max(y - start, 0))
  }
  function end() {
    const enough = distance >= ENOUGH
    start = null
    pullTo(0)
    if (enough) onRefresh()
  }

  const stops = [
    on(node, 'touchstart', ({ touches }) => begin(touches[0]?.clientY ?? 0)),
    on(node, 'touchmove', ({ touches }) => follow(touches[0]?.clientY ?? 0)),
    on(node, 'touchend', end),
    on(node, 'touchcancel', () => pullTo(0)),
    on(node, 'mousedown', event => {
      const onScrollbar = event.target === node && event.offsetX > node.clientWidth
      if (event.button === 0 && !onScrollbar) begin(event.clientY)
    }),
    on(window, 'mousemove', event => {
      follow(event.clientY)
      if (distance > NOTICEABLE) window.getSelection()?.removeAllRanges()
    }),
    on(window, 'mouseup', () => {
      if (distance > NOTICEABLE) swallowClick()
      if (start !== null) end()
    }),
    on(node, 'wheel', ({ deltaY }) => {
      if (start !== null || node.scrollTop > 0 || deltaY >= 0) return
      clearTimeout(wheelRest)
      pullTo(distance - deltaY)
      if (distance >= ENOUGH) end()
      else wheelRest = setTimeout(pullTo, WHEEL_REST, 0)
    }),
  ]
  return () => {
    clearTimeout(wheelRest)
    for (const stop of stops) stop()
  }
}

// The release of a pull is no press on what lies under it. The click follows at once, if at all.
function swallowClick() {
  const swallow = (event: Event) => event.stopPropagation()
  window.addEventListener('click', swallow, true)
  setTimeout(() => window.removeEventListener('click', swallow, true))
}
