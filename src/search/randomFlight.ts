import { latestRequest } from '@/api/http/latestRequest'
import type { RandomFlightAnswer } from '@/contract/flightLists'
import type { UserAccount } from '@/core/userSlice'
import { liveFlightQuery } from '@/map/liveFlightQuery'
import { ajaxSearchRandomFlight } from '@/map/liveLookupRequest'
import type { LiveFlightQuery } from '@/map/searchSlice'

const ATTEMPTS = 5
const TIMEOUT = 15_000 // for all attempts, since the map stands still meanwhile

/** How to find the flight on the map; nothing for one that is hidden, has not begun or is over. */
function queryFor(flight: RandomFlightAnswer): LiveFlightQuery | undefined {
  const { fid, fnia, cs, acr, ms, pr = 0 } = flight
  const isFlying = Number.parseInt(String(fid), 10) > 0 && pr > 0 && pr < 100
  if (!isFlying || [fnia, cs, acr, ms].includes('BLOCKED')) return undefined
  const query = liveFlightQuery(flight)
  return query.query ? query : undefined
}

/** Looks for a flight to show. Gives nothing when there is none, and throws when the server gave no answer. */
export const findRandomFlight = (user: UserAccount) =>
  latestRequest()(async signal => {
    let problem: unknown
    for (let attempt = 1; attempt <= ATTEMPTS && !signal.aborted; attempt += 1) {
      try {
        problem = undefined
        const query = queryFor(await ajaxSearchRandomFlight(user, signal))
        if (query) return query
      } catch (error) {
        problem = error
      }
    }
    if (problem) throw problem
    return undefined
  }, TIMEOUT)
