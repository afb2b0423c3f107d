import type { ScreenPoint } from '@/platform/capabilities'
import { afterMoves } from '@/platform/web/afterMoves'

interface PressActions {
  /** A press that goes out at once; false when nothing there takes one. */
  pressMarker(point: ScreenPoint): boolean
  /** What a press on the ground does, if anything; it waits whether a second tap follows. */
  groundPress(point: ScreenPoint): (() => void) | undefined
  doubleTap(point: ScreenPoint): void
  longPress(): void
  /** Comes once, when a drag begins. */
  drag(): void
}

const STILL = 10 // points that a press may wander
const DRAG_START = 3
const LONG = 500 // ms
const SECOND_TAP = 250 // ms
const SECOND_TAP_REACH = 30 // points

/** Tells presses, double taps, long presses and drags apart, and leaves the map its own gestures. */
export class PressListener {
  private readonly pointers = new Set<number>()
  private start?: ScreenPoint // of what may still become a press
  private origin?: ScreenPoint // of what may become a drag
  private holding?: AbortController
  private pressed = 0 // when the press began, on the clock of the events
  private firstTap?: { point: ScreenPoint; timer: number; press?(): void }
  private isTaken = false
  private readonly listening = new AbortController()

  constructor(
    private readonly host: HTMLElement,
    private readonly actions: PressActions,
  ) {
    const { signal } = this.listening
    host.addEventListener('pointerdown', this.down, { signal })
    // A gesture goes on outside the map.
    window.addEventListener('pointermove', this.move, { signal })
    window.addEventListener('pointerup', this.up, { signal })
    window.addEventListener('pointercancel', this.up, { signal })
    host.addEventListener('contextmenu', event => event.preventDefault(), { signal })
    // A press that found its target goes no further.
    host.addEventListener('click', event => this.isTaken && event.stopPropagation(), { signal })
  }

  remove() {
    this.listening.abort()
    this.endPress()
    clearTimeout(this.firstTap?.timer)
  }

  private readonly down = (event: PointerEvent) => {
    this.pointers.add(event.pointerId)
    this.isTaken = false
    this.endPress()
    this.origin = undefined
    if (this.pointers.size > 1) return // two fingers zoom
    this.start = this.pointOf(event)
    this.pressed = event.timeStamp
    if (event.button === 0) {
      this.origin = this.start
      this.waitForLongPress()
    }
  }

  private readonly move = (event: PointerEvent) => {
    if (!this.pointers.has(event.pointerId) || !(this.start || this.origin)) return
    const point = this.pointOf(event)
    if (this.start && distance(this.start, point) > STILL) this.endPress()
    if (!this.origin || distance(this.origin, point) <= DRAG_START) return
    this.origin = undefined
    this.actions.drag()
  }

  private readonly up = (event: PointerEvent) => {
    if (!this.pointers.delete(event.pointerId)) return
    const point = this.start
    this.endPress()
    this.origin = undefined
    if (!point || event.type === 'pointercancel') return
    // A busy page may hear of the end before its own clock has told of a long press.
    const wasLong = event.timeStamp - this.pressed >= LONG
    if (event.button === 2 || (event.button === 0 && wasLong)) this.actions.longPress()
    else if (event.button === 0) this.tap(point)
  }

  private tap(point: ScreenPoint) {
    const first = this.firstTap
    if (first) {
      clearTimeout(first.timer)
      this.firstTap = undefined
      if (distance(first.point, point) <= SECOND_TAP_REACH) {
        this.isTaken = true
        return this.actions.doubleTap(point)
      }
      first.press?.()
    }
    if (this.actions.pressMarker(point)) {
      this.isTaken = true
      return
    }
    const press = this.actions.groundPress(point)
    this.isTaken = !!press
    const timer = window.setTimeout(() => {
      this.firstTap = undefined
      press?.()
    }, SECOND_TAP)
    this.firstTap = { point, timer, press }
  }

  private waitForLongPress() {
    this.holding = new AbortController()
    afterMoves(performance.now() + LONG, () => this.longPress(), this.holding.signal)
  }

  private longPress() {
    this.endPress()
    this.actions.longPress()
  }

  private endPress() {
    this.start = undefined
    this.holding?.abort()
  }

  private pointOf({ clientX, clientY }: PointerEvent): ScreenPoint {
    const { left, top } = this.host.getBoundingClientRect()
    return { x: clientX - left, y: clientY - top }
  }
}

const distance = (a: ScreenPoint, b: ScreenPoint) => Math.hypot(a.x - b.x, a.y - b.y)
