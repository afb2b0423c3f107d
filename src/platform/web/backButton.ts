import { guarded } from '@/platform/base/guard'

// The page's back button is the Escape key. What lies on top of the page takes its release before anything else
// hears of it, wherever the keyboard's focus is; the rest reaches the handlers when it has come up to the body.
const handlers: { handle: () => boolean }[] = []
const layers: { close: () => void; element: HTMLElement }[] = []
let listening = false

/** False: nothing was left to close. */
export function pressBack() {
  const target = document.activeElement ?? document.body
  return target.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true, cancelable: true }))
}

export const onBack = (handle: () => boolean) => put({ handle }, handlers)

/** Opens a layer above the page and all older layers. */
export function openLayer(close: () => void, element: HTMLElement) {
  const layer = { close, element }
  return { isTopmost: () => topmost() === layer, leave: put(layer, layers) }
}

// A layer of a page that another page covers waits until that has closed.
const topmost = () => layers.findLast(({ element }) => !element.closest('[inert]'))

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
      const layer = topmost()
      if (!layer || !isBack(event)) return
      event.stopImmediatePropagation()
      guarded(layer.close)()
    },
    true,
  )
  // What a handler has used up must not reach the side menu's library, which closes the menu on every Escape.
  document.body.addEventListener('keyup', event => {
    if (!isBack(event)) return
    if (askHandlers()) event.stopImmediatePropagation()
    else event.preventDefault() // tells `pressBack`
  })
  window.addEventListener('click', keepSpareEntry, true)
  window.addEventListener('popstate', () => {
    if (!isOnSpareEntry() && pressBack()) window.history.forward()
  })
}

const isOnSpareEntry = () => !!window.history.state?.spare

// The browser's own back button leaves this entry instead of the page, which then returns to it; with nothing left to
// close, the next press leaves the page. Browsers pass over entries that were added without a press of the user.
function keepSpareEntry() {
  if (!isOnSpareEntry()) window.history.pushState({ ...window.history.state, spare: true }, '')
}

const askHandlers = () => [...handlers].reverse().some(({ handle }) => guarded(handle)())
