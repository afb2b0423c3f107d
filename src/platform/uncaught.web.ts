/** Errors that nobody caught, and promises whose failure nobody heard. */
export function onUncaught(report: (error: unknown) => void) {
  window.addEventListener('error', ({ error }) => error && report(error))
  window.addEventListener('unhandledrejection', ({ reason }) => report(reason))
}
