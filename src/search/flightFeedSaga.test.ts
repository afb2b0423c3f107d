/*
 * Drives the real store through three answers in turn, with only the HTTP post replaced, and
 * checks the ids sent, the order of the rows and the error flag. Each step builds on the rows that
 * the one before left behind.
 */
import { httpClient } from '@/api/http/httpClient'
import { makeStore } from '@/app/store'
import type { FeedFlight } from '@/contract/flightInfo'
import { fetchFeed } from './flightFeedSlice'

const post = jest.spyOn(httpClient, 'post')
const answer = (data: unknown) => ({ data, status: 200, config: {} })
/**
 * The timer fires after the promise callbacks already waiting, so the saga can take the mocked
 * answer first.
 */
const settled = () => new Promise(resolve => setTimeout(resolve))

test('pages of a feed are put together, and what is shown outlives a fault', async () => {
  const { store } = makeStore()
  const feed = () => store.getState().flightFeed.mostTracked
  const ids = () => feed().data.map(({ fid }: FeedFlight) => fid)
  async function ask(body: unknown, refresh = false) {
    post.mockResolvedValueOnce(answer(body))
    store.dispatch(fetchFeed('mostTracked', refresh))
    await settled()
    return (post.mock.lastCall![1] as { params: object }).params
  }

  const first = [
    { fid: 1, order: 5 },
    { fid: 2, order: '9.7' },
  ]
  expect(await ask(first, true)).toEqual({ feed: 'mostTracked', locale: 'en', lastIds: '' })
  expect(ids()).toEqual([1, 2]) // in the server's order
  // Flight 1 replaces its older row. '9.7' counts as 9, so flight 2 ties with it and stays ahead.
  expect(
    await ask([
      { fid: 3, order: 7 },
      { fid: 1, order: 9 },
    ]),
  ).toMatchObject({ lastIds: '1,2' })
  expect(ids()).toEqual([2, 1, 3]) // by viewers

  await ask('Server Error')
  expect(ids()).toEqual([2, 1, 3])
  expect(feed()).toMatchObject({ isFetching: false, error: true })
})
