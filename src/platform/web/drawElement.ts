import type { Options } from 'html2canvas'

/** Draws an element as the browser shows it. The library is large and seldom needed: it comes with the first use. */
export async function drawElement(element: HTMLElement, options: Partial<Options>) {
  const { default: html2canvas } = await import('html2canvas')
  return html2canvas(element, { useCORS: true, logging: false, backgroundColor: null, ...options })
}
