/*
 * Keeps a user's filter presets in the Redux store, with the state of the requests that load,
 * save, change and delete them. The action creators describe a request or its outcome, and the
 * reducer sends nothing itself. A request raises isFetching or isSaving or adds an id to deleting;
 * its outcome lowers that again and brings presets or a message. Saving has no success action of
 * its own here: its flag falls with the next action whose result is built on idle, such as an
 * arriving list. An account status with another e-mail starts the slice afresh.
 */
import type { FilterSet as StoredSet } from '@/contract/filterSets'
import type { accountStatusLoaded } from '@/core/userSlice'
import type { RootState } from '@/store/state'

/** A preset. Without an id the server has not stored it yet. */
export interface FilterSet extends Omit<StoredSet, 'id'> {
  /**
   * Omit has to drop the stored id first, because an extending interface may narrow an inherited
   * member but not widen it to null.
   */
  id: StoredSet['id'] | null
}

/**
 * Both isFetching and isLoading start as true, so a screen drawn before the first request already
 * counts as waiting. The casts give the empty values their real types, which FilterPresetsState
 * takes over.
 */
const initialState = {
  sets: [] as FilterSet[],
  owner: null as string | null, // whose presets they are, by e-mail
  error: null as string | null, // what the user is told of the last request
  isFetching: true,
  isSaving: false,
  isLoading: true, // until a list has ever arrived
  deleting: [] as FilterSet['id'][],
}
export type FilterPresetsState = typeof initialState

const GET_FILTER_SET = 'FILTER_PRESETS/GET_FILTER_SET'
const GET_FILTER_SET_SUCCESS = 'FILTER_PRESETS/GET_FILTER_SET_SUCCESS'
const GET_FILTER_SET_FAILURE = 'FILTER_PRESETS/GET_FILTER_SET_FAILURE'
const SAVE_FILTER_SET = 'FILTER_PRESETS/SAVE_FILTER_SET'
const SAVE_FILTER_SET_FAILURE = 'FILTER_PRESETS/SAVE_FILTER_SET_FAILURE'
const UPDATE_FILTER_SET = 'FILTER_PRESETS/UPDATE_FILTER_SET'
const UPDATE_FILTER_SET_SUCCESS = 'FILTER_PRESETS/UPDATE_FILTER_SET_SUCCESS'
const UPDATE_FILTER_SET_FAILURE = 'FILTER_PRESETS/UPDATE_FILTER_SET_FAILURE'
const DELETE_FILTER_SET = 'FILTER_PRESETS/DELETE_FILTER_SET'
const DELETE_FILTER_SET_SUCCESS = 'FILTER_PRESETS/DELETE_FILTER_SET_SUCCESS'

export const getFilterSets = () => ({ type: GET_FILTER_SET }) as const
export const filterSetsLoaded = (data: FilterSet[]) => ({ type: GET_FILTER_SET_SUCCESS, data }) as const
export const filterSetsFailed = (message: string) => ({ type: GET_FILTER_SET_FAILURE, message }) as const
export const saveFilterSet = (fset: FilterSet) => ({ type: SAVE_FILTER_SET, fset }) as const
// A failed deletion also names the preset, which stays.
export const saveFilterSetFailed = (message: string, id?: FilterSet['id']) =>
  ({ type: SAVE_FILTER_SET_FAILURE, message, id }) as const
export const updateFilterSet = (fset: FilterSet) => ({ type: UPDATE_FILTER_SET, fset }) as const
export const filterSetUpdated = (fset: FilterSet) => ({ type: UPDATE_FILTER_SET_SUCCESS, fset }) as const
export const updateFilterSetFailed = (message: string) =>
  ({ type: UPDATE_FILTER_SET_FAILURE, message }) as const
export const deleteFilterSet = (fset: FilterSet) => ({ type: DELETE_FILTER_SET, fset }) as const
export const filterSetDeleted = (id: FilterSet['id']) => ({ type: DELETE_FILTER_SET_SUCCESS, id }) as const

