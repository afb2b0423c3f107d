/*
 * Listens for searches by name, asks the matching service and puts the answer back into the search
 * slice. For both kinds a newer request cancels the one still running.
 */
import { call, put, select } from 'typed-redux-saga'
import { getAirportInfo } from '@/api/reference/airports'
import { selectUser } from '@/core/userSlice'
import { takeLatest } from '@/store/effects'
import { ajaxSearchLiveFlight } from './liveLookupRequest'
import {
  airportFound,
  type checkAirport,
  liveFlightFound,
  liveFlightNotFound,
  type searchLiveFlight,
} from './searchSlice'

function* findLiveFlight({ search }: ReturnType<typeof searchLiveFlight>) {
  const user = yield* select(selectUser)
  const { id } = yield* call(ajaxSearchLiveFlight, search.query, user)
  // The text '22' becomes the number 22. An id that does not start with a number becomes 0, the
  // value `checkLive` has when nothing is asked.
  yield* put(id ? liveFlightFound(Number.parseInt(String(id), 10) || 0) : liveFlightNotFound(search))
}

function* findAirport({ id }: ReturnType<typeof checkAirport>) {
  try {
    yield* put(airportFound(yield* call(getAirportInfo, id)))
  } catch {
    // The map stays where it is.
  }
}

/** Finds what the map is asked to show by name. */
export function* searchSaga() {
  yield* takeLatest('SEARCH/SEARCH_LIVE_FLIGHT', findLiveFlight)
  yield* takeLatest('SEARCH/CHECK_AIRPORT', findAirport)
}
