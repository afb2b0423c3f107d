/*
 * Runs the provider and `usePopup` together, pressing buttons by their text as a user would.
 * `Page` hands the hook's result to the tests through a shared variable, which each test gets
 * afresh from the render before it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { links } from '@/platform/links'
import '@/ui/theme/register'
import { PopupProvider } from './PopupProvider'
import { type PopupApi, usePopup } from './usePopup'

let popups: PopupApi
const Page = () => {
  popups = usePopup()
  return null
}
const press = async (label: string) => {
  await act(async () => fireEvent.click(screen.getByText(label)))
}

beforeEach(() => {
  render(
    <PopupProvider>
      <Page />
    </PopupProvider>,
  )
})

test.each([
  ['Ok', true],
  ['Cancel', false],
])('a question answers its caller: %s gives %s', async (label, answer) => {
  // The promise is wrapped in an object because an async function that returned it bare would wait
  // for the answer, which comes only with the press below.
  const answered = await act(async () => ({ promise: popups.openDialog({ title: 'Sure?' }) }))
  await press(label)
  await expect(answered.promise).resolves.toBe(answer)
  expect(screen.queryByText('Sure?')).toBeNull()
})

test('a question that another popup replaces is answered with no', async () => {
  const onClose = jest.fn()
  const first = await act(async () => ({ promise: popups.openDialog({ title: 'First' }) }))
  await act(() => popups.openAlert({ title: 'Second', onClose }))
  // Already settled when the second popup opened, before any button was pressed.
  await expect(first.promise).resolves.toBe(false)
  await press('Close')
  expect(onClose).toHaveBeenCalledTimes(1)
})

test('the notice of a refused permission leads to the system settings', async () => {
  const open = jest.spyOn(links, 'openAppSettings')
  // Chooses the text with a link; the real value is put back by `restoreAllMocks` below.
  jest.replaceProperty(links, 'hasAppSettings', true)
  await act(async () => popups.openPermissionDeniedAlert('location', 'camera'))
  // The translated names are joined with a slash.
  expect(screen.getByText('Location/Camera access was denied')).toBeTruthy()
  await press('App Settings')
  expect(open).toHaveBeenCalledTimes(1)
  jest.restoreAllMocks()
})

test('a browser has no settings to open, so the notice tells where they are', async () => {
  // Here `hasAppSettings` keeps its own value, which the text without a link depends on.
  await act(async () => popups.openPermissionDeniedAlert('location'))
  expect(screen.queryByRole('link')).toBeNull()
  expect(screen.getByText(/browser's settings for this page and enable Location permission/)).toBeTruthy()
})
