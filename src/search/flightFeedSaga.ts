/*
 * Answers a feed request with one call to the server. It reads the shown rows and the user's
 * context from the store, then reports a loaded page or a failure to the reducer.
 */
import { call, put, select } from 'typed-redux-saga'
import { selectLocale } from '@/core/settingsSlice'
import { takeEvery } from '@/store/effects'
import type { RootState } from '@/store/state'
import { ajaxFeedRequest } from './flightFeedRequest'
import { type FeedName, feedFailed, feedLoaded, type fetchFeed } from './flightFeedSlice'

const selectRequest = (state: RootState, feed: FeedName) => ({
  shown: state.flightFeed[feed].data,
  locale: selectLocale(state),
  position: feed === 'nearby' ? state.settings.location : undefined,
  user: state.user.data,
})

function* loadFeed({ feed, refresh, ar }: ReturnType<typeof fetchFeed>) {
  // Taken before the request, so `iat` tells when the asking began, not when the answer came.
  const iat = Date.now()
  try {
    const { shown, locale, position, user } = yield* select(selectRequest, feed)
    // Shown flights 1 and 2 give '1,2'.
    const lastIds = refresh ? '' : shown.map(({ fid }) => fid).join()
    const data = yield* call(ajaxFeedRequest, { feed, lastIds, position, ar }, locale, user)
    yield* put(feedLoaded({ data, feed, refresh, ar, iat }))
  } catch {
    yield* put(feedFailed(feed))
  }
}

export function* flightFeedSaga() {
  yield* takeEvery('FLIGHTFEED/FETCHING_DATA', loadFeed)
}
