import { guarded } from '@/platform/base/guard'

// The page's back button is the Escape key. Its release goes the way of every key: an open modal
// takes it on the document, and only what is left reaches the handlers on the window.
const handlers: { handle: () => boolean }[] = []
let listening = false

export function pressBack() {
  const target = document.activeElement ?? document.body
  target.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true, cancelable: true }))
}

export function onBack(handle: () => boolean) {
  listen()
  const entry = { handle }
  handlers.push(entry)
  return () => {
    const index = handlers.indexOf(entry)
    if (index >= 0) handlers.splice(index, 1)
  }
}

function listen() {
  if (listening) return
  listening = true
  window.addEventListener('keyup', event => {
    if (event.key === 'Escape' && !event.isComposing) askHandlers()
  })
  keepSpareEntry()
  window.addEventListener('popstate', () => {
    keepSpareEntry()
    pressBack()
  })
}

// With one entry to spare in the history the browser's own back button never leaves the page.
function keepSpareEntry() {
  if (!window.history.state?.spare) window.history.pushState({ ...window.history.state, spare: true }, '')
}

function askHandlers() {
  for (const { handle } of [...handlers].reverse()) if (guarded(handle)()) return
}
