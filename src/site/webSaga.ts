/*
 * Answers a request for a page with its contents or an error, and goes to the server only if there
 * is no copy, the copy is over a day old, or a refresh is forced.
 */
import { call, put, select } from 'typed-redux-saga'
import { http } from '@/platform/http'
import { takeEvery } from '@/store/effects'
import {
  FETCH_URL_CONTENTS,
  type fetchUrlContents,
  fetchUrlContentsFailed,
  fetchUrlContentsSuccess,
  selectWebPage,
} from './webSlice'

const DAY = 86_400_000 // milliseconds

/** The site leaves out its own header for the app. */
async function downloadPage(url: string) {
  const { data } = await http.plain.get(url, { headers: { 'mobile-app': 'true' } })
  return String(data)
}

function* loadPage({ url, forceRefresh }: ReturnType<typeof fetchUrlContents>) {
  const now = Date.now()
  // The reducer has already set isFetching for this request, so even a kept copy is put again
  // below, with its old iat, to clear it.
  const { contents, iat = 0 } = (yield* select(selectWebPage(url))) ?? {}
  try {
    if (contents === undefined || forceRefresh || now > iat + DAY)
      yield* put(fetchUrlContentsSuccess(url, yield* call(downloadPage, url), now))
    else yield* put(fetchUrlContentsSuccess(url, contents, iat))
  } catch (error) {
    yield* put(fetchUrlContentsFailed(url, (error as Error).message))
  }
}

export function* webSaga() {
  yield* takeEvery(FETCH_URL_CONTENTS, loadPage)
}
