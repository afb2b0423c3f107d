/*
 * Runs the saga in a store that holds only its own slice and watches what reaches the platform's
 * analytics.
 */
import { applyMiddleware, combineReducers, legacy_createStore as createStore } from 'redux'
import createSagaMiddleware from 'redux-saga'
import { analytics } from '@/platform/analytics'
import { analyticsParamsSaga } from './analyticsParamsSaga'
import { analyticsLogEvent, analyticsParams, setAnalyticsHadFirst } from './analyticsParamsSlice'

const logged = jest.spyOn(analytics, 'logEvent')

function start() {
  // The spy is shared by the tests, so calls from the test before are dropped; the new store below
  // starts with no moment reported.
  logged.mockReset()
  const effects = createSagaMiddleware()
  const store = createStore(combineReducers({ analyticsParams }) as never, applyMiddleware(effects))
  effects.run(analyticsParamsSaga)
  return store
}

test('a first moment is reported once in the life of the installation', () => {
  const store = start()
  store.dispatch(setAnalyticsHadFirst('bookmark_added'))
  // The saga has marked the moment by the time the first dispatch returns, so this one sends
  // nothing. The next one names a moment that the slice does not know and is ignored.
  store.dispatch(setAnalyticsHadFirst('bookmark_added'))
  store.dispatch(setAnalyticsHadFirst('nothing' as never))
  expect(logged.mock.calls).toEqual([['first_bookmark_added', undefined]])
})

test('a first moment that could not be sent is tried again', () => {
  const store = start()
  // Only the first send throws. The moment stays unmarked, so the second dispatch sends again,
  // which makes two calls.
  logged.mockImplementationOnce(() => {
    throw new Error('offline')
  })
  store.dispatch(setAnalyticsHadFirst('alert_set'))
  store.dispatch(setAnalyticsHadFirst('alert_set'))
  expect(logged).toHaveBeenCalledTimes(2)
})

test('values travel as text', () => {
  const store = start()
  store.dispatch(analyticsLogEvent('filter_applied', { count: 3, on: true, name: null }))
  const screen = { action: 'flightPage', label: 'Flight' }
  store.dispatch(setAnalyticsHadFirst('successful_search', { type: 'flight', screen }))
  // Null becomes "unknown", and of the screen entry only its action is sent, without the label.
  expect(logged.mock.calls).toEqual([
    ['filter_applied', { count: '3', on: 'true', name: 'unknown' }],
    ['first_successful_search', { item_type: 'flight', screen: 'flightPage' }],
  ])
})
