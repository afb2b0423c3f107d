/*
 * Carries out the preset actions: the watcher starts a worker for each, which asks the server and
 * puts the outcome into the store. Every worker reads the user before its request and passes that
 * user to putFor, which compares it with the user at the time of the answer. A failed list arrives
 * as an exception, a failed change as a returned text.
 */
import type { Action } from 'redux'
import { call, put, select } from 'typed-redux-saga'
import { selectUser, type UserAccount } from '@/core/userSlice'
import { t } from '@/i18n/i18n'
import { takeEvery } from '@/store/effects'
import {
  ajaxDeleteFilterSet,
  ajaxFilterSets,
  ajaxSaveFilterSet,
  ajaxUpdateFilterSet,
} from './filterPresetsRequest'
import {
  type deleteFilterSet,
  filterSetDeleted,
  filterSetsFailed,
  filterSetsLoaded,
  filterSetUpdated,
  getFilterSets,
  type saveFilterSet,
  saveFilterSetFailed,
  type updateFilterSet,
  updateFilterSetFailed,
} from './filterPresetsSlice'

/** Takes what came of a request, unless the next user of the device has signed in meanwhile. */
function* putFor({ email }: UserAccount, action: Action) {
  const current = yield* select(selectUser)
  // If ana asked and another account is signed in when the answer comes, it is dropped. With no
  // email in the store at all it is still taken.
  if (!current.email || current.email === email) yield* put(action)
}

function* loadSets() {
  const user = yield* select(selectUser)
  try {
    // The try also covers the request itself, so any error while loading ends as a message instead
    // of stopping the worker.
    yield* putFor(user, filterSetsLoaded(yield* call(ajaxFilterSets, user)))
  } catch {
    yield* putFor(user, filterSetsFailed(t('errorConnectingServer')))
  }
}

function* saveSet({ fset }: ReturnType<typeof saveFilterSet>) {
  const user = yield* select(selectUser)
  const problem = yield* call(ajaxSaveFilterSet, fset, user)
  // The server gives the new preset its id.
  yield* putFor(user, problem ? saveFilterSetFailed(problem) : getFilterSets())
}

function* updateSet({ fset }: ReturnType<typeof updateFilterSet>) {
  const user = yield* select(selectUser)
  const problem = yield* call(ajaxUpdateFilterSet, fset, user)
  // The server gives nothing new here, so the preset that was sent goes into the store without
  // loading the list again.
  yield* putFor(user, problem ? updateFilterSetFailed(problem) : filterSetUpdated(fset))
}

function* deleteSet({ fset }: ReturnType<typeof deleteFilterSet>) {
  const user = yield* select(selectUser)
  const problem = yield* call(ajaxDeleteFilterSet, fset, user)
  // A failed delete shares the action of a failed save, and the id tells which preset it was
  // about.
  yield* putFor(user, problem ? saveFilterSetFailed(problem, fset.id) : filterSetDeleted(fset.id))
}

/**
 * The names of the actions are written out here and must match those of the slice, or the action
 * starts no request.
 */
export function* filterSetsWatcherSaga() {
  yield* takeEvery<ReturnType<typeof getFilterSets>>('FILTER_PRESETS/GET_FILTER_SET', loadSets)
  yield* takeEvery('FILTER_PRESETS/SAVE_FILTER_SET', saveSet)
  yield* takeEvery('FILTER_PRESETS/UPDATE_FILTER_SET', updateSet)
  yield* takeEvery('FILTER_PRESETS/DELETE_FILTER_SET', deleteSet)
}
