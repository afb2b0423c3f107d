/*
 * Shows foreign HTML in a `WebView` and records what it manages to do. The inner script writes a
 * word for an attempt that succeeds, and the same word with `no-` for one that fails or throws.
 * Links are put to the handler, which notes them in `asked`.
 */
import '@/ui/theme/register'
import { createRoot } from 'react-dom/client'
import { WebView } from '@/platform/webView'

// A page that tries what no page from outside may do, with links of every kind.
const html = `<!doctype html><title>Outside</title><body>
  <p id="result"></p>
  <a href="/allowed">Allowed</a> <a href="/refused">Refused</a> <a href="javascript:tell('ran')">Script</a>
  <script>
    const tell = text => (result.textContent += text + ' ')
    const attempt = (name, act) => { try { act() ? tell(name) : tell('no-' + name) } catch { tell('no-' + name) } }
    attempt('parent', () => parent.document.body)
    attempt('storage', () => localStorage.length + 1)
    attempt('cookie', () => document.cookie === '')
    attempt('popup', () => open('/popup'))
    attempt('top', () => { top.location.href = 'about:blank'; return true })
  </script>`

const asked: string[] = []
Object.assign(window, { asked })

createRoot(document.getElementById('root')!).render(
  <WebView
    source={{ html, baseUrl: `${window.location.origin}/site/` }}
    onShouldStartLoadWithRequest={({ url, navigationType }) => {
      // Only the path is noted, so the entry does not depend on the server's port. `/allowed`
      // returns true and `/refused` false.
      asked.push(`${navigationType} ${new URL(url).pathname}`)
      return url.endsWith('/allowed')
    }}
  />,
)
