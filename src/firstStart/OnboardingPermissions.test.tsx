/*
 * Runs the permissions page against a real settings reducer, with navigation mocked and the device
 * posing as iOS. It turns switches, presses the button twice and then compares the calls made and
 * the settings left behind.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { combineReducers, legacy_createStore as createStore, type Store } from 'redux'
import '@/ui/theme/register'
import { focusMap } from '@/core/navigation'
import { initialSettings, settings } from '@/core/settingsSlice'
import { permissions } from '@/platform/permissions'
import { push } from '@/platform/push'
import { bindStore } from '@/store/access'
import type { RootState } from '@/store/state'
import { OnboardingPermissions } from './OnboardingPermissions'

jest.mock('@/core/navigation', () => ({ focusMap: jest.fn() }))
// Object.create keeps the real device as prototype and shadows os alone, so everything else still
// comes from the real one.
jest.mock('@/platform/device', () => {
  const { device } = jest.requireActual('@/platform/device')
  return { device: Object.create(device, { os: { value: 'ios' } }) }
})

test('the first run ends on the map, with what the user has kept, whatever the prompts do', async () => {
  const store = createStore(combineReducers({ settings })) as never as Store<RootState>
  bindStore(store)
  // The rejection stands for a prompt that fails, which must not keep the user from the map.
  const ask = jest.spyOn(push, 'requestPermission').mockRejectedValue(new Error('no prompt'))
  const askForTracking = jest.spyOn(permissions, 'requestTracking')
  render(
    <Provider store={store}>
      <OnboardingPermissions />
    </Provider>,
  )
  const press = (name: string) => fireEvent.click(screen.getByRole('switch', { name }))
  // Tracking ends up off. Location goes off and on again, which moves it behind notifications in
  // the expected list.
  press('Tracking')
  press('Location')
  press('Location')
  const next = screen.getByRole('button', { name: 'Continue' })
  fireEvent.click(next)
  fireEvent.click(next)
  // Lets the pending promises of the submit settle before the counts are read.
  await act(async () => {})
  // One notification prompt despite two presses, no tracking prompt as it was turned off, and one
  // move to the map.
  expect([ask, askForTracking, jest.mocked(focusMap)].map(({ mock }) => mock.calls.length)).toEqual([1, 0, 1])
  expect(store.getState().settings).toEqual({
    ...initialSettings,
    privacyPolicyFirstTimeOpen: false,
    notificationsFirstTimeOpen: false,
    onboardingPermissions: ['notifications', 'location'],
    locationAllowed: true,
  })
})
