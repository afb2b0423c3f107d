import type { KeyboardFocus } from './capabilities'

const stops = 'a[href], button, input, select, textarea, [tabindex]:not([tabindex="-1"])'

const isReachable = (element: HTMLElement) =>
  element.getClientRects().length > 0 && !element.closest('[inert], [aria-disabled="true"]')

const enterDialog: KeyboardFocus['enter'] = (view, { isModal, onEscape }) => {
  const dialog = view as unknown as HTMLElement
  const listening = new AbortController()
  const { signal } = listening
  let origin = document.activeElement as HTMLElement | null
  const enter = () => dialog.focus({ preventScroll: true })

  function turnAround(event: KeyboardEvent) {
    if (event.key !== 'Tab') return
    const inside = [...dialog.querySelectorAll<HTMLElement>(stops)].filter(isReachable)
    const [last, next] = event.shiftKey ? [inside[0], inside.at(-1)] : [inside.at(-1), inside[0]]
    const current = document.activeElement
    if (current !== last && !(event.shiftKey && current === dialog)) return
    event.preventDefault()
    next?.focus()
  }

  // A menu that closes below the dialog sends the focus back too. A modal above it has its own hold.
  function fetchBack(event: FocusEvent) {
    const target = event.target as HTMLElement
    const modal = target.closest('[aria-modal="true"]')
    if (dialog.contains(target) || (modal && !modal.contains(dialog))) return
    origin = target
    enter()
  }

  function leave(event: KeyboardEvent) {
    if (event.key !== 'Escape') return
    event.stopPropagation()
    onEscape()
  }

  enter()
  dialog.addEventListener('keyup', leave, { signal })
  if (isModal) {
    dialog.addEventListener('keydown', turnAround, { signal })
    document.addEventListener('focusin', fetchBack, { signal })
  }
  return () => {
    listening.abort()
    const current = document.activeElement
    if (!current || current === document.body || dialog.contains(current)) {
      origin?.focus({ preventScroll: true })
    }
  }
}

// Browsers scroll even what cannot be scrolled, to show what has the focus.
const watchHidden: KeyboardFocus['onHidden'] = (view, listener) => {
  const area = view as unknown as HTMLElement
  function undoScroll({ target }: Event) {
    const scrolled = target as HTMLElement
    if (scrolled.parentElement !== area || !scrolled.scrollTop) return
    scrolled.scrollTop = 0
    listener()
  }
  area.addEventListener('scroll', undoScroll, true)
  return () => area.removeEventListener('scroll', undoScroll, true)
}

export const keyboardFocus: KeyboardFocus = { enter: enterDialog, onHidden: watchHidden }
