import { call, put, race, select, take } from 'typed-redux-saga'
import { ajaxFlightCard } from '@/api/live/flightRequest'
import type { FlightAnswer } from '@/api/parsers/serverFlight'
import { selectLocale } from '@/core/settingsSlice'
import { takeLatest } from '@/store/effects'
import type { RootState } from '@/store/state'
import { selectLiveContext } from './liveContext'
import { type CardMarker, type fetchFlightCard, flightCardFailed, flightCardLoaded } from './mapCardsSlice'

const flightIdOf = (marker: CardMarker) => ('data' in marker ? marker.data.id : marker.id)

function* requestFlightCard({ marker }: ReturnType<typeof fetchFlightCard>) {
  try {
    const fid = String(flightIdOf(marker))
    const context = yield* select(selectLiveContext)
    const locale = yield* select(selectLocale)
    const flight: FlightAnswer = yield* call(ajaxFlightCard, fid, context, locale)
    const selected = yield* select((state: RootState) => state.mapFilters.filters.flightid)
    // What the marker told stays on the card when the service knows no more, or another flight is selected now.
    if (flight.fid && selected === Number.parseInt(fid, 10)) yield* put(flightCardLoaded(flight))
    else yield* put(flightCardFailed())
  } catch {
    yield* put(flightCardFailed())
  }
}

/** The flight may be gone before its record comes: the card has closed, though the flight is still looked for. */
function* loadFlightCard(action: ReturnType<typeof fetchFlightCard>) {
  const { closed } = yield* race({
    answer: call(requestFlightCard, action),
    closed: take('MAPCARDS/DISCARD_FLIGHT_CARD'),
  })
  if (closed) yield* put(flightCardFailed())
}

export function* mapCardsSaga() {
  yield* takeLatest('MAPCARDS/FETCHING_FLIGHT_CARD', loadFlightCard)
}
