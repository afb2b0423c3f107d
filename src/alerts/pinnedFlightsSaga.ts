/*
 * Reloads the pinned flights one after another and stores those still worth showing. If one
 * request fails, nothing is replaced and the old flights stay.
 */
import { call, put, select } from 'typed-redux-saga'
import type { FlightInfo } from '@/contract/flightInfo'
import { selectLocale } from '@/core/settingsSlice'
import { selectUser } from '@/core/userSlice'
import { ajaxInfo } from '@/history/historyRequest'
import { takeLatest } from '@/store/effects'
import {
  type PinnedFlight,
  pinnedFlightsFailed,
  pinnedFlightsUpdated,
  selectPinnedFlights,
  type updatePinnedFlights,
} from './pinnedFlightsSlice'

const fourHours = 4 * 3600

// Flights that arrived long ago are not kept.
function* refresh() {
  try {
    const { token } = yield* select(selectUser)
    const locale = yield* select(selectLocale)
    const { data } = yield* select(selectPinnedFlights)
    const kept: Record<string, PinnedFlight> = {}
    for (const [id, pinned] of Object.entries(data)) {
      const flight: FlightInfo = yield* call(ajaxInfo, pinned, token, locale)
      // Both sides are in seconds. At 100000 the limit is 100000 - 14400 = 85600: an arrival at
      // 90000 is kept, one at 80000 is not. A missing arrival counts as 0 and drops the flight.
      if ((flight.arreu ?? 0) > Date.now() / 1000 - fourHours) kept[id] = { ...pinned, flight }
    }
    yield* put(pinnedFlightsUpdated(kept))
  } catch {
    yield* put(pinnedFlightsFailed())
  }
}

export function* pinnedFlightsWatcherSaga() {
  yield* takeLatest<ReturnType<typeof updatePinnedFlights>>('PINNED_FLIGHTS/UPDATE_PINNED_FLIGHTS', refresh)
}
