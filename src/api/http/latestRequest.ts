import type { CancelTokenValue } from '@/platform/capabilities'
import { CancelToken } from './httpClient'

type Send<T> = (cancelToken: CancelTokenValue) => Promise<T>

/**
 * Keeps one request of a kind pending: a new one cancels the one before. With a time-out the request is
 * cancelled with the reason "timeout", which tells it from one that gave way.
 */
export function latestRequest() {
  let cancelPending: ((reason?: string) => void) | undefined

  return async <T>(send: Send<T>, timeout?: number): Promise<T> => {
    cancelPending?.()
    const { token, cancel } = CancelToken.source()
    cancelPending = cancel
    const timer = timeout && setTimeout(() => cancel('timeout'), timeout)
    try {
      return await send(token)
    } finally {
      clearTimeout(timer)
    }
  }
}
