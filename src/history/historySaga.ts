/*
 * Sends the requests for flight lists, info records and statistics to the server and puts what
 * becomes of them into the store. The three kinds share one generator, which reads token and
 * locale from the state, sends the request under a record name and ends in a loaded, dropped or
 * failed action. That closing action carries the request back, so that the reducer can lower the
 * count of waiting requests it raised at the start. Live updates of airport boards go their own
 * way and leave the store untouched when they fail.
 */
import { call, put, select } from 'typed-redux-saga'
import { isCancelled } from '@/api/http/errors'
import { selectLocale } from '@/core/settingsSlice'
import { selectUser } from '@/core/userSlice'
import { takeEvery } from '@/store/effects'
import type { RootState } from '@/store/state'
import { ajaxAirportLiveRequest, liveRowsOf } from './airportLiveRequest'
import { ajaxHistory, ajaxInfo, ajaxStatistics, cancelHistoryRequests, latestFor } from './historyRequest'
import {
  answerDropped,
  boardOf,
  type fetchHistory,
  type fetchInfo,
  type fetchStatistics,
  type HistoryState,
  heldList,
  historyFailed,
  historyLoaded,
  historyUpdated,
  infoFailed,
  infoLoaded,
  infoName,
  selectHistory,
  statisticsLoaded,
  type updateHistory,
} from './historySlice'

const selectAccess = (state: RootState) => ({ token: state.user.data.token, locale: selectLocale(state) })
type Access = ReturnType<typeof selectAccess>
type Loaded = ReturnType<typeof historyLoaded | typeof infoLoaded | typeof statisticsLoaded>

interface Question<Answer> {
  action: ReturnType<typeof fetchHistory | typeof fetchInfo | typeof fetchStatistics>
  /** Names what is asked for: a newer question about it takes this one's place. */
  record: string
  request(access: Access, signal: AbortSignal): Promise<Answer>
  /** Nothing for an answer that is not worth keeping. */
  loaded(answer: Answer, stored: HistoryState): Loaded | false
  /**
   * Chooses the flag that is raised: historyFailed sets errorHistory, infoFailed sets error.
   */
  failed: typeof historyFailed | typeof infoFailed
}

function* ask<Answer>({ action, record, request, loaded, failed }: Question<Answer>) {
  try {
    const access = yield* select(selectAccess)
    // A request that gives way to a newer one for the same record is rejected as cancelled, and
    // the catch below reports it as dropped, not as failed.
    const answer = yield* call(() => latestFor(record)(signal => request(access, signal)))
    // Read after the answer has come, not before: the lists may have been discarded or filled
    // while the request was under way.
    const stored = yield* select(selectHistory)
    // Both a discard and a `false` from loaded lead to answerDropped. Leaving out the action would
    // keep the request waiting for good.
    yield* put((!stored.discarded && loaded(answer, stored)) || answerDropped(action))
  } catch (error) {
    yield* put(isCancelled(error) ? answerDropped(action) : failed(action))
  }
}

function* loadHistory(action: ReturnType<typeof fetchHistory>) {
  const { key, query } = action
  const board = boardOf(key)
  // The record names neither timestamp nor filters, so a further page and a first page of the same
  // list replace each other while under way.
  yield* ask({
    action,
    record: `list/${key}/${query}`,
    request: ({ token, locale }, signal) => ajaxHistory(action, token, locale, signal),
    loaded(answer, state) {
      const isEmpty = Array.isArray(answer) // no body, which must not wipe out what is known
      if (isEmpty && heldList(state, key, query)) return false
      const list = isEmpty ? {} : answer
      // For a board the data is nested once more: departures of EGLL become { EGLL: { departures:
      // list } }, an airline's list { BAW: list }. The time goes along so that the reducer need
      // not read the clock.
      return historyLoaded({ [query]: board ? { [board]: list } : list }, action, Date.now())
    },
    failed: historyFailed,
  })
}

// An empty record says that nothing is known, which must not wipe out what is.
const tellsMore = (answer: object, stored?: object) => !stored || Object.keys(answer).length > 0

function* loadInfo(action: ReturnType<typeof fetchInfo>) {
  const name = infoName(action)
  yield* ask({
    action,
    record: `info/${action.key}/${name}`,
    request: ({ token, locale }, signal) => ajaxInfo(action, token, locale, signal),
    loaded: (answer, { info }) => tellsMore(answer, info[name]) && infoLoaded({ [name]: answer }, action),
    failed: infoFailed,
  })
}

function* loadStatistics(action: ReturnType<typeof fetchStatistics>) {
  const { key, query, lastPeriod } = action
  // The record leaves out lastPeriod: asking for another period replaces the request under way,
  // and its answer is stored in the same place.
  yield* ask({
    action,
    record: `statistics/${key}/${query}`,
    request: ({ token }, signal) => ajaxStatistics(key, query, token, lastPeriod, signal),
    loaded: (answer, { statistics }) =>
      tellsMore(answer, statistics[query]) && statisticsLoaded({ [query]: answer }, action),
    failed: infoFailed,
  })
}

function* updateBoard({ key, query }: ReturnType<typeof updateHistory>) {
  if (!query) return
  try {
    const { locale } = yield* select(selectAccess)
    const account = yield* select(selectUser)
    const { info } = yield* select(selectHistory)
    // Without a stored info record the limit is worked out from an empty object.
    const limit = liveRowsOf(info[query] ?? {})
    const table = yield* call(ajaxAirportLiveRequest, query, locale, account, limit)
    // An absent or empty table spreads to nothing, so its key is missing from the rows. Note the
    // pairing: dataFrom holds the arrivals, dataTo the departures.
    const rows = {
      ...(table.dataFrom?.length && { arrivals: table.dataFrom }),
      ...(table.dataTo?.length && { departures: table.dataTo }),
    }
    // Both directions are handed over, but the reducer applies just the one that `key` stands for.
    yield* put(historyUpdated(rows, query, key, Date.now()))
  } catch {
    // The board keeps its rows until the next update.
  }
}

export function* historySaga() {
  yield* takeEvery('HISTORY/FETCHING_DATA', loadHistory)
  yield* takeEvery('HISTORY/FETCHING_INFO', loadInfo)
  yield* takeEvery('HISTORY/FETCHING_STATISTICS', loadStatistics)
  yield* takeEvery('HISTORY/UPDATE_HISTORY_DATA', updateBoard)
  yield* takeEvery<{ type: 'HISTORY/DISCARD_DATA' }>('HISTORY/DISCARD_DATA', cancelHistoryRequests)
}
