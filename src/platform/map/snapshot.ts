import type { Size } from '@/platform/capabilities'
import { drawElement } from '@/platform/web/drawElement'

/**
 * Puts the parts of a map, from below, into one PNG. `paint` has the canvases painted anew: what they show can only
 * be read right after that. The rest of the parts are elements inside `host`.
 */
export async function drawSnapshot(
  host: HTMLElement,
  parts: HTMLElement[],
  { width, height }: Size,
  scale: number,
  paint: () => void,
) {
  const picture = document.createElement('canvas')
  picture.width = Math.round(width * scale)
  picture.height = Math.round(height * scale)
  const brush = picture.getContext('2d')
  if (!brush) throw new Error('The map cannot be drawn.')
  paint()
  const shown = parts.filter(part => part.style.display !== 'none')
  const layers = shown.map(part => (part instanceof HTMLCanvasElement ? copyCanvas(part) : part))
  for (const layer of layers) {
    // The ground is painted wider than the map on all sides.
    if (layer instanceof HTMLCanvasElement)
      brush.drawImage(layer, (picture.width - layer.width) / 2, (picture.height - layer.height) / 2)
    else if (layer.childElementCount > 0) brush.drawImage(await drawPart(host, layer, scale), 0, 0)
  }
  return picture.toDataURL('image/png')
}

function copyCanvas(canvas: HTMLCanvasElement) {
  const copy = document.createElement('canvas')
  copy.width = canvas.width
  copy.height = canvas.height
  copy.getContext('2d')!.drawImage(canvas, 0, 0)
  return copy
}

const drawPart = (host: HTMLElement, part: HTMLElement, scale: number) =>
  drawElement(host, {
    scale,
    ignoreElements: element => element.parentNode === host && element !== part,
  })
