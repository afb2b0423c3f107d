/*
 * Carries bookmark changes to the server. Saving waits for the id that the server assigns and only
 * then puts bookmarkSaved; deleting sends the id and puts nothing afterwards.
 */
import { call, put, select } from 'typed-redux-saga'
import { API_FAILED } from '@/api/http/errors'
import { httpClient } from '@/api/http/httpClient'
import { changing } from '@/api/http/upToDate'
import { url } from '@/api/http/url'
import type { Bookmark } from '@/contract/account'
import { bookmarkSaved, type deleteBookmark, selectUser, type setBookmark } from '@/core/userSlice'
import { crashReporter } from '@/platform/crashReporter'
import { takeEvery } from '@/store/effects'

/** The id that the server gives the bookmark. */
async function ajaxSetBookmark({ type, params, label }: Omit<Bookmark, 'id'>, token: string | undefined) {
  const body = { type, params, label }
  const request = httpClient.post<Bookmark['id']>(url.bookmarks, body, { params: { token } })
  // A valid id is one unbroken run of characters. A sentence fails because of its spaces, and a
  // missing id becomes an empty text, which fails too.
  const { data: id } = await changing(request)
  // A fault on the way comes as a text, too.
  if (!/^\S+$/.test(String(id ?? ''))) throw new Error(API_FAILED)
  return id
}

const ajaxDeleteBookmark = (id: string, token: string | undefined) =>
  changing(httpClient.delete(`${url.bookmarks}/${encodeURIComponent(id)}`, { params: { token } }))

function* saveBookmark({ bookmark }: ReturnType<typeof setBookmark>) {
  try {
    const { email, token } = yield* select(selectUser)
    const id = yield* call(ajaxSetBookmark, bookmark, token)
    // Read again because the user may have changed during the request: a bookmark saved for one
    // account must not show up in another.
    const current = yield* select(selectUser)
    if (current.email === email) yield* put(bookmarkSaved({ ...bookmark, id } as Bookmark))
  } catch (error) {
    // The failure is recorded and ends here, so no bookmarkSaved follows.
    crashReporter.recordError(error)
  }
}

function* removeBookmark({ bookmarkId }: ReturnType<typeof deleteBookmark>) {
  try {
    const { token } = yield* select(selectUser)
    yield* call(ajaxDeleteBookmark, bookmarkId, token)
  } catch {
    // The bookmark comes back with the next account answer.
  }
}

export function* bookmarksWatcherSaga() {
  yield* takeEvery('ACCOUNT/SET_BOOKMARK', saveBookmark)
  yield* takeEvery('ACCOUNT/DELETE_BOOKMARK', removeBookmark)
}
