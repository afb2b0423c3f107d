/*
 * Drives the snackbar through its context with fake timers, so the countdown can be checked to the
 * millisecond. The setup shows and closes an empty message first, so that the lazily loaded bar is
 * there when a test begins.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import '@/ui/theme/register'
import { type SnackbarApi, SnackbarProvider, useSnackbar } from './SnackbarProvider'

jest.useFakeTimers()

let snackbar: SnackbarApi
const Page = () => {
  snackbar = useSnackbar()
  return null
}
/**
 * The status layer stays mounted while no bar shows, so this gives an empty string then instead of
 * throwing.
 */
const shown = () => screen.getByRole('status').textContent
const closeButton = () => screen.queryByLabelText('Close')
const pass = (time: number) => act(() => jest.advanceTimersByTime(time))

beforeEach(async () => {
  render(
    <SnackbarProvider>
      <Page />
    </SnackbarProvider>,
  )
  await act(async () => snackbar.show({})) // the bar's code comes with the first message
  act(() => snackbar.close())
})

test('a message goes by itself after its time, which a newer message does not extend', () => {
  act(() => snackbar.show({ text: 'First', timeout: true }))
  pass(2000)
  act(() => snackbar.show({ text: 'Second', timeout: 3000 }))
  // `true` also means 3000, so the first timer runs on: 2000 + 999 = 2999, one short of the end.
  pass(999)
  expect(shown()).toBe('Second')
  pass(1)
  expect(shown()).toBe('')
})

test('a message without a time can always be closed', () => {
  act(() => snackbar.show({ text: 'Stays' }))
  pass(60_000)
  // The button is there although `closable` was not given, since no timeout is set.
  fireEvent.click(closeButton()!)
  expect(shown()).toBe('')
})

test('a message of progress turns into one of success', () => {
  // An update changes the fields but does not open the bar.
  act(() => snackbar.update({ text: 'Nobody sees this' }))
  expect(shown()).toBe('')
  act(() => snackbar.show({ text: 'Saving', loading: true, closable: true }))
  // The loader takes the button's place in spite of `closable`.
  expect(closeButton()).toBeNull()
  // The timeout goes from undefined to 3000, so the countdown starts with this update.
  act(() => snackbar.update({ text: 'Saved', loading: false, checked: true, timeout: 3000 }))
  expect(shown()).toBe('Saved')
  pass(3000)
  expect(shown()).toBe('')
})

test('only the bar takes touches', () => {
  act(() => snackbar.show({ text: 'Saved' }))
  const layer = screen.getByRole('status')
  expect(getComputedStyle(layer).pointerEvents).toBe('none')
  expect(getComputedStyle(layer.firstElementChild!).pointerEvents).toBe('auto')
})
