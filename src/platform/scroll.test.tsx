/*
 * Tests the web scroll views in a simulated page: which events count as the user's drag, and when
 * a pull at the top refreshes a list. Time is faked, so the pause that ends a drag can be walked
 * through in steps.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { FlatList, ScrollView } from './scroll'

StyleSheet.configure({ themes: { light: {}, dark: {} } as never, settings: { adaptiveThemes: true } })

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('the user scrolling begins and ends a drag, the app scrolling does not', () => {
  const events: string[] = []
  render(
    <ScrollView
      testID="list"
      onScrollBeginDrag={() => events.push('begin')}
      onScrollEndDrag={() => events.push('end')}
      onMomentumScrollEnd={() => events.push('rest')}
    />,
  )
  const list = screen.getByTestId('list')
  fireEvent.scroll(list)
  // Neither a bare scroll event nor a sideways wheel on a vertical list begins a drag.
  fireEvent.wheel(list, { deltaX: 40 })
  expect(events).toEqual([])

  fireEvent.wheel(list, { deltaY: 40 })
  jest.advanceTimersByTime(100)
  // This scroll comes 100 ms after the wheel and prolongs the drag: at 200 ms it still lasts, and
  // at 300 ms, 200 after the last movement, it has ended.
  fireEvent.scroll(list)
  jest.advanceTimersByTime(100)
  expect(events).toEqual(['begin'])
  jest.advanceTimersByTime(100)
  expect(events).toEqual(['begin', 'end', 'rest'])
})

test('pulling a list down far enough from its top refreshes it', () => {
  const refresh = jest.fn()
  const list = (refreshing: boolean) => (
    <FlatList
      testID="list"
      data={[1]}
      renderItem={() => <View />}
      refreshing={refreshing}
      onRefresh={refresh}
    />
  )
  const { rerender } = render(list(false))
  const node = screen.getByTestId('list')
  const pull = (distance: number) => {
    fireEvent.mouseDown(node, { clientY: 10 })
    fireEvent.mouseMove(node, { clientY: 10 + distance })
    fireEvent.mouseUp(node)
  }
  // The threshold is 80 pixels: 79 do nothing.
  pull(79)
  expect(refresh).not.toHaveBeenCalled()
  pull(80)
  // Wheel turns add up: two of 50 pass the threshold together and make the second refresh.
  fireEvent.wheel(node, { deltaY: -50 })
  fireEvent.wheel(node, { deltaY: -50 })
  expect(refresh).toHaveBeenCalledTimes(2)

  rerender(list(true))
  // Throws when no spinner is shown, so the query is itself a check.
  screen.getByRole('progressbar')
  pull(100)
  // Off the top a pull does not refresh either, even when no refresh is running; the count stays
  // at 2.
  node.scrollTop = 30
  act(() => rerender(list(false)))
  pull(100)
  expect(refresh).toHaveBeenCalledTimes(2)
})
