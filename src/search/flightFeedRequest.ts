import { listOf } from '@/api/http/bodies'
import { type Credentials, stationOwnerFields } from '@/api/http/dataHost'
import { requestError } from '@/api/http/errors'
import { httpClient } from '@/api/http/httpClient'
import { latestRequest } from '@/api/http/latestRequest'
import { url } from '@/api/http/url'
import type { FeedFlight } from '@/contract/flightInfo'
import type { FeedName } from './flightFeedSlice'

const timeout = 10_000

interface FeedRequest {
  feed: FeedName
  lastIds: string // of the flights that the user has already
  position?: { lat: number; lng: number }
  ar?: boolean // for the augmented-reality view
}

/** Interesting flights besides those that the user has already. */
export async function ajaxFeedRequest(
  { feed, lastIds, position, ar }: FeedRequest,
  locale: string,
  user: Credentials,
): Promise<FeedFlight[]> {
  const params = {
    feed,
    locale,
    lastIds,
    lat: position?.lat,
    lng: position?.lng,
    ...(ar && { radius: 100, limit: 30 }),
    ...stationOwnerFields(user),
  }
  try {
    // Feeds may be asked for side by side, so no request gives way to another.
    const answer = await latestRequest()(
      signal =>
        httpClient.post(
          url.api.feed,
          { params },
          { headers: url.origin, withCredentials: true, timeout, signal },
        ),
      timeout,
    )
    return listOf<FeedFlight>(answer)
  } catch (error) {
    throw requestError(error)
  }
}
