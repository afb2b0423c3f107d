import { record } from './base/recorder'
import type { Share } from './capabilities'
import { clipboard } from './clipboard'
import { drawElement } from './web/drawElement'
import { insertSnapshots, takeSnapshots } from './web/snapshots'

let captured: { url: string; file: File } | undefined // the latest picture alone is kept

export const share: Share = {
  async captureView(view, { fileName }) {
    const element = view.current
    if (!(element instanceof HTMLElement) || !element.isConnected) throw new Error('The view is gone.')
    const canvas = await draw(element)
    const blob = await new Promise<Blob | null>(resolve => canvas.toBlob(resolve, 'image/png'))
    if (!blob) throw new Error('The view cannot be drawn.')
    const file = new File([blob], fileName.replace(/(\.png)?$/, '.png'), { type: 'image/png' })
    if (captured) URL.revokeObjectURL(captured.url)
    const url = URL.createObjectURL(file)
    captured = { url, file }
    record('share', 'capture', { width: canvas.width, height: canvas.height, fileName })
    return url
  },
  async open({ title, url, subject, message }) {
    record('share', 'open', { title, url, subject, message })
    const file = url && url === captured?.url ? captured.file : undefined
    const files = file ? [file] : undefined
    const content = { title: subject || title, text: message, files }
    if (await shareSheet(content)) return false
    // Without a share sheet the user gets the parts to send them by hand.
    const isCopied = clipboard.setString(message)
    if (url && file) download(url, file.name)
    return isCopied
  },
}

// False when the browser shows none; rejects when the user dismisses it.
async function shareSheet(content: ShareData) {
  if (!navigator.canShare?.(content)) return false
  try {
    await navigator.share(content)
    return true
  } catch (error) {
    if (error instanceof DOMException && error.name === 'NotAllowedError') return false
    throw error
  }
}

async function draw(element: HTMLElement) {
  const snapshots = await takeSnapshots(element)
  return drawElement(element, {
    async onclone(copy) {
      for (const face of document.fonts) addFace(copy, face)
      await insertSnapshots(copy, snapshots)
    },
  })
}

/** Faces that the page added by itself are not part of its copy. */
function addFace(copy: Document, face: FontFace) {
  try {
    copy.fonts.add(face)
  } catch {
    // One of a style sheet, which the copy has too. Some browsers refuse it.
  }
}

function download(url: string, fileName: string) {
  const link = document.createElement('a')
  Object.assign(link, { href: url, download: fileName })
  link.click()
}
