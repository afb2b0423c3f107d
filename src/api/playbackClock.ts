import type { UserAccount } from '@/core/userSlice'
import type { Playback } from '@/playback/playback'

type Clock = Pick<Playback, 'enabled' | 'playing' | 't' | 'rate' | 'start'>

export const PLAYBACK_RATES = [1, 25, 50, 75, 100]

const DAY = 86_400_000

/** How many times faster than real time the map runs. */
export const getPlaybackRate = ({ enabled, rate }: Pick<Playback, 'enabled' | 'rate'>): number =>
  enabled ? (PLAYBACK_RATES[rate] ?? 1) : 1

/** How far back playback reaches, in milliseconds. */
export const getUserMinPlayback = (_user?: UserAccount) => 365 * DAY

/** The time on the map, in milliseconds since 1970. */
export function getPlaybackTimestamp(user: UserAccount, playback: Clock): number {
  const now = Date.now()
  const run = playback.playing ? getPlaybackRate(playback) * (now - (playback.start ?? now)) : 0
  return Math.max(now - getUserMinPlayback(user), Math.min(now, (playback.t ?? 0) + run))
}
