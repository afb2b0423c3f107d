import type { Options } from 'html2canvas'

/** Draws an element as the browser shows it. The library is large and seldom needed: it comes with the first use. */
export async function drawElement(element: HTMLElement, { onclone, ...options }: Partial<Options>) {
  const { default: html2canvas } = await import('html2canvas')
  return html2canvas(element, {
    useCORS: true,
    logging: false,
    backgroundColor: null,
    ...options,
    async onclone(copy, copied) {
      await onclone?.(copy, copied)
      endAnimations(copy)
    },
  })
}

/** In the copy that is drawn all animations begin anew: what has long faded in would be missing. */
function endAnimations(copy: Document) {
  for (const animation of copy.getAnimations()) {
    const { endTime } = animation.effect?.getComputedTiming() ?? {}
    if (endTime !== Number.POSITIVE_INFINITY) animation.finish()
  }
}
