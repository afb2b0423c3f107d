/*
 * Fetches two short lists of live flights. A failed request ends in an empty list, so callers need
 * no error handling of their own.
 */
import { bodyOf } from '@/api/http/errors'
import { httpClient } from '@/api/http/httpClient'
import { latestRequest } from '@/api/http/latestRequest'
import { url } from '@/api/http/url'
import type { EmergencyFlight, TrackedFlight } from '@/contract/flightLists'

/** A short list of live flights; empty when it cannot be had. */
function liveList<Flight extends EmergencyFlight>(address: string) {
  // Made once per list, so the two lists do not share it.
  const latest = latestRequest()
  return async (): Promise<Flight[]> => {
    try {
      const options = { params: { isMobile: true }, headers: url.origin, timeout: 15_000 }
      const answer = await latest(signal => httpClient.get<Flight[] | ''>(address, { ...options, signal }))
      // A truthy body that is not an array has no `filter`; the error this raises ends in the
      // catch.
      return (bodyOf(answer) || []).filter((flight?: Flight) => flight?.fid)
    } catch {
      return []
    }
  }
}

export const ajaxLiveMostTracked = liveList<TrackedFlight>(url.liveMostTracked)
export const ajaxLiveEmergencies = liveList<EmergencyFlight>(url.liveEmergencies)
