/*
 * Checks how the about page and the blog answer links, and when a page is really downloaded. The
 * link cases call the answer functions directly. The download test runs the reducer and the saga
 * in a small store with a mocked request and clock, and its steps must keep their order, as each
 * builds on the entry left by the one before.
 */
import { applyMiddleware, combineReducers, legacy_createStore as createStore } from 'redux'
import createSagaMiddleware from 'redux-saga'
import { serverSettings } from '@/api/settings'
import { http } from '@/platform/http'
import type { RootState } from '@/store/state'
import { answerAboutLink, answerBlogLink } from './webLinks'
import { webSaga } from './webSaga'
import { fetchUrlContents, selectWebPage, web } from './webSlice'

const { webApi, webDomain, formerWebDomain } = serverSettings

/**
 * Functions cannot be compared by value, so any of them is written as 'map'.
 */
const answerOf = (answer: unknown) => (typeof answer === 'function' ? 'map' : answer)

// The columns are the address, the about page's answer and the blog's. Several rows carry the
// site's domain in the user info, the query or the path of another host, where it must not count.
test.each([
  [`${webApi}/about/team`, 'show', 'leave'],
  [`http://de.${webDomain}/about`, 'show', 'leave'],
  [`http://www.${formerWebDomain}/blog/article`, 'leave', 'show'],
  [`${webApi}/`, 'map', 'leave'],
  [`${webApi}/aboutness`, 'leave', 'leave'],
  [`${webApi}/flight/TP1356`, 'leave', 'map'],
  [`http://content.${webDomain}/about`, 'leave', 'leave'],
  ['http://www.tovren.localhost:9/blog', 'leave', 'leave'],
  [`https://www.${webDomain}@elsewhere.test/about`, 'leave', 'leave'],
  [`https://elsewhere.test/blog?from=www.${webDomain}/flight/TP1356`, 'leave', 'leave'],
  [`https://elsewhere.test/about/www.${webDomain}/`, 'leave', 'leave'],
  ['https://www.youtube.com/watch?v=1', 'load', 'leave'],
  ['https://youtube.com.elsewhere.test/about', 'leave', 'leave'],
])('%s is answered with %s in the about page and %s in the blog', (address, about, blog) => {
  expect([answerAboutLink(address), answerBlogLink(address)].map(answerOf)).toEqual([about, blog])
})

test('a page is downloaded once a day, or when the user asks for it', async () => {
  const get = jest.spyOn(http.plain, 'get')
  // The saga stamps downloads with this clock, so the first two both get an iat of 1000.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(1000)
  const effects = createSagaMiddleware()
  const store = createStore(combineReducers({ web }) as never, applyMiddleware(effects))
  effects.run(webSaga)

  async function ask(isForced?: boolean) {
    store.dispatch(fetchUrlContents(webApi, isForced))
    // The timer fires after the pending promise steps, when the mocked answer has reached the
    // state.
    await new Promise(resolve => setTimeout(resolve))
    return selectWebPage(webApi)(store.getState() as RootState)
  }
  // Serves a single request, so each expected download needs an answer of its own.
  const answer = (data: string) => get.mockResolvedValueOnce({ data, status: 200, config: {} })
  answer('first')
  expect(await ask()).toMatchObject({ contents: 'first', isFetching: false })
  expect(await ask()).toMatchObject({ contents: 'first', isFetching: false })
  answer('second')
  expect(await ask(true)).toMatchObject({ contents: 'second' })
  // One millisecond past 1000 + 86,400,000, so the copy is too old. The download fails, and the
  // old contents stay beside the error.
  clock.mockReturnValue(1001 + 86_400_000)
  get.mockRejectedValueOnce(new Error('offline'))
  expect(await ask()).toMatchObject({ contents: 'second', isFetching: false, error: 'offline' })
  // The first, the forced and the failed one; the second ask was met from the state.
  expect(get).toHaveBeenCalledTimes(3)
})
