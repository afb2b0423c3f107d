/*
 * Keeps the list of followed flights, with the actions that change it and the reducer that applies
 * them. A uuid made at the moment of following identifies an entry in later actions, not its fid.
 * A refresh marks the list and its flights as fetching, then each answer settles one flight, and a
 * closing success or failure action settles the list.
 */
import type { FlightInfo } from '@/contract/flightInfo'
import { ids } from '@/platform/ids'
import type { RootState } from '@/store/state'

/** What is known of a followed flight: at first what its row told. */
export interface FollowedInfo extends Omit<FlightInfo, 'fid'> {
  /**
   * Loosened from FlightInfo: it may be missing, and may be a number.
   */
  fid?: number | string
}

export interface FollowedFlight {
  uuid: string
  fid: string
  flightNumber?: string
  info: FollowedInfo
  notify: boolean // false once the user has silenced it
  isFetching: boolean
}

const initialState = {
  data: [] as FollowedFlight[], // newest last
  isFetching: false,
  error: false,
  isUsed: false, // the user has followed a flight before
}

/**
 * The uuid is made here rather than in the reducer, which stays pure, and the saga finds the same
 * uuid in the action to name the notice.
 */
export const addFollowedFlight = (fid: string, flightNumber?: string, info?: FollowedInfo) =>
  ({
    type: 'FOLLOWED_FLIGHTS/ADD_FOLLOWED_FLIGHT',
    uuid: ids.timeBased(),
    fid,
    flightNumber,
    info,
  }) as const
export const removeFollowedFlight = (uuid: string) =>
  ({ type: 'FOLLOWED_FLIGHTS/REMOVE_FOLLOWED_FLIGHT', uuid }) as const
export const silenceFollowedFlight = (uuid: string) =>
  ({ type: 'FOLLOWED_FLIGHTS/SILENCE_FOLLOWED_FLIGHT', uuid }) as const
export const fetchFlightInfoSuccess = (uuid: string, info: FollowedInfo) =>
  ({ type: 'FOLLOWED_FLIGHTS/FETCH_FLIGHT_INFO_SUCCESS', uuid, info }) as const
export const unfollowAllFlights = () => ({ type: 'FOLLOWED_FLIGHTS/UNFOLLOW_ALL_FLIGHT' }) as const
export const updateFollowedFlights = () => ({ type: 'FOLLOWED_FLIGHTS/UPDATE_FOLLOWED_FLIGHTS' }) as const
export const followedFlightsUpdated = () =>
  ({ type: 'FOLLOWED_FLIGHTS/UPDATE_FOLLOWED_FLIGHTS_SUCCESS' }) as const
export const followedFlightsFailed = () =>
  ({ type: 'FOLLOWED_FLIGHTS/UPDATE_FOLLOWED_FLIGHTS_FAILURE' }) as const

type Action = ReturnType<
  | typeof addFollowedFlight
  | typeof removeFollowedFlight
  | typeof silenceFollowedFlight
  | typeof fetchFlightInfoSuccess
  | typeof unfollowAllFlights
  | typeof updateFollowedFlights
  | typeof followedFlightsUpdated
  | typeof followedFlightsFailed
>

export function followedFlights(state = initialState, action: Action): typeof initialState {
  // A uuid that is no longer in the list matches nothing, so a late answer does not bring back an
  // unfollowed flight.
  const changeOne = (uuid: string, change: Partial<FollowedFlight>) => ({
    ...state,
    data: state.data.map(flight => (flight.uuid === uuid ? { ...flight, ...change } : flight)),
  })
  const changeAll = (change: Partial<FollowedFlight>) => state.data.map(flight => ({ ...flight, ...change }))

  switch (action.type) {
    case 'FOLLOWED_FLIGHTS/ADD_FOLLOWED_FLIGHT': {
      const { uuid, fid, flightNumber, info = {} } = action
      // One match is enough to drop an entry: following fid 2 as TP1354 removes fid 1 with that
      // number.
      const others = state.data.filter(flight => flight.fid !== fid && flight.flightNumber !== flightNumber)
      const flight = { uuid, fid, flightNumber, info, notify: true, isFetching: false }
      // The new entry starts with notify set, even if the one it replaces was silenced.
      return { ...state, data: [...others, flight], isUsed: true }
    }
    case 'FOLLOWED_FLIGHTS/REMOVE_FOLLOWED_FLIGHT':
      return { ...state, data: state.data.filter(flight => flight.uuid !== action.uuid) }
    case 'FOLLOWED_FLIGHTS/SILENCE_FOLLOWED_FLIGHT':
      return changeOne(action.uuid, { notify: false })
    case 'FOLLOWED_FLIGHTS/FETCH_FLIGHT_INFO_SUCCESS':
      // Replaces the record as a whole. Whatever should survive from the old one must already be
      // in the new info.
      return changeOne(action.uuid, { info: action.info, isFetching: false })
    case 'FOLLOWED_FLIGHTS/UNFOLLOW_ALL_FLIGHT':
      // This resets isUsed too, unlike removing flights one by one.
      return initialState
    case 'FOLLOWED_FLIGHTS/UPDATE_FOLLOWED_FLIGHTS':
      return { ...state, data: changeAll({ isFetching: true }), isFetching: true, error: false }
    case 'FOLLOWED_FLIGHTS/UPDATE_FOLLOWED_FLIGHTS_SUCCESS':
      // The flags of the single flights were cleared as their answers came in.
      return { ...state, isFetching: false, error: false }
    case 'FOLLOWED_FLIGHTS/UPDATE_FOLLOWED_FLIGHTS_FAILURE':
      // Flights after the failed one got no answer, so their flags have to be cleared here.
      return { ...state, data: changeAll({ isFetching: false }), isFetching: false, error: true }
    default:
      return state
  }
}

/**
 * Declaration merging adds this slice to the shared state type and has no effect at run time.
 */
declare module '@/store/state' {
  interface RootState {
    followedFlights: ReturnType<typeof followedFlights>
  }
}

export const selectFollowedFlights = (state: Pick<RootState, 'followedFlights'>) => state.followedFlights
