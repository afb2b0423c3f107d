/*
 * Takes a sheet through closing, reopening and closing for good, on fake timers and with a fake
 * sheet component.
 */
import { act, render, screen } from '@testing-library/react'
import '@/ui/theme/register'
import { B2 } from '@/ui/text/Type'
import { BottomSheet } from './BottomSheet'

jest.mock('@gorhom/bottom-sheet', () => jest.requireActual('./systemSheet.fake'))
jest.useFakeTimers()

const onClose = jest.fn()
const card = (isOpen: boolean) => (
  <BottomSheet isOpen={isOpen} snapPoints={['50%']} onClose={onClose} onCloseRequest={() => {}}>
    <B2>Card</B2>
  </BottomSheet>
)
const pass = (time: number) => act(() => jest.advanceTimersByTime(time))

test('a sheet is gone once it has closed, and stays when it opens again meanwhile', () => {
  const { rerender } = render(card(true))
  rerender(card(false))
  pass(200)
  rerender(card(true))
  // Reopening after 200 of the 300 milliseconds has cleared the removal timer, so even a long wait
  // removes nothing.
  pass(1000)
  expect(screen.getByText('Card')).toBeTruthy()
  expect(onClose).not.toHaveBeenCalled()

  rerender(card(false))
  // One millisecond short of the default duration, the sheet must still be there.
  pass(299)
  expect(screen.getByText('Card')).toBeTruthy()
  pass(1)
  expect(screen.queryByText('Card')).toBeNull()
  expect(onClose).toHaveBeenCalledTimes(1)
})
