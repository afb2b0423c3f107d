import { API_CANCELLED } from './errors'

type Send<T> = (signal: AbortSignal) => Promise<T>

/**
 * Keeps one request of a kind pending: a new one cancels the one before, and `cancel` the last one. Such a request
 * ends with "API cancelled"; one that runs into the time-out is aborted too, but ends as any other failure does.
 */
export function latestRequest() {
  let cancelPending: (() => void) | undefined

  async function latest<T>(send: Send<T>, timeout?: number): Promise<T> {
    cancelPending?.()
    // Phones keep no reason with an aborted signal.
    let isCancelled = false
    const controller = new AbortController()
    cancelPending = () => {
      isCancelled = true
      controller.abort()
    }
    const timer = timeout && setTimeout(() => controller.abort(), timeout)
    try {
      return await send(controller.signal)
    } catch (error) {
      throw isCancelled ? new Error(API_CANCELLED) : error
    } finally {
      clearTimeout(timer)
    }
  }
  latest.cancel = () => cancelPending?.()
  return latest
}
