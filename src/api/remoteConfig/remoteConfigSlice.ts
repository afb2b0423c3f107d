/**
 * Holds the remote configuration in the store: a fetch empties the data and sets the flag, and its
 * outcome clears the flag again. The saga listens for the first action and puts one of the other
 * two.
 */
export const fetchRemoteConfig = () => ({ type: 'REMOTE_CONFIG/FETCHING_DATA' }) as const
export const remoteConfigLoaded = (data: unknown) =>
  ({ type: 'REMOTE_CONFIG/FETCHING_DATA_SUCCESS', data }) as const
export const remoteConfigFailed = () => ({ type: 'REMOTE_CONFIG/FETCHING_DATA_FAILURE' }) as const

/**
 * The literal types kept by `as const` let the switch narrow the action, so `data` can be read
 * only in the success case.
 */
type Action = ReturnType<typeof fetchRemoteConfig | typeof remoteConfigLoaded | typeof remoteConfigFailed>

const initialState = { data: [] as unknown, isFetching: false, error: false }

export function appRemoteConfig(state = initialState, action: Action): typeof initialState {
  switch (action.type) {
    case 'REMOTE_CONFIG/FETCHING_DATA':
      return { ...state, data: [], isFetching: true }
    case 'REMOTE_CONFIG/FETCHING_DATA_SUCCESS':
      return { ...state, data: action.data, isFetching: false }
    case 'REMOTE_CONFIG/FETCHING_DATA_FAILURE':
      return { ...state, isFetching: false, error: true }
    default:
      // Returning the same object tells the store that nothing changed.
      return state
  }
}

/**
 * Merges this slice into the shared state type, which follows the reducer's return type by itself.
 */
declare module '@/store/state' {
  interface RootState {
    appRemoteConfig: ReturnType<typeof appRemoteConfig>
  }
}
