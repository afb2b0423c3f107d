import type { ThemeName } from '@/platform/capabilities'

/** What a page from outside tells about itself. Anything else that it sends is ignored. */
export type FrameMessage =
  | { kind: 'click' | 'formsubmit'; url: string }
  | { kind: 'scroll'; offset: number }
  | { kind: 'pull'; distance: number }
  | { kind: 'back' }

// Runs inside the page. Its links and forms wait for the answer "go".
const script = `(() => {
  let proceed
  const tell = message => parent.postMessage(message, '*')
  const ask = (event, kind, url, next) => {
    event.preventDefault()
    proceed = next
    tell({ kind, url })
  }
  addEventListener('click', event => {
    const link = event.target.closest?.('a[href]')
    if (!link || event.defaultPrevented) return
    if (link.getAttribute('href').startsWith('#')) {
      event.preventDefault()
      document.getElementById(decodeURIComponent(link.hash.slice(1)))?.scrollIntoView()
    } else ask(event, 'click', link.href, () => location.assign(link.href))
  })
  addEventListener('submit', event => {
    const form = event.target
    if (!event.defaultPrevented) ask(event, 'formsubmit', form.action, () => HTMLFormElement.prototype.submit.call(form))
  })
  addEventListener('message', event => event.source === parent && event.data === 'go' && proceed?.())
  addEventListener('scroll', () => tell({ kind: 'scroll', offset: scrollY }), { passive: true })
  const pull = distance => distance > 0 && scrollY <= 0 && tell({ kind: 'pull', distance })
  let touched = 0
  addEventListener('touchstart', event => (touched = event.touches[0].clientY), { passive: true })
  addEventListener('touchmove', event => {
    const { clientY } = event.touches[0]
    pull(clientY - touched)
    touched = clientY
  }, { passive: true })
  addEventListener('wheel', event => pull(-event.deltaY), { passive: true })
  addEventListener('keyup', event => event.key === 'Escape' && tell({ kind: 'back' }))
})()`

// Safari tells a frame of the system's colour scheme, not of the app's.
const inTheme = (html: string, theme: ThemeName) =>
  html
    .replace(/\(prefers-color-scheme:\s*(\w+)\)/g, (_, scheme) =>
      scheme === theme ? '(min-width:0)' : '(max-width:0)',
    )
    .replace(/color-scheme:\s*light dark\b/g, `color-scheme:${theme}`)

/** The page as it stands, with its address and the script above at the head. */
export function framePage(page: string, baseUrl: string, theme: ThemeName) {
  const html = inTheme(page, theme)
  const base = document.createElement('base')
  base.href = baseUrl
  const added = `${/<base\s/i.test(html) ? '' : base.outerHTML}<script>${script}</script>`
  const place = [/<head(\s[^>]*)?>/i, /<html(\s[^>]*)?>/i, /<!doctype[^>]*>/i]
    .map(tag => tag.exec(html))
    .find(Boolean)
  const index = place ? place.index + place[0].length : 0
  return html.slice(0, index) + added + html.slice(index)
}
