const DOUBLE = 300 // ms between the taps of a double tap
const REACH = 24 // points

const taps = ['pointerdown', 'mousedown', 'touchstart', 'pointerup', 'mouseup', 'touchend', 'click'] as const

interface Tap {
  time: number
  x: number
  y: number
  /** What was pressed. */
  control: Element | null
}

const controlOf = (target: EventTarget | null) =>
  target instanceof Element ? target.closest('button, a, [role], [tabindex], canvas') : null

const isGone = (control: Element) =>
  !control.isConnected || !!control.closest('[inert]') || control.getClientRects().length === 0

/**
 * The second tap of a double tap belongs to what the first one has hit. When that closed itself, the tap would reach
 * what lies below: it goes nowhere instead.
 */
export function dropSecondTaps() {
  let last: Tap | undefined
  let isDropped = false

  function judge({ timeStamp, clientX, clientY, target }: PointerEvent) {
    const isSecond =
      last && timeStamp - last.time < DOUBLE && Math.hypot(clientX - last.x, clientY - last.y) < REACH
    isDropped = !!isSecond && !!last?.control && isGone(last.control)
    if (!isDropped) last = { time: timeStamp, x: clientX, y: clientY, control: controlOf(target) }
  }
  function pass(event: Event) {
    if (event.type === 'pointerdown') judge(event as PointerEvent)
    else if (event.type === 'pointerup' && last && !isDropped) last.time = event.timeStamp
    const isKey = event.type === 'click' && !(event as MouseEvent).detail
    if (!isDropped || isKey) return
    event.stopImmediatePropagation()
    if (event.cancelable && event.type !== 'touchstart') event.preventDefault()
  }
  for (const type of taps)
    window.addEventListener(type, pass, { capture: true, passive: type === 'touchstart' })
  return () => {
    for (const type of taps) window.removeEventListener(type, pass, true)
  }
}