type Action = ReturnType<
  | typeof getFilterSets
  | typeof filterSetsLoaded
  | typeof filterSetsFailed
  | typeof saveFilterSet
  | typeof saveFilterSetFailed
  | typeof updateFilterSet
  | typeof filterSetUpdated
  | typeof updateFilterSetFailed
  | typeof deleteFilterSet
  | typeof filterSetDeleted
  | typeof accountStatusLoaded
>

/** What an earlier visit left: nothing of it is under way any more. */
export const restoreFilterPresets = (stored: FilterPresetsState): FilterPresetsState => ({
  ...stored,
  error: null,
  isSaving: false,
  deleting: [],
})

export function filterPresets(state = initialState, action: Action): FilterPresetsState {
  // The base for results that end or replace a request: no message and neither flag, while
  // deleting stays as it was.
  const idle = { ...state, error: null, isFetching: false, isSaving: false }
  // With deleting at [7, 9], id 7 leaves [9]. A failed save passes no id, and undefined matches no
  // entry, so running deletions stay listed.
  const stillDeleting = (id?: FilterSet['id']) => state.deleting.filter(other => other !== id)

  switch (action.type) {
    case 'FILTER_PRESETS/GET_FILTER_SET':
      return { ...idle, isFetching: true }
    case 'FILTER_PRESETS/GET_FILTER_SET_SUCCESS':
      return { ...idle, sets: action.data, isLoading: false }
    case 'FILTER_PRESETS/GET_FILTER_SET_FAILURE':
      // Spreads state instead of idle, so a failed fetch leaves a running save marked. isLoading
      // also stays true if no list has arrived yet.
      return { ...state, error: action.message, isFetching: false }
    case 'FILTER_PRESETS/SAVE_FILTER_SET':
    case 'FILTER_PRESETS/UPDATE_FILTER_SET':
      return { ...idle, isSaving: true }
    case 'FILTER_PRESETS/SAVE_FILTER_SET_FAILURE':
      return { ...idle, error: action.message, deleting: stillDeleting(action.id) }
    case 'FILTER_PRESETS/UPDATE_FILTER_SET_FAILURE':
      return { ...idle, error: action.message }
    case 'FILTER_PRESETS/UPDATE_FILTER_SET_SUCCESS': {
      const { id, name, filters } = action.fset
      // Takes over name and filters alone; the other fields keep the values already in the list.
      // An id that is not in the list changes no preset.
      return { ...idle, sets: state.sets.map(set => (set.id === id ? { ...set, name, filters } : set)) }
    }
    case 'FILTER_PRESETS/DELETE_FILTER_SET':
      // The preset stays in sets until the deletion succeeds, so a failure has nothing to put
      // back.
      return { ...state, error: null, deleting: [...state.deleting, action.fset.id] }
    case 'FILTER_PRESETS/DELETE_FILTER_SET_SUCCESS':
      return {
        ...idle,
        sets: state.sets.filter(set => set.id !== action.id),
        deleting: stillDeleting(action.id),
      }
    case 'ACCOUNT/FETCHING_STATUS_SUCCESS': {
      // With owner A, a status without an e-mail or with A returns the same state object, and B
      // gives an empty list owned by B. The first sign-in, with owner still null, resets in the
      // same way.
      const { email } = action.user
      // They outlast a sign-out, but not another user.
      return !email || email === state.owner ? state : { ...initialState, owner: email }
    }
    default:
      return state
  }
}

/**
 * Merges the slice into RootState for the type checker alone; the reducer must really be mounted
 * under the key filterPresets.
 */
declare module '@/store/state' {
  interface RootState {
    filterPresets: ReturnType<typeof filterPresets>
  }
}

export const selectFilterPresets = (state: Pick<RootState, 'filterPresets'>) => state.filterPresets
