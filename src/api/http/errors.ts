import type { HttpResponse } from '@/platform/capabilities'

export const API_CANCELLED = 'API cancelled'
export const API_FAILED = 'API request failed'

export const isCancelled = (error: unknown) => error instanceof Error && error.message === API_CANCELLED

/** What a request function throws: a request that gave way to a newer one is told from a failure. */
export const requestError = (error: unknown) => new Error(isCancelled(error) ? API_CANCELLED : API_FAILED)

/** The body of an answer. The servers report some of their faults in the body, with status 200. */
export function bodyOf<Body>({ data }: HttpResponse<Body>) {
  if (data === 'Server Error') throw new Error(API_FAILED)
  return data
}
