import { listOf } from '@/api/http/bodies'
import { type Credentials, stationOwnerFields } from '@/api/http/dataHost'
import { requestError } from '@/api/http/errors'
import { httpClient } from '@/api/http/httpClient'
import { latestRequest } from '@/api/http/latestRequest'
import { url } from '@/api/http/url'
import type { FeedEntry, FeedName } from './flightFeedSlice'

const timeout = 10_000

/** Interesting flights besides those that the user has already. */
export async function ajaxFeedRequest(
  feed: FeedName,
  { lat, lng }: { lat?: number; lng?: number },
  lastIds: string,
  locale: string,
  user: Credentials,
  ar = false,
): Promise<FeedEntry[]> {
  const params = {
    feed,
    locale,
    lastIds,
    lat,
    lng,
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
    return listOf<FeedEntry>(answer)
  } catch (error) {
    throw requestError(error)
  }
}
