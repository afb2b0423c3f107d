import { call, put, select } from 'typed-redux-saga'
import { selectUser } from '@/core/userSlice'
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

function* loadSets() {
  const user = yield* select(selectUser)
  try {
    const sets = yield* call(ajaxFilterSets, user)
    const { email } = yield* select(selectUser)
    if (email === user.email) yield* put(filterSetsLoaded(sets))
  } catch {
    yield* put(filterSetsFailed(t('errorConnectingServer')))
  }
}

function* saveSet({ fset }: ReturnType<typeof saveFilterSet>) {
  const problem = yield* call(ajaxSaveFilterSet, fset, yield* select(selectUser))
  // The server gives the new preset its id.
  yield* put(problem ? saveFilterSetFailed(problem) : getFilterSets())
}

function* updateSet({ fset }: ReturnType<typeof updateFilterSet>) {
  const problem = yield* call(ajaxUpdateFilterSet, fset, yield* select(selectUser))
  yield* put(problem ? updateFilterSetFailed(problem) : filterSetUpdated(fset))
}

function* deleteSet({ fset }: ReturnType<typeof deleteFilterSet>) {
  const problem = yield* call(ajaxDeleteFilterSet, fset, yield* select(selectUser))
  yield* put(problem ? saveFilterSetFailed(problem, fset.id) : filterSetDeleted(fset.id))
}

export function* filterSetsWatcherSaga() {
  yield* takeEvery<ReturnType<typeof getFilterSets>>('FILTER_PRESETS/GET_FILTER_SET', loadSets)
  yield* takeEvery('FILTER_PRESETS/SAVE_FILTER_SET', saveSet)
  yield* takeEvery('FILTER_PRESETS/UPDATE_FILTER_SET', updateSet)
  yield* takeEvery('FILTER_PRESETS/DELETE_FILTER_SET', deleteSet)
}
