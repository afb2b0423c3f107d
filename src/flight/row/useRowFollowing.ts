import { useFollowFlight } from '@/alerts/useFollowFlight'
import type { FlightRow } from '@/contract/flightRow'
import type { UserAccount } from '@/core/userSlice'

// What a followed flight keeps of its row.
const keptKeys = [
  ...(['acd', 'acr', 'act', 'alic', 'arrival', 'arre', 'arrs', 'apdstia', 'apdstic', 'apdstci'] as const),
  ...(['apdsttzns', 'cs', 'departure', 'depe', 'deps', 'fnia', 'fnic', 'apdivic', 'aporgia'] as const),
  ...(['aporgic', 'aporgci', 'aporgtzns', 'progress'] as const),
]

/** The follow control of a flight in the air; nothing where the account has none. */
export function useRowFollowing(flight: FlightRow, flightNumber?: string, user?: UserAccount) {
  const fid = String(flight.fid)
  const { isBeingFollowed, toggle } = useFollowFlight(fid, flightNumber)
  const isInTheAir = flight.live || /live|in-flight/.test(flight.status ?? '')
  if (!user?.isDebug || !isInTheAir) return undefined
  return {
    isBeingFollowed,
    toggle() {
      const kept = Object.fromEntries(keptKeys.map(key => [key, flight[key]]))
      toggle({ ...kept, fid, bl: !!flight.bl, ground: !!flight.ground })
    },
  }
}
