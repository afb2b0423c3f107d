/*
 * Keeps the session counters and the record of first moments already reported, with the actions
 * around them. The reducer answers only the two session actions and firstMomentReported.
 * setAnalyticsHadFirst and analyticsLogEvent change no state: the saga listens for them, and
 * answers the first with firstMomentReported once the event is out. Times arrive inside the
 * actions, which keeps the reducer free of the clock.
 */
import type { RootState } from '@/store/state'
import type { AnalyticsEvent } from './analytics/attributionEvents'

/**
 * These keys define which moments exist. The type below and the check in the saga follow from
 * them, and the saga sends each under its key with first_ in front, so that name must be a known
 * AnalyticsEvent too.
 */
const hadFirst = {
  successful_search: false,
  bookmark_added: false,
  alert_set: false,
  flight_card_viewed: false,
  flight_page_viewed: false,
}
type FirstMoment = keyof typeof hadFirst

const initialState = {
  sessionIsFirst: true,
  sessionFirstTs: null as number | null,
  sessionCounter: 1, // number of the session that is starting
  sessionLastTs: null as number | null, // start of the session before
  hadFirst,
}
export type AnalyticsParams = typeof initialState

export const SET_ANALYTICS_HAD_FIRST = 'ANALYTICS/SET_ANALYTICS_HAD_FIRST'

export const sessionSetFirst = (now: number) => ({ type: 'ANALYTICS/SESSION_SET_FIRST', now }) as const
export const sessionIncreaseCounter = (now: number) =>
  ({ type: 'ANALYTICS/SESSION_INCREASE_COUNTER', now }) as const
export const setAnalyticsHadFirst = (first: FirstMoment, analyticsParams?: Record<string, unknown>) =>
  ({ type: SET_ANALYTICS_HAD_FIRST, first, analyticsParams }) as const
export const firstMomentReported = (item: FirstMoment) =>
  ({ type: 'ANALYTICS/ANALYTICS_HAD_FIRST_SUCCESS', item }) as const
export const analyticsLogEvent = (event: AnalyticsEvent, analyticsParams?: Record<string, unknown>) =>
  ({ type: 'ANALYTICS/ANALYTICS_LOG_EVENT', event, analyticsParams }) as const

type Action = ReturnType<typeof sessionSetFirst | typeof sessionIncreaseCounter | typeof firstMomentReported>

export function analyticsParams(state = initialState, action: Action): AnalyticsParams {
  switch (action.type) {
    case 'ANALYTICS/SESSION_SET_FIRST':
      return { ...state, sessionIsFirst: false, sessionFirstTs: action.now }
    case 'ANALYTICS/SESSION_INCREASE_COUNTER':
      // With the counter at 1, this gives 2 and stores the time of the action: the state then
      // describes the session after the one now starting.
      return { ...state, sessionCounter: state.sessionCounter + 1, sessionLastTs: action.now }
    case 'ANALYTICS/ANALYTICS_HAD_FIRST_SUCCESS':
      // A moment already marked is true and an unknown name is undefined, so both stop here. The
      // same object is returned, so subscribers see no change.
      if (state.hadFirst[action.item] !== false) return state
      return { ...state, hadFirst: { ...state.hadFirst, [action.item]: true } }
    default:
      return state
  }
}

export const getHadFirst = (state: RootState) => state.analyticsParams.hadFirst

/**
 * Interface merging adds this slice's part to the shared RootState, which is what lets getHadFirst
 * read it with its type.
 */
declare module '@/store/state' {
  interface RootState {
    analyticsParams: ReturnType<typeof analyticsParams>
  }
}
