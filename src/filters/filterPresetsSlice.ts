import type { RootState } from '@/store/state'

// The parts of a map filter that differ from the default, group by group.
export type FilterPreset = Record<string, unknown>[]

export interface FilterSet {
  id: number | string | null // null until the server has stored it
  name: string
  filters: FilterPreset
}

const initialState = {
  sets: [] as FilterSet[],
  error: null as string | null,
  isFetching: true,
  isSaving: false,
  isLoading: true, // until a list has ever arrived
}

export const GET_FILTER_SET = 'FILTER_PRESETS/GET_FILTER_SET'
export const GET_FILTER_SET_SUCCESS = 'FILTER_PRESETS/GET_FILTER_SET_SUCCESS'
export const SAVE_FILTER_SET = 'FILTER_PRESETS/SAVE_FILTER_SET'
export const SAVE_FILTER_SET_FAILURE = 'FILTER_PRESETS/SAVE_FILTER_SET_FAILURE'
export const UPDATE_FILTER_SET = 'FILTER_PRESETS/UPDATE_FILTER_SET'
export const UPDATE_FILTER_SET_SUCCESS = 'FILTER_PRESETS/UPDATE_FILTER_SET_SUCCESS'
export const UPDATE_FILTER_SET_FAILURE = 'FILTER_PRESETS/UPDATE_FILTER_SET_FAILURE'
export const DELETE_FILTER_SET = 'FILTER_PRESETS/DELETE_FILTER_SET'
export const DELETE_FILTER_SET_SUCCESS = 'FILTER_PRESETS/DELETE_FILTER_SET_SUCCESS'

export const getFilterSets = () => ({ type: GET_FILTER_SET }) as const
export const filterSetsLoaded = (data: FilterSet[]) => ({ type: GET_FILTER_SET_SUCCESS, data }) as const
export const saveFilterSet = (fset: FilterSet) => ({ type: SAVE_FILTER_SET, fset }) as const
export const saveFilterSetFailed = (message: string) => ({ type: SAVE_FILTER_SET_FAILURE, message }) as const
export const updateFilterSet = (fset: FilterSet) => ({ type: UPDATE_FILTER_SET, fset }) as const
export const filterSetUpdated = (fset: FilterSet) => ({ type: UPDATE_FILTER_SET_SUCCESS, fset }) as const
export const updateFilterSetFailed = (message: string) =>
  ({ type: UPDATE_FILTER_SET_FAILURE, message }) as const
export const deleteFilterSet = (fset: FilterSet) => ({ type: DELETE_FILTER_SET, fset }) as const
export const filterSetDeleted = (id: FilterSet['id']) => ({ type: DELETE_FILTER_SET_SUCCESS, id }) as const

type Action = ReturnType<
  | typeof getFilterSets
  | typeof filterSetsLoaded
  | typeof saveFilterSet
  | typeof saveFilterSetFailed
  | typeof updateFilterSet
  | typeof filterSetUpdated
  | typeof updateFilterSetFailed
  | typeof filterSetDeleted
>

export function filterPresets(state = initialState, action: Action): typeof initialState {
  const idle = { ...state, error: null, isFetching: false, isSaving: false }

  switch (action.type) {
    case 'FILTER_PRESETS/GET_FILTER_SET':
      return { ...idle, isFetching: true }
    case 'FILTER_PRESETS/GET_FILTER_SET_SUCCESS':
      return { ...idle, sets: action.data, isLoading: false }
    case 'FILTER_PRESETS/SAVE_FILTER_SET':
    case 'FILTER_PRESETS/UPDATE_FILTER_SET':
      return { ...idle, isSaving: true }
    case 'FILTER_PRESETS/SAVE_FILTER_SET_FAILURE':
    case 'FILTER_PRESETS/UPDATE_FILTER_SET_FAILURE':
      return { ...idle, error: action.message }
    case 'FILTER_PRESETS/UPDATE_FILTER_SET_SUCCESS': {
      const { id, name, filters } = action.fset
      return { ...idle, sets: state.sets.map(set => (set.id === id ? { ...set, name, filters } : set)) }
    }
    case 'FILTER_PRESETS/DELETE_FILTER_SET_SUCCESS':
      return { ...idle, sets: state.sets.filter(set => set.id !== action.id) }
    default:
      return state
  }
}

declare module '@/store/state' {
  interface RootState {
    filterPresets: ReturnType<typeof filterPresets>
  }
}

export const selectFilterPresets = (state: Pick<RootState, 'filterPresets'>) => state.filterPresets
