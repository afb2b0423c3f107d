/*
 * Drives the provider as a screen would: it opens sheets through the context, presses their
 * buttons and lets the timers run out. The tests pin down the order of answers: a row's own
 * `onPress` at once, the caller's `onAction` only after the slide.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { useContext } from 'react'
import '@/ui/theme/register'
import { ActionSheetContext, ActionSheetProvider } from './ActionSheetProvider'

jest.mock('@gorhom/bottom-sheet', () => jest.requireActual('@/ui/sheets/systemSheet.fake'))
jest.useFakeTimers()

/**
 * Set anew whenever `Screen` is drawn, so a test reads the current value after each step.
 */
let sheets: React.ContextType<typeof ActionSheetContext>
const Screen = () => {
  sheets = useContext(ActionSheetContext)
  return null
}
const onAction = jest.fn()
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }))
/**
 * Has to outlast the fake sheet's slide, or `onAction` would not have been called yet.
 */
const slideAway = () => act(() => jest.advanceTimersByTime(300))

beforeEach(() => {
  onAction.mockClear()
  render(
    <ActionSheetProvider>
      <Screen />
    </ActionSheetProvider>,
  )
})

test('a row answers at once by itself and after the slide to the caller of the sheet', () => {
  // `flight` is a field of the caller's own: `onPress` does not get it, but `onAction` receives
  // the whole entry.
  const row = { action: 'share', label: 'Share', flight: 7, onPress: jest.fn() }
  act(() => sheets.openActionSheet('multi', { actions: [row], onAction }))
  press('Share')
  expect(row.onPress).toHaveBeenCalledWith({ action: 'share', label: 'Share' })
  expect(onAction).not.toHaveBeenCalled()
  slideAway()
  expect(onAction.mock.calls).toEqual([[row]])
  expect(sheets.isActionSheetOpen).toBe(false)
})

test('a sheet that a row opens stays, and each sheet answers its own caller', () => {
  const answered = jest.fn()
  // Runs while the first sheet is still leaving, so the question must become a second sheet and
  // not new content of the first.
  const ask = () => sheets.openActionSheet('single', { title: 'Sure?', onAction: answered })
  act(() => sheets.openActionSheet('multi', { actions: [{ action: 'delete', onPress: ask }], onAction }))
  press('delete')
  slideAway()
  expect(onAction.mock.calls).toEqual([[expect.objectContaining({ action: 'delete' })]])
  expect(answered).not.toHaveBeenCalled()
  press('Ok')
  slideAway()
  expect(answered.mock.calls).toEqual([[{ action: 'positive' }]])
})

test('a question can only be agreed to once its confirmation is ticked', () => {
  act(() => sheets.openActionSheet('single', { confirmation: 'I know', onAction }))
  // The button is disabled here, so the click must neither close the sheet nor answer.
  press('Ok')
  slideAway()
  expect(onAction).not.toHaveBeenCalled()
  fireEvent.click(screen.getByRole('checkbox', { name: 'I know' }))
  press('Ok')
  slideAway()
  expect(onAction).toHaveBeenCalledWith({ action: 'positive' })
})
