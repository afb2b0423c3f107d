import type { PastTraffic } from '@/api/live/liveClient'
import type { Playback } from './playback'

type Clock = Pick<Playback, 'enabled' | 'playing' | 't' | 'rate' | 'start'>

export const PLAYBACK_RATES = [1, 25, 50, 75, 100]

const DAY = 86_400_000

/** How many times faster than real time the map runs. */
export const getPlaybackRate = ({ enabled, rate }: Pick<Playback, 'enabled' | 'rate'>): number =>
  enabled ? (PLAYBACK_RATES[rate] ?? 1) : 1

/** How far back playback reaches, in milliseconds: as far for every account. */
export const getUserMinPlayback = (_user?: object) => 365 * DAY

/** The time on the map, in milliseconds since 1970. */
export function getPlaybackTimestamp(user: object, playback: Clock): number {
  const now = Date.now()
  const run = playback.playing ? getPlaybackRate(playback) * (now - (playback.start ?? now)) : 0
  return Math.max(now - getUserMinPlayback(user), Math.min(now, (playback.t ?? 0) + run))
}

/** The past traffic that the map shows at this moment; nothing while it shows the present. */
export const getPastTraffic = (user: object, playback: Clock): PastTraffic | undefined =>
  playback.enabled
    ? { t: getPlaybackTimestamp(user, playback), rate: getPlaybackRate(playback), playing: playback.playing }
    : undefined
