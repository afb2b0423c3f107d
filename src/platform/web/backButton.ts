import { guarded } from '@/platform/base/guard'

// The page's back button is the Escape key. What lies on top of the page takes its release before anything else
// hears of it, wherever the keyboard's focus is; the rest reaches the handlers when it has come up to the window.
const handlers: { handle: () => boolean }[] = []
const layers: { close: () => void }[] = []
let listening = false

export function pressBack() {
  const target = document.activeElement ?? document.body
  target.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true, cancelable: true }))
}

export const onBack = (handle: () => boolean) => put({ handle }, handlers)

/** Opens a layer above the page and all older layers. */
export function openLayer(close: () => void) {
  const layer = { close }
  return { isTopmost: () => layers.at(-1) === layer, leave: put(layer, layers) }
}

function put<Entry>(entry: Entry, list: Entry[]) {
  listen()
  list.push(entry)
  return () => {
    const index = list.indexOf(entry)
    if (index >= 0) list.splice(index, 1)
  }
}

function listen() {
  if (listening) return
  listening = true
  const isBack = (event: KeyboardEvent) => event.key === 'Escape' && !event.isComposing
  window.addEventListener(
    'keyup',
    event => {
      const layer = layers.at(-1)
      if (!layer || !isBack(event)) return
      event.stopImmediatePropagation()
      guarded(layer.close)()
    },
    true,
  )
  window.addEventListener('keyup', event => {
    if (isBack(event)) askHandlers()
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
