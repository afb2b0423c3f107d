/*
 * Runs the hook under fake timers and checks which answer it shows after a change of serial and
 * after failures. The tests decide themselves when an answer arrives, by kept resolvers or by
 * moving the clock.
 */
import { act, renderHook } from '@testing-library/react'
import { useStationAnswer } from './useStationAnswer'

jest.mock('@/loading/connection', () => ({ connectionProblem: async () => 'noInternetConnection' }))

/**
 * `ask` stays the same function between renders, since a new one would make the hook ask again.
 */
const open = (ask: (serial: string) => Promise<string>) =>
  renderHook(({ serial }) => useStationAnswer(serial, ask, 60_000), { initialProps: { serial: 'A' } })

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('a late answer never shows under the serial of another station', async () => {
  // The resolvers by serial, so that A can answer after the change to B.
  const answers: Record<string, (answer: string) => void> = {}
  const { result, rerender } = open(
    serial =>
      new Promise(resolve => {
        answers[serial] = resolve
      }),
  )
  rerender({ serial: 'B' })
  await act(async () => answers.A!('of A'))
  expect(result.current.answer).toBeUndefined()
  await act(async () => answers.B!('of B'))
  expect(result.current.answer).toBe('of B')
  rerender({ serial: 'A' })
  expect(result.current.answer).toBeUndefined()
})

test('a failure is told, and takes away nothing that was there', async () => {
  // One outcome for each request: a failure at the start, "first" after 60 seconds, a failure
  // after 120.
  const ask = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValueOnce('first')
  ask.mockRejectedValue(new Error('offline'))
  const { result } = open(ask)
  expect(result.current.problem).toBeUndefined()
  // An empty `act` lets the rejection and the lookup of its problem settle.
  await act(async () => {})
  expect(result.current).toMatchObject({ problem: 'noInternetConnection' })
  await act(() => jest.advanceTimersByTimeAsync(60_000))
  expect(result.current).toMatchObject({ answer: 'first', problem: undefined })
  await act(() => jest.advanceTimersByTimeAsync(60_000))
  expect(result.current.answer).toBe('first')
})
