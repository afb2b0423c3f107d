/*
 * Shows an HTML page in a sandboxed iframe and talks with it by messages alone. The frame reports
 * scrolling, pulls, back presses, clicks on links and submitted forms; the last two wait for a
 * "go", sent if the caller agrees or has no say in it.
 */
import { useEffect, useEffectEvent, useMemo, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { appearance } from './appearance'
import { isWebAddress } from './base/webAddress'
import type { WebViewProps } from './capabilities'
import { pressBack } from './web/backButton'
import { type FrameMessage, framePage } from './web/framedPage'

export function WebView({ source, onScroll, onShouldStartLoadWithRequest, style }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null)
  const { html, baseUrl } = source
  const theme = appearance.useThemeName()
  // A new value loads the frame anew, so it changes only with the content, its base address or the
  // theme.
  const page = useMemo(() => (html ? framePage(html, baseUrl, theme) : ''), [html, baseUrl, theme])

  // Sees the latest props although the listener is added only once. A pull of 30 becomes a wheel
  // event with deltaY -30 on the iframe, which bubbles to the list around it.
  const receive = useEffectEvent((message: FrameMessage) => {
    if (message.kind === 'scroll') onScroll?.(Number(message.offset))
    else if (message.kind === 'pull') pullAround(frame.current, Number(message.distance))
    else if (message.kind === 'back') pressBack()
    else if (message.kind === 'click' || message.kind === 'formsubmit') {
      const { url, kind: navigationType } = message
      // Other addresses get no answer, and the caller is not asked.
      if (!isWebAddress(url)) return
      const loads = onShouldStartLoadWithRequest?.({ url, navigationType }) ?? true
      // The sandboxed frame has an opaque origin that no target could name, hence the "*".
      if (loads) frame.current?.contentWindow?.postMessage('go', '*')
    }
  })
  useEffect(() => {
    const listen = ({ source: sender, data }: MessageEvent) => {
      // Other windows can post here too; only messages from this frame's own window count.
      if (frame.current && sender === frame.current.contentWindow && data?.kind) receive(data)
    }
    window.addEventListener('message', listen)
    return () => window.removeEventListener('message', listen)
  }, [])

  return (
    <View style={[styles.view, style]}>
      {/* Never with "allow-same-origin": the page would reach everything that the app stores. */}
      {page !== '' && (
        <iframe
          ref={frame}
          title={baseUrl}
          sandbox="allow-scripts allow-forms"
          srcDoc={page}
          style={frameStyle}
        />
      )}
    </View>
  )
}

// Browsers keep the frame's touches and wheel from the list around it, which is to refresh the page.
const pullAround = (frame: HTMLIFrameElement | null, distance: number) =>
  frame?.dispatchEvent(new WheelEvent('wheel', { deltaY: -distance, bubbles: true }))

const frameStyle = { flex: 1, width: '100%', height: '100%', border: 0 }
const styles = StyleSheet.create({ view: { flex: 1, overflow: 'hidden' } })
