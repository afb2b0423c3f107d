/*
 * Keeps the live board of an airport up to date by polling. A fetch action starts the loop and a
 * later one replaces it. Each round reads the state, asks the server if that is due, then pauses
 * and waits until the app is in front.
 */
import { call, delay, put, select } from 'typed-redux-saga'
import { selectLocale } from '@/core/settingsSlice'
import { selectUser } from '@/core/userSlice'
import { ajaxAirportLiveRequest, liveRowsOf } from '@/history/airportLiveRequest'
import { untilInFront } from '@/loading/inFront'
import {
  AIRPORT_LIVE_ERROR_LIMIT,
  airportLiveFailed,
  airportLiveLoaded,
  type fetchAirportLive,
  type LiveAirport,
  repeatFetchingAirportLive,
  selectAirportLive,
} from '@/map/airportLiveSlice'
import { takeLatest } from '@/store/effects'

const pause = 20_000

function* updateBoard(airport: LiveAirport) {
  yield* put(repeatFetchingAirportLive())
  const user = yield* select(selectUser)
  const locale = yield* select(selectLocale)
  const board = yield* call(ajaxAirportLiveRequest, airport.icao, locale, user, liveRowsOf(airport))
  yield* put(airportLiveLoaded(board, airport))
}

// Asks while the panel shows, waits while it is hidden, and ends once it has no airport any more.
function* pollBoard(_action: ReturnType<typeof fetchAirportLive>) {
  for (;;) {
    // Read anew in each round, because the airport, its visibility and the error count can change
    // during the pause.
    const { airport, error, isVisible } = yield* select(selectAirportLive)
    try {
      if (airport && isVisible && error < AIRPORT_LIVE_ERROR_LIMIT) yield* updateBoard(airport)
    } catch {
      // A failure is reported to the slice and the loop goes on, so the next round tries again
      // until the limit is reached.
      yield* put(airportLiveFailed(airport))
    }
    yield* delay(pause)
    yield* call(untilInFront)
    if (!airport) return
  }
}

export function* airportLiveSaga() {
  yield* takeLatest('AIRPORTLIVE/FETCHING_DATA', pollBoard)
}
