import { httpClient } from '@/api/http/httpClient'
import { latestRequest } from '@/api/http/latestRequest'
import { url } from '@/api/http/url'
import type { UserAccount } from '@/core/userSlice'
import type { Playback } from '@/playback/playback'
import { getPlaybackTimestamp } from '@/playback/playbackClock'

const latest = latestRequest()

/** One batch of the flights of the account's fleet. Failures reach the caller. */
export async function ajaxFleetTracker(
  batch: number,
  playback: Playback,
  user: UserAccount,
  locale: string,
): Promise<any[]> {
  const t = playback.enabled ? getPlaybackTimestamp(user, playback) : undefined
  const params = { batch, token: user.token, locale, t }
  const { data } = await latest(signal => httpClient.get(url.fleet.get, { params, timeout: 30_000, signal }))
  return data
}
