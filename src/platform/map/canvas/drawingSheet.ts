import type { Size } from '@/platform/capabilities'

interface Drawn extends Size {
  uri: string
}

const GAP = 2 // points

/** SVG code of a known size in the address itself. */
export const isDrawing = ({ uri, width, height }: Drawn) =>
  uri.startsWith('data:image/svg+xml') && width > 0 && height > 0

/**
 * Puts drawings side by side into one. Browsers make a whole document for every SVG picture, which takes them many
 * times as long as to draw it. What has the same id in several of them has to be the same.
 */
export function joinDrawings(drawings: Drawn[]) {
  let right = 0
  const lefts = drawings.map(({ width }) => {
    const left = right
    right += width + GAP
    return left
  })
  const height = Math.max(...drawings.map(drawing => drawing.height))
  const parts = drawings.map(({ uri, width, height }, index) => {
    const code = decodeURIComponent(uri.slice(uri.indexOf(',') + 1))
    return `<svg x="${lefts[index]}" width="${width}" height="${height}">${code}</svg>`
  })
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${right}" height="${height}">${parts.join('')}</svg>`
  return { uri: `data:image/svg+xml,${encodeURIComponent(svg)}`, lefts }
}
