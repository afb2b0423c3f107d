import type { DescMessage, DescMethodUnary, MessageInitShape } from '@bufbuild/protobuf'
import { type Credentials, stationOwnerFields } from '@/api/http/dataHost'
import { latestRequest } from '@/api/http/latestRequest'
import { serverSettings } from '@/api/settings'
import { liveTransport } from '@/platform/liveTransport'

export const MARKERS_LIVE_FETCH_INTERVAL = 5700
export const MARKERS_PLAYBACK_FETCH_INTERVAL = 10_000
/** Playback asks for positions this much older than the map's time. */
export const MARKERS_PLAYBACK_FETCH_TS_BUFFER = 1000

/** Whose aircraft the map shows: all, those of the account's fleet, or what one receiver hears. */
type LiveMode = 'live' | 'fleet-tracker' | { sn: string }

/** What the service has to know when the map shows past traffic. */
export interface PastTraffic {
  t: number // time on the map, milliseconds since 1970
  rate: number // how many times faster than real time the map runs
  playing: boolean
}

/** What the answer to any question depends on. */
export interface LiveContext {
  mode: LiveMode
  past?: PastTraffic
  user: Credentials
}

const transport = liveTransport.create(serverSettings.liveData)

const PATIENCE = 15_000

/**
 * A method of the live-data service, of which only the newest call stays pending. The service is told of a deadline;
 * without one the device alone gives up after a while.
 */
export function latestCall<I extends DescMessage, O extends DescMessage>(
  method: DescMethodUnary<I, O>,
  deadline?: number,
) {
  const latest = latestRequest()
  return (request: MessageInitShape<I>) =>
    latest(signal => transport.unary(method, request, { signal, timeout: deadline }), PATIENCE)
}

/** The service takes every value as text. */
export const keyValues = (record: Record<string, unknown>) =>
  Object.entries(record)
    .filter(([, value]) => value !== undefined)
    .map(([k, value]) => ({ k, v: String(value) }))

export const credentials = (user: Credentials) => keyValues(stationOwnerFields(user) ?? {})

/** What a question about one flight depends on besides its id. */
export const flightContext = ({ mode, past }: LiveContext) => ({
  station: typeof mode === 'object' ? mode.sn : undefined,
  t: past?.t,
})
