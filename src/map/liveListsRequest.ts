import { bodyOf } from '@/api/http/errors'
import { httpClient } from '@/api/http/httpClient'
import { latestRequest } from '@/api/http/latestRequest'
import { url } from '@/api/http/url'

export interface ListedFlight {
  fid: number
  order?: number // how many people follow it
}

/** A short list of live flights; empty when it cannot be had. */
function liveList(address: string) {
  const latest = latestRequest()
  return async (): Promise<ListedFlight[]> => {
    try {
      const options = { params: { isMobile: true }, headers: url.origin, timeout: 15_000 }
      const answer = await latest(signal => httpClient.get(address, { ...options, signal }))
      return (bodyOf(answer) || []).filter((flight?: ListedFlight) => flight?.fid)
    } catch {
      return []
    }
  }
}

export const ajaxLiveMostTracked = liveList(url.liveMostTracked)
export const ajaxLiveEmergencies = liveList(url.liveEmergencies)
