const DOUBLE = 300 // ms between the taps of a double tap
const REACH = 24 // points

const events = [
  'pointerdown',
  'mousedown',
  'touchstart',
  'pointerup',
  'mouseup',
  'touchend',
  'click',
] as const
const controls = 'button, a, [role], [tabindex], canvas'

interface Tap {
  time: number
  x: number
  y: number
  control: Element | null
  /** What was there already, perhaps below. */
  others: Set<Element>
}

const controlOf = (target: EventTarget | null) =>
  target instanceof Element ? target.closest(controls) : null

const isGone = (control: Element) =>
  !control.isConnected || !!control.closest('[inert]') || control.getClientRects().length === 0

/**
 * The second tap of a double tap belongs to what the first one has hit. When that has closed itself, the tap would reach
 * what lay below: it goes nowhere instead. What has opened since takes it.
 */
export function dropSecondTaps() {
  let last: Tap | undefined
  let isDropped = false
  let end = 0

  const layBelow = (target: Element | null, { time, x, y, control, others }: Tap, second: PointerEvent) =>
    second.timeStamp - time < DOUBLE &&
    Math.hypot(second.clientX - x, second.clientY - y) < REACH &&
    control !== null &&
    target !== null &&
    isGone(control) &&
    others.has(target)

  function judge(event: PointerEvent) {
    const control = controlOf(event.target)
    isDropped = !!last && layBelow(control, last, event)
    if (isDropped) return
    const others = new Set(document.querySelectorAll(controls))
    last = { time: event.timeStamp, x: event.clientX, y: event.clientY, control, others }
    clearTimeout(end)
    end = window.setTimeout(() => {
      last = undefined
    }, 2 * DOUBLE)
  }
  function pass(event: Event) {
    if (event.type === 'pointerdown') judge(event as PointerEvent)
    else if (event.type === 'pointerup' && last && !isDropped) last.time = event.timeStamp
    const isKey = event.type === 'click' && !(event as MouseEvent).detail
    if (!isDropped || isKey) return
    event.stopImmediatePropagation()
    if (event.cancelable && event.type !== 'touchstart') event.preventDefault()
  }
  for (const type of events)
    window.addEventListener(type, pass, { capture: true, passive: type === 'touchstart' })
  return () => {
    clearTimeout(end)
    for (const type of events) window.removeEventListener(type, pass, true)
  }
}
