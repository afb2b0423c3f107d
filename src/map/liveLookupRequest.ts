import { recordOf } from '@/api/http/bodies'
import { lookUp } from '@/api/http/dataHost'
import { url } from '@/api/http/url'
import type { LiveLocationAnswer, RandomFlightAnswer } from '@/contract/flightLists'
import type { UserAccount } from '@/core/userSlice'

/** Looks a live flight up by number, callsign, registration or Mode-S address. `id` is missing when none is live. */
export async function ajaxSearchLiveFlight(search: string, user: UserAccount): Promise<LiveLocationAnswer> {
  const suffix = encodeURIComponent(search)
  try {
    const lookup = { address: url.api.flightLocation, suffix, ownerParams: { search, type: 'flight' } }
    return recordOf(await lookUp(lookup, user))
  } catch {
    return {}
  }
}

/** Any live flight; an empty record when nothing flies. */
export async function ajaxSearchRandomFlight(
  user: UserAccount,
  signal?: AbortSignal,
): Promise<RandomFlightAnswer> {
  const answer = await lookUp({ address: url.api.flightRandom }, user, { signal })
  const isEmpty = !answer.data || (Array.isArray(answer.data) && !answer.data.length)
  return isEmpty ? {} : recordOf(answer)
}
