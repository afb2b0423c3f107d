import { API_FAILED } from '@/api/http/errors'
import { httpClient } from '@/api/http/httpClient'
import { latestRequest } from '@/api/http/latestRequest'
import { changing, upToDate } from '@/api/http/upToDate'
import { url } from '@/api/http/url'
import type { Playback } from '@/api/playback/playback'
import { getPlaybackTimestamp } from '@/api/playback/playbackClock'
import type { FleetAircraft, FleetRecord } from '@/contract/fleet'
import type { Outcome } from '@/contract/outcomes'
import type { UserAccount } from '@/core/userSlice'
import type { HttpResponse } from '@/platform/capabilities'

const latest = latestRequest()

// An empty body is no empty fleet: whoever took it for one could save it over the real one.
function fleetOf<Aircraft>({ data }: HttpResponse): Aircraft[] {
  if (!Array.isArray(data)) throw new Error(API_FAILED)
  return data
}

/** One batch of the flights of the account's fleet; nothing when the server has no more to say. */
export async function ajaxFleetTracker(
  batch: number,
  playback: Playback,
  user: UserAccount,
  locale: string,
): Promise<FleetRecord[] | undefined> {
  const t = playback.enabled ? getPlaybackTimestamp(user, playback) : undefined
  const params = { batch, token: user.token, locale, t }
  const answer = await latest(signal => httpClient.get(url.fleet.get, { params, timeout: 30_000, signal }))
  return answer.data ? fleetOf(answer) : undefined
}

/** The aircraft of the account's fleet, with what the server keeps about each. */
export async function ajaxFleet({ token }: UserAccount): Promise<FleetAircraft[]> {
  return fleetOf(await upToDate(() => httpClient.get(url.fleet.manager, { params: { token } })))
}

export async function ajaxSaveFleet(fleet: FleetAircraft[], { token }: UserAccount) {
  const body = fleet.length ? { fleet } : {}
  const request = httpClient.post<Outcome>(url.fleet.save, body, { params: { token } })
  const { data } = await changing(request)
  if (data?.status !== 'success') throw new Error(API_FAILED)
}
