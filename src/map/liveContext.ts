/*
 * Gathers from the state the map mode, the user and the past traffic that a live request needs.
 */
import type { LiveContext } from '@/api/live/liveClient'
import { getPastTraffic } from '@/api/playback/playbackClock'
import type { RootState } from '@/store/state'

export const selectLiveContext = ({ settings, user, mapCards }: RootState): LiveContext => ({
  mode: settings.map,
  past: getPastTraffic(user.data, mapCards.playback),
  user: user.data,
})
