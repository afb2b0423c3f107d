/*
 * Plays the hints through on a real store, going into full-screen mode halfway, and checks which
 * hint is current after each step and what the settings keep in the end.
 */
import { makeStore } from '@/app/store'
import { toggleUXHide } from '@/map/mapCardsSlice'
import { bindStore, dispatch, getState } from '@/store/access'
import { finishTip, selectCurrentTip } from './tips'

const current = () => selectCurrentTip(getState())

test('the tour goes on after the full-screen mode, and is over for good', () => {
  bindStore(makeStore().store)
  expect(current()).toBe('recenterMap')
  finishTip('recenterMap')
  dispatch(toggleUXHide(true, false))
  expect(current()).toBe('exitFullscreen')
  finishTip('exitFullscreen')
  expect(current()).toBeUndefined()
  dispatch(toggleUXHide(false, false))
  expect(current()).toBe('filtersButton')
  finishTip('filtersButton')
  finishTip('mapSettings')
  expect(current()).toBeUndefined()
  // Finishing the last tip turns the whole tour's record into true, while a single tip stays under
  // its own id.
  expect(getState().settings.checkedTips).toEqual({
    global: { exitFullscreen: true },
    'startup-map-tour': true,
  })
})
