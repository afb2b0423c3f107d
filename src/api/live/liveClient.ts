import type { DescMessage, DescMethodUnary, MessageInitShape } from '@bufbuild/protobuf'
import { stationOwnerFields } from '@/api/http/dataHost'
import { latestRequest } from '@/api/http/latestRequest'
import { getPlaybackTimestamp } from '@/api/playbackClock'
import { serverSettings } from '@/api/settings'
import type { MapMode } from '@/core/settingsSlice'
import type { UserAccount } from '@/core/userSlice'
import { liveTransport } from '@/platform/liveTransport'
import type { Playback } from '@/playback/playback'

export const MARKERS_LIVE_FETCH_INTERVAL = 5700
export const MARKERS_PLAYBACK_FETCH_INTERVAL = 10_000
/** Playback asks for positions this much older than the map's time. */
export const MARKERS_PLAYBACK_FETCH_TS_BUFFER = 1000

const transport = liveTransport.create(serverSettings.liveData)

/** A method of the live-data service, of which only the newest call stays pending. */
export function latestCall<I extends DescMessage, O extends DescMessage>(
  method: DescMethodUnary<I, O>,
  timeout?: number,
) {
  const latest = latestRequest()
  return (request: MessageInitShape<I>) =>
    latest(signal => transport.unary(method, request, { signal, timeout }))
}

/** The service takes every value as text. */
export const keyValues = (record: Record<string, unknown>) =>
  Object.entries(record)
    .filter(([, value]) => value !== undefined)
    .map(([k, value]) => ({ k, v: String(value) }))

export const credentials = (user: UserAccount) => keyValues(stationOwnerFields(user) ?? {})

/** What a question about one flight depends on besides its id. */
export const flightContext = (mode: MapMode, playback: Playback, user: UserAccount) => ({
  station: typeof mode === 'object' ? mode.sn : undefined,
  t: playback.enabled ? getPlaybackTimestamp(user, playback) : undefined,
})
