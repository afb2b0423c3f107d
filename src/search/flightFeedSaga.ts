import { call, put, select } from 'typed-redux-saga'
import { getAffectiveLocale } from '@/i18n/locale'
import { takeEvery } from '@/store/effects'
import type { RootState } from '@/store/state'
import { ajaxFeedRequest } from './flightFeedRequest'
import { type FeedName, feedFailed, feedLoaded, type fetchFeed } from './flightFeedSlice'

const selectRequest = ({ flightFeed, settings, user }: RootState, feed: FeedName) => ({
  shown: flightFeed[feed].data,
  locale: getAffectiveLocale(settings.locale),
  position: feed === 'nearby' ? settings.location : undefined,
  user: user.data,
})

function* loadFeed({ feed, refresh, ar }: ReturnType<typeof fetchFeed>) {
  const iat = Date.now()
  try {
    const { shown, locale, position, user } = yield* select(selectRequest, feed)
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
