/*
 * Hands dialogs to `holdFocus`, and watches areas whose children must not scroll: such a scroll is
 * undone, and the listener hears of it if the focus is in the child that had moved.
 */
import type { KeyboardFocus } from './capabilities'
import { holdFocus } from './web/holdFocus'

// Browsers scroll even what cannot be scrolled, to show what has the focus.
const watchHidden: KeyboardFocus['onHidden'] = (view, listener) => {
  const area = view as unknown as HTMLElement
  function undoScroll({ target }: Event) {
    const scrolled = target as HTMLElement
    // Only direct children of the area count. Setting `scrollTop` back causes another scroll
    // event, which ends here because it is 0 by then.
    if (scrolled.parentElement !== area || !scrolled.scrollTop) return
    scrolled.scrollTop = 0
    if (scrolled.contains(document.activeElement)) listener()
  }
  // Scroll events of elements do not bubble, so the area hears those of its children only while
  // capturing.
  area.addEventListener('scroll', undoScroll, true)
  return () => area.removeEventListener('scroll', undoScroll, true)
}

export const keyboardFocus: KeyboardFocus = {
  enter: (dialog, rules) => holdFocus(dialog as unknown as HTMLElement, rules),
  onHidden: watchHidden,
}
