/** Listens without holding up the browser's own scrolling. */
export function on<K extends keyof HTMLElementEventMap>(
  target: HTMLElement | Window,
  name: K,
  handler: (event: HTMLElementEventMap[K]) => unknown,
) {
  target.addEventListener(name, handler as EventListener, { passive: true })
  return () => target.removeEventListener(name, handler as EventListener)
}
