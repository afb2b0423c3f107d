/*
 * Builds two ring drawings, whose SVG text is put together only when `svg` is called.
 */
import type { Drawing } from './drawing'

const svg = (width: number, height: number, content: string) => () =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`

function ring(file: string, side: number): Drawing {
  // The radius leaves room for the stroke: side 34 gives 15, and half of the stroke of 3 reaches
  // 16.5, inside the 17 available.
  const circle = (colour: string, width: number) =>
    `<circle cx="${side / 2}" cy="${side / 2}" r="${side / 2 - 2}" fill="#2f9be6" fill-opacity=".12" stroke="${colour}" stroke-width="${width}"/>`
  return { file, width: side, height: side, svg: svg(side, side, circle('#fff', 3) + circle('#1f86d1', 1.5)) }
}

/** Rings under aircraft tracked by satellite, small and large. */
export const rings = [ring('satellite-s', 34), ring('satellite-', 46)]
