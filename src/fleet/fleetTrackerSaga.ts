/*
 * Polls the fleet's flights from the moment they are asked for until they are discarded, with the
 * saga of the fleet mode running beside it. A language change restarts the polling. Answers and
 * failures go to the slice as actions.
 */
import { call, cancel, delay, fork, put, select, take } from 'typed-redux-saga'
import { SET_LOCALE, selectLocale } from '@/core/settingsSlice'
import { untilInFront } from '@/loading/inFront'
import type { RootState } from '@/store/state'
import { fleetSize } from './fleet'
import { fleetModeSaga } from './fleetModeSaga'
import { ajaxFleetTracker } from './fleetTrackerRequest'
import { type fetchFleetTracker, fleetTrackerFailed, fleetTrackerLoaded } from './fleetTrackerSlice'

const untilComplete = 15_000
const afterwards = 60_000

/** Asks for the fleet's flights batch by batch: 0, 1, … up to the size of the fleet, and from the start. */
function* pollFlights() {
  let batch = 0
  let received = 0
  let interval = untilComplete
  for (;;) {
    try {
      const { user, mapCards } = yield* select((state: RootState) => state)
      const size = fleetSize(user.data.fleet)
      if (!size) return
      const locale = yield* select(selectLocale)
      const flights = yield* call(ajaxFleetTracker, batch, mapCards.playback, user.data, locale)
      if (!flights) return
      // Moves on only after an answer, so a failed batch is asked for again. For three aircraft:
      // 0, 1, 2, 3, 0.
      batch = batch < size ? batch + 1 : 0
      received += flights.length
      if (received > size) interval = afterwards
      yield* put(fleetTrackerLoaded(flights))
    } catch {
      yield* put(fleetTrackerFailed())
    }
    yield* delay(interval)
    yield* call(untilInFront)
  }
}

export function* fleetTrackerSaga() {
  yield* fork(fleetModeSaga)
  for (;;) {
    yield* take<ReturnType<typeof fetchFleetTracker>>('FLEETTRACKER/FETCHING_DATA')
    let isGoingOn = true
    while (isGoingOn) {
      const polling = yield* fork(pollFlights)
      // Waits here even when pollFlights has ended by itself, and a new fetch is not heard
      // meanwhile; that is why showFleet discards first.
      const { type } = yield* take(['FLEETTRACKER/DISCARD_DATA', SET_LOCALE])
      yield* cancel(polling)
      isGoingOn = type === SET_LOCALE // the flights come with texts: from the start, in the new language
    }
  }
}
