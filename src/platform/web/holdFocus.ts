import { openLayer } from './backButton'

const stops = 'a[href], button, input, select, textarea, [tabindex]:not([tabindex="-1"])'

const isReachable = (element: HTMLElement) =>
  element.getClientRects().length > 0 && !element.closest('[inert], [aria-disabled="true"]')

interface Rules {
  isModal: boolean
  onEscape?(): void
  /** The focus goes to the first control inside instead of the dialog itself. */
  entersControl?: boolean
  /** Gets the focus back. */
  origin?: HTMLElement | null
}

// What gets the focus back from each open dialog and page.
const holders = new Set<{ origin: HTMLElement | null }>()

/** Nothing has the focus, or something that is about to lose it. */
const isFree = () => {
  const current = document.activeElement
  return !current || current === document.body || !!current.closest('[inert]')
}

/** What had made room for the dialog takes the focus once it has come back. */
function giveBack(origin: HTMLElement) {
  const hidden = origin.closest('[inert]')
  if (!hidden) return origin.focus({ preventScroll: true })
  const watch = new MutationObserver(() => {
    watch.disconnect()
    if (isFree()) giveBack(origin)
  })
  watch.observe(hidden, { attributeFilter: ['inert'] })
  setTimeout(() => watch.disconnect(), 1000)
}

/** Moves the keyboard's focus into a dialog, and back when the answer is called. */
export function holdFocus(
  dialog: HTMLElement,
  { isModal, onEscape, entersControl, origin = document.activeElement as HTMLElement | null }: Rules,
) {
  const holder = { origin }
  holders.add(holder)
  const listening = new AbortController()
  const { signal } = listening
  const controls = () => [...dialog.querySelectorAll<HTMLElement>(stops)].filter(isReachable)
  const enter = () => ((entersControl && controls()[0]) || dialog).focus({ preventScroll: true })

  function turnAround(event: KeyboardEvent) {
    if (event.key !== 'Tab') return
    const inside = controls()
    const [last, next] = event.shiftKey ? [inside[0], inside.at(-1)] : [inside.at(-1), inside[0]]
    const current = document.activeElement
    if (current !== last && !(event.shiftKey && current === dialog)) return
    event.preventDefault()
    next?.focus()
  }

  if (isModal) {
    const layer = openLayer(() => onEscape?.(), dialog)
    signal.addEventListener('abort', layer.leave)
    dialog.addEventListener('keydown', turnAround, { signal })
    // A menu that closes below the dialog sends the focus back too.
    const fetchBack = ({ target }: FocusEvent) => {
      if (!layer.isTopmost() || dialog.contains(target as Node)) return
      holder.origin = target as HTMLElement
      enter()
    }
    document.addEventListener('focusin', fetchBack, { signal })
  }
  if (!dialog.contains(document.activeElement)) enter()

  return () => {
    listening.abort()
    holders.delete(holder)
    // What was opened from here cannot give the focus back to here.
    for (const other of holders) if (dialog.contains(other.origin)) other.origin = holder.origin
    if (holder.origin && (isFree() || dialog.contains(document.activeElement))) giveBack(holder.origin)
  }
}
