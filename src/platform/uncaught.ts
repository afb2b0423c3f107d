interface Engine {
  ErrorUtils?: {
    getGlobalHandler(): (error: unknown, fatal?: boolean) => void
    setGlobalHandler(handler: (error: unknown, fatal?: boolean) => void): void
  }
  HermesInternal?: {
    enablePromiseRejectionTracker?(options: {
      allRejections: boolean
      onUnhandled(id: number, reason: unknown): void
    }): void
  }
}

/** Errors that nobody caught, and promises whose failure nobody heard. */
export function onUncaught(report: (error: unknown) => void) {
  const { ErrorUtils, HermesInternal } = globalThis as Engine
  const shown = ErrorUtils?.getGlobalHandler()
  ErrorUtils?.setGlobalHandler((error, fatal) => {
    report(error)
    shown?.(error, fatal)
  })
  // In development the tracker belongs to the developer's warnings.
  if (__DEV__) return
  HermesInternal?.enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled: (_, reason) => report(reason),
  })
}
