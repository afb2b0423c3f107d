/*
 * Drives the location prompt with a mocked permission request and checks what the user sees after
 * a yes and after a no. The alert dialog is rendered beside the prompt, because a refusal travels
 * through the store and shows up there and not in the prompt itself.
 */
import '@/ui/theme/register'
import { act, fireEvent, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { combineReducers, legacy_createStore as createStore } from 'redux'
import { AppAlertDialog } from '@/app/AppAlertDialog'
import { mapCards } from '@/map/mapCardsSlice'
import { records } from '@/platform/base/recorder'
import { links } from '@/platform/links'
import { bindStore } from '@/store/access'
import { EnableLocation } from './EnableLocation'
import { hasLocationPermission } from './permissions'
import { settings } from './settingsSlice'

jest.mock('./permissions')

async function enable(allowed: boolean) {
  jest.mocked(hasLocationPermission).mockResolvedValue(allowed)
  const onChange = jest.fn()
  const store = createStore(combineReducers({ settings, mapCards }))
  // The prompt dispatches through the store access module and not through the provider, so the
  // same store has to be bound there as well.
  bindStore(store as never)
  render(
    <Provider store={store}>
      <EnableLocation onChange={onChange} />
      <AppAlertDialog />
    </Provider>,
  )
  // The press handler waits for the permission answer; the async act lets the dispatches and
  // onChange finish before the checks.
  await act(async () => fireEvent.click(screen.getByText('Enable location')))
  expect(onChange.mock.calls).toEqual([[allowed]])
}

test('goes away once the position may be used', async () => {
  await enable(true)
  expect(document.body.textContent).toBe('')
})

test('a refusal is told, with the way to the settings', async () => {
  jest.replaceProperty(links, 'hasAppSettings', true)
  await enable(false)
  expect(screen.getByRole('alertdialog').textContent).toContain('Location access was denied')
  fireEvent.keyDown(screen.getByRole('link', { name: 'App Settings' }), { key: 'Enter' })
  expect(records('link')).toMatchObject([{ name: 'settings' }])
  // A refusal leaves locationAllowed false, so the prompt stays for another try.
  expect(screen.getByText('Enable location')).toBeTruthy()
})
