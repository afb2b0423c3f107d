import { renderHook } from '@testing-library/react'
import { useFurtherRows } from './useFurtherRows'

test('further rows are asked for once the user scrolls, and once for each end', () => {
  const load = jest.fn()
  const { result, rerender } = renderHook((count: number) => useFurtherRows(count, load), {
    initialProps: 15,
  })
  const list = () => result.current
  list().onEndReached() // a short list
  expect(load).not.toHaveBeenCalled()
  list().onScrollBeginDrag()
  list().onEndReached() // the sign of loading has made the list longer
  expect(load).toHaveBeenCalledTimes(1)
  rerender(30)
  list().onEndReached()
  list().onEndReached()
  expect(load).toHaveBeenCalledTimes(2)
  list().onScrollBeginDrag()
  list().onEndReached() // there may be new ones by now
  expect(load).toHaveBeenCalledTimes(3)
})
