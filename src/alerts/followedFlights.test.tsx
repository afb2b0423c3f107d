/*
 * Runs the real reducers and saga in a Redux store, with the server request, the permission and
 * the platform's notices mocked. A new store is built and bound before each test, so no followed
 * flights carry over. A small extra reducer catches the last dialog, whose button the tests then
 * press themselves. Time is faked, so settle has to be called before the effects of an action can
 * be checked.
 */
import { act, renderHook } from '@testing-library/react'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { applyMiddleware, combineReducers, legacy_createStore as createStore } from 'redux'
import createSagaMiddleware from 'redux-saga'
import type { AlertRecord } from '@/core/alert'
import { setLocale, settings } from '@/core/settingsSlice'
import { user } from '@/core/userSlice'
import { ajaxInfo } from '@/history/historyRequest'
import { loadLanguage } from '@/i18n/i18n'
import { followNotice } from '@/platform/followNotice'
import { bindStore, dispatch, getState } from '@/store/access'
import { followedFlightsSaga } from './followedFlightsSaga'
import {
  addFollowedFlight,
  type FollowedInfo,
  followedFlights,
  updateFollowedFlights,
} from './followedFlightsSlice'
import { useFollowFlight } from './useFollowFlight'

jest.mock('@/history/historyRequest')
jest.mock('@/i18n/languages/de', () => ({ de: { unfollow: 'Entfolgen' } }))
jest.mock('@/core/permissions', () => ({ hasNotificationPermission: async () => true }))
jest.mock('@/platform/followNotice', () => ({
  followNotice: {
    configure: jest.fn(),
    launchNotification: jest.fn(),
    stopNotification: jest.fn(),
    updateSettings: jest.fn(),
  },
}))
const server = jest.mocked(ajaxInfo)
const notice = jest.mocked(followNotice)

let dialog: AlertRecord | undefined
/**
 * The state stays as it is: the reducer only serves to catch the alert as it passes.
 */
function alert(state = null, action: { type: string; alert?: AlertRecord }) {
  if (action.type === 'MAPCARDS/SHOW_ALERT') dialog = action.alert
  return state
}

beforeEach(() => {
  dialog = undefined
  const effects = createSagaMiddleware()
  const reducer = combineReducers({ followedFlights, settings, user, alert })
  bindStore(createStore(reducer as never, applyMiddleware(effects)) as never)
  // A saga can only run once its middleware is mounted, so the store has to be created first.
  effects.run(followedFlightsSaga)
})

const followed = () => getState().followedFlights.data
/**
 * The async variant also lets pending promises resolve between timers, and act applies the React
 * updates that follow.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(100))
jest.useFakeTimers()

test('the first follow is explained, each has a notice, and one of the same number replaces the last', async () => {
  const store = { getState, dispatch, subscribe: () => () => {} }
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store as never}>{children}</Provider>
  )
  // Renders the hook anew on each call, so that toggle works with the flights followed at that
  // moment.
  const control = (fid: string) =>
    renderHook(() => useFollowFlight(fid, 'TP1354'), { wrapper }).result.current

  control('1').toggle({ acr: 'CS-TNX' })
  expect([dialog?.title, followed()]).toEqual(['Follow flight TP1354?', []])
  dialog?.primaryButtonOnPress?.()
  await settle()
  expect(dialog?.title).toBe("You're now following flight TP1354")
  const [first] = followed()
  expect(notice.launchNotification.mock.calls[0]!.slice(0, 2)).toEqual([first!.uuid, { acr: 'CS-TNX' }])

  // The fid differs but the number is again TP1354, so the reducer drops flight 1 and the saga
  // cancels its notice.
  control('2').toggle({})
  await settle()
  expect(followed().map(({ fid }) => fid)).toEqual(['2'])
  expect(notice.stopNotification).toHaveBeenLastCalledWith(first!.uuid)

  control('2').toggle({})
  expect([dialog?.title, followed().length]).toEqual(['Unfollow flight TP1354?', 1])
  dialog?.primaryButtonOnPress?.()
  expect(followed()).toEqual([])
})

test('a refresh drops what landed long ago and keeps what an answer lacks', async () => {
  const landed = (ts: number): FollowedInfo => ({ status: 'landed', statusLabel: { ts } })
  // The two ages lie on either side of the limit: landed 14,401 seconds ago is dropped before any
  // request, 14,400 is still asked for.
  const flights: [fid: string, info: FollowedInfo][] = [
    ['old', landed(-14_401)],
    ['flying', { acr: 'CS-TNX', progress: 40 }],
    ['landed by now', {}],
    ['no answer', landed(-14_400)],
    ['not asked for', { progress: 7 }],
  ]
  for (const [fid, info] of flights) dispatch(addFollowedFlight(fid, fid, info))
  // The answers are used up in list order. The third one fails and ends the refresh, so the last
  // flight is never requested and keeps its record.
  server
    .mockResolvedValueOnce({ acr: '', live: true })
    .mockResolvedValueOnce(landed(-20_000))
    .mockRejectedValueOnce(new Error())
  dispatch(updateFollowedFlights())
  await settle()
  expect(server.mock.calls.map(([{ query }]) => query)).toEqual(['flying', 'landed by now', 'no answer'])
  // The empty acr of the answer does not replace CS-TNX, whereas the progress of 40 is not carried
  // over.
  expect(followed().map(({ fid, info }) => [fid, info])).toEqual([
    ['flying', { acr: 'CS-TNX', live: true }],
    flights[3],
    flights[4],
  ])
  expect(getState().followedFlights).toMatchObject({ isFetching: false, error: true })
})

test('notices change their language once its texts are there', async () => {
  // Nothing is followed yet, so the saga returns before it loads a language or touches the
  // notices.
  dispatch(setLocale('de'))
  await settle()
  expect(notice.updateSettings).not.toHaveBeenCalled()
  dispatch(addFollowedFlight('1', 'TP1354'))
  dispatch(setLocale('de'))
  await settle()
  const [{ locale, texts }] = notice.updateSettings.mock.lastCall!
  expect([locale, texts.unfollow]).toEqual(['de', 'Entfolgen'])
  // The loaded language outlives the store of this test, so English is put back.
  await loadLanguage('en')
})
