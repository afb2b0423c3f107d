// Firefox would never ask again for a module that did not arrive.
const rel = navigator.userAgent.includes('Firefox') ? 'prefetch' : 'modulepreload'

/** Sends for the code that follows the first picture, without running it. The page names it. */
export function sendForNextCode() {
  for (const link of document.querySelectorAll<HTMLLinkElement>('link[rel=next-code]')) link.rel = rel
}
