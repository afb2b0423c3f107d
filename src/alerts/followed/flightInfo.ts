import type { FollowedInfo } from '@/alerts/followedFlightsSlice'
import { ajaxInfo } from '@/history/historyRequest'

// What a newer record may lack.
const keptKeys = [
  ...(['acd', 'acr', 'act', 'alic', 'cs', 'fnia', 'fnic', 'departure', 'depe', 'deps'] as const),
  ...(['arrival', 'arre', 'arrs', 'aporgia', 'aporgic', 'aporgci', 'aporgtzns'] as const),
  ...(['apdstia', 'apdstic', 'apdstci', 'apdsttzns'] as const),
]

// The newer record, with what only the former one tells.
function sanitizeFlightInfo(newer: FollowedInfo, former: FollowedInfo): FollowedInfo {
  const kept = keptKeys.filter(key => !newer[key] && former[key]).map(key => [key, former[key]])
  return { ...newer, ...Object.fromEntries(kept) }
}

interface KnownFlight {
  fid: FollowedInfo['fid']
  flightNumber?: string
  info: FollowedInfo
}

/** The newest record of a flight. Any kind of flight number will do. */
export async function loadFlightInfo(
  { fid, flightNumber = '', info }: KnownFlight,
  token: string | undefined,
  locale: string,
) {
  return sanitizeFlightInfo(await ajaxInfo({ key: 'fnia', query: flightNumber, fid }, token, locale), info)
}

const longAgo = 4 * 3600

/** Whether a flight had landed more than four hours before its record was made. */
export const hasFlightLandedSecondsAgo = ({ status, statusLabel }: FollowedInfo) =>
  status === 'landed' && (statusLabel?.ts ?? 0) < -longAgo
