import type { HttpResponse } from '@/platform/capabilities'
import { isCancel } from './httpClient'

export const API_CANCELLED = 'API cancelled'
export const API_FAILED = 'API request failed'

/** What a request function throws: a request that gave way to a newer one is told from a failure. */
export function requestError(error: unknown): Error {
  const superseded = isCancel(error) && (error as Error).message !== 'timeout'
  return new Error(superseded ? API_CANCELLED : API_FAILED)
}

/** The body of an answer. The servers report some of their faults in the body, with status 200. */
export function bodyOf({ data }: HttpResponse) {
  if (data === 'Server Error') throw new Error(API_FAILED)
  return data
}
