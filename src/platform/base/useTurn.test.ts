/*
 * Runs three hooks against the one queue they share, with fake timers, to check who shows and when
 * a place is freed.
 */
import { act, renderHook } from '@testing-library/react'
import { useTurn } from './useTurn'

jest.useFakeTimers()

const show = () => renderHook(({ isWanted }) => useTurn(isWanted, 600), { initialProps: { isWanted: true } })
const pass = (time: number) => act(() => jest.advanceTimersByTime(time))

test('the next one shows once the last has gone, and what is no longer wanted gives up its place', () => {
  const [first, second, third] = [show(), show(), show()]
  const shown = () => [first, second, third].map(({ result }) => result.current.hasTurn)
  expect(shown()).toEqual([true, false, false])

  // The second only waits, so it leaves the queue at once; the first was showing and keeps its
  // place until it is told gone.
  second.rerender({ isWanted: false })
  first.rerender({ isWanted: false })
  expect(shown()).toEqual([false, false, false])
  // Wanted again, the first joins the queue anew behind the third, so freeing its old place gives
  // the third the turn.
  first.rerender({ isWanted: true }) // while it still fades away
  act(() => first.result.current.tellGone())
  expect(shown()).toEqual([false, false, true])

  // An unmounted component cannot tell that it has gone, so its place is held for the full 600 ms:
  // not free at 599, free one later.
  third.unmount()
  pass(599)
  expect(first.result.current.hasTurn).toBe(false)
  pass(1)
  expect(first.result.current.hasTurn).toBe(true)
})
