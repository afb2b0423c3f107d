/*
 * Runs useLoading, and keepAsking beneath it, on fake timers with a mocked request and the web
 * versions of the network and app state. By default the request fails, so a test that wants
 * answers sets them itself. Time moves by pass, which also lets settled promises reach the hook's
 * state.
 */
import { act, renderHook } from '@testing-library/react'
import { appState } from '@/platform/web/appState'
import { networkState } from '@/platform/web/networkState'
import { useLoading } from './useLoading'

/**
 * Null means the device cannot tell, which counts as online: a failure is then blamed on the
 * server.
 */
const online = { type: 'wifi', isConnected: true, isInternetReachable: null } as const
const offline = { type: 'none', isConnected: false, isInternetReachable: false } as const
const setNetwork = (state: typeof online | typeof offline) => act(async () => networkState.set(state))
/**
 * The async advance runs promise callbacks between timers. Even pass(0) is of use: it lets an
 * answer or a failure arrive.
 */
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))

let ask: jest.Mock<Promise<string>, [subject: string]>
const open = async (subject: string | false, period?: number) => {
  const hook = renderHook(props => useLoading(ask, props.subject, period), { initialProps: { subject } })
  await pass(0)
  return hook
}

// The network state is shared by the tests, so each begins by setting it online again.
beforeEach(async () => {
  jest.useFakeTimers()
  ask = jest.fn().mockRejectedValue(new Error('no answer'))
  await setNetwork(online)
})
afterEach(() => jest.useRealTimers())

test('a late answer never shows under another subject', async () => {
  const answers: Record<string, (answer: string) => void> = {}
  // Holds each request open under its subject, so that the test chooses the order of the answers.
  ask.mockImplementation(subject => new Promise(resolve => (answers[subject] = resolve)))
  const { result, rerender } = await open('A')
  rerender({ subject: 'B' })
  await act(async () => answers.A!('of A'))
  expect(result.current.answer).toBeUndefined()
  await act(async () => answers.B!('of B'))
  expect(result.current.answer).toBe('of B')
  // The hook remembers one subject at a time. B has taken the place, so A starts without an
  // answer.
  rerender({ subject: 'A' })
  expect(result.current.answer).toBeUndefined()
})

test('an answer is kept while it is not wanted, and asked for once', async () => {
  ask.mockResolvedValue('answer')
  const { result, rerender } = await open(false)
  expect(ask).not.toHaveBeenCalled()
  // Without a period an answer ends the asking. Passing false hides what is known but does not
  // clear it, so the second A finds it again.
  for (const subject of ['A', false, 'A'] as const) {
    rerender({ subject })
    await pass(3_600_000)
    expect(result.current.answer).toBe(subject ? 'answer' : undefined)
  }
  expect(ask).toHaveBeenCalledTimes(1)
})

test('what a server does not give is asked for again, ever more seldom', async () => {
  const { result } = await open('A')
  expect(result.current.problem).toBe('problemConnectingToServer')
  // The pauses double from 5 seconds: tries at 0, 5, 15 and 35 seconds make four, and the next is
  // due at 75.
  await pass(60_000)
  expect(ask).toHaveBeenCalledTimes(4)
  // The pause stops growing at 600 seconds, which gives 13 tries by now. One more such pause is
  // sure to contain the next.
  await pass(3_600_000)
  expect(ask.mock.calls.length).toBeLessThan(15)
  ask.mockResolvedValue('answer')
  await pass(600_000)
  expect(result.current).toMatchObject({ answer: 'answer', problem: undefined })
})

test('the return of the network or of the user is another try', async () => {
  await setNetwork(offline)
  const { result, unmount } = await open('A')
  expect(result.current.problem).toBe('noInternetConnection')
  await setNetwork(online)
  expect(ask).toHaveBeenCalledTimes(2)
  await setNetwork(online) // nothing new, and the server is what fails now
  expect(ask).toHaveBeenCalledTimes(2)

  // The timer that runs out in the background marks a try as due instead of sending it; the return
  // sends one.
  await act(async () => appState.set('background'))
  await pass(3_600_000)
  expect(ask).toHaveBeenCalledTimes(2)
  await act(async () => appState.set('active'))
  expect(ask).toHaveBeenCalledTimes(3)

  unmount()
  await pass(3_600_000)
  expect(ask).toHaveBeenCalledTimes(3)
})

test('a newer answer comes after each period; a failure takes nothing away', async () => {
  // After these two answers the mock falls back to failing. News of a failure has no answer field,
  // so merging it leaves "second" in place.
  ask.mockResolvedValueOnce('first').mockResolvedValueOnce('second')
  const { result } = await open('A', 60_000)
  expect(result.current.answer).toBe('first')
  await pass(60_000)
  expect(result.current.answer).toBe('second')
  await pass(60_000)
  expect(result.current).toMatchObject({ answer: 'second', problem: 'problemConnectingToServer' })
})

test('an answer that comes after a newer one is too late', async () => {
  let answerFirst = (_: string) => {}
  // The first request hangs. After 60 seconds of patience a second goes out, well before the
  // period of 600 seconds, and its answer makes the first one outdated.
  ask.mockReturnValueOnce(new Promise(resolve => (answerFirst = resolve))).mockResolvedValueOnce('second')
  const { result } = await open('A', 600_000)
  await pass(60_000)
  await act(async () => answerFirst('first'))
  expect(result.current.answer).toBe('second')
})

test('another try begins anew', async () => {
  const { result } = await open('A')
  ask.mockResolvedValue('answer')
  // The failure left a pause of 5 seconds. That pass(0) is enough shows that retry does not wait
  // for it.
  act(() => result.current.retry())
  expect(result.current.problem).toBeUndefined()
  await pass(0)
  expect(result.current.answer).toBe('answer')
})
