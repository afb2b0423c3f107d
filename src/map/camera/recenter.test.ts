/*
 * Presses the recenter button against mocked permissions and position and checks where the map
 * goes, which alert opens and what the settings keep. `press` sets the system's answers afresh,
 * calls `mapCenterBtn` and hands back what came of it, while the one store carries its settings
 * from press to press.
 */
import { httpClient } from '@/api/http/httpClient'
import { makeStore } from '@/app/store'
import { setLocationAllowed } from '@/core/settingsSlice'
import { permissions } from '@/platform/permissions'
import { position } from '@/platform/position'
import { bindStore } from '@/store/access'
import type { PopupApi } from '@/ui/popups/usePopup'
import { mapCenterBtn } from './recenter'

jest.mock('@/platform/permissions')
jest.mock('@/platform/position')
jest.mock('@/platform/dialogs')

jest.useFakeTimers()
for (const method of ['get', 'post'] as const) jest.spyOn(httpClient, method).mockResolvedValue({} as never)

const { store } = makeStore()
bindStore(store)
const here = { latitude: 52.5, longitude: 13.4, altitude: null }
const location = () => {
  const { locationAllowed, location } = store.getState().settings
  return { locationAllowed, lat: location.lat }
}

/** Presses the button that shows the user's position; `wish` is the answer to the app's own question. */
async function press(wish: boolean, permission: 'granted' | 'denied' | 'unanswered') {
  jest.mocked(permissions.hasPosition).mockResolvedValue(false)
  jest.mocked(permissions.requestPosition).mockResolvedValue(permission)
  jest.mocked(position.getCurrentPosition).mockResolvedValue({ coords: here, timestamp: 1 } as never)
  const mapController = jest.fn()
  const refused = jest.fn()
  const popup = {
    openAlert: ({ onClose }: { onClose?: () => void }) => onClose?.(),
    openLocationDisabledAlert: async () => wish,
    openPermissionDeniedAlert: refused,
  } as unknown as PopupApi
  mapCenterBtn({ mapController, popup, onCentered: () => {} })
  // The async variant lets promises settle between the fake timers; a plain advance would leave
  // the awaited answers pending.
  await jest.advanceTimersByTimeAsync(150)
  // The second argument of the first call is the position; it is undefined when the map was not
  // moved.
  return [mapController.mock.calls[0]?.[1], refused.mock.calls]
}

test('the map goes to the user only after a yes to the app and to the system', async () => {
  const unknown = location()
  expect(await press(false, 'granted')).toEqual([undefined, []])
  expect(await press(true, 'denied')).toEqual([undefined, [['location']]])
  expect(await press(true, 'unanswered')).toEqual([undefined, []])
  // Neither a no to the app nor one to the system, nor a question left open, may change the
  // settings.
  expect(location()).toEqual(unknown)
  expect(await press(true, 'granted')).toEqual([here, []])
  expect(location()).toEqual({ locationAllowed: true, lat: 52.5 })
})

test('a permission taken back in the settings of the system is noticed', async () => {
  // The app holds the permission as given while the system says no: the setting goes off, and
  // unlike above no alert opens.
  store.dispatch(setLocationAllowed(true))
  expect(await press(true, 'denied')).toEqual([undefined, []])
  expect(location().locationAllowed).toBe(false)
})
