/*
 * Keeps a separate list of flights for each feed, with its loading state, and the actions that
 * change it. A fetch marks the list as loading; then a success replaces or extends its rows, or a
 * failure keeps them and sets the error flag. The reducer copies what it changes, so the lists can
 * all start from the same object.
 */
import type { FeedFlight } from '@/contract/flightInfo'

export type FeedName = 'mostTracked' | 'nearby' | 'map'

const emptyFeed = { data: [] as FeedFlight[], isFetching: false, error: false, iat: 0 }
type FlightFeedList = typeof emptyFeed

const initialState: Record<FeedName, FlightFeedList> = {
  mostTracked: emptyFeed,
  nearby: emptyFeed,
  map: emptyFeed,
}

// `refresh` asks for the first page, `ar` comes from the augmented-reality view.
export const fetchFeed = (feed: FeedName, refresh: boolean, ar = false) =>
  ({ type: 'FLIGHTFEED/FETCHING_DATA', feed, refresh, ar }) as const
export const feedLoaded = (answer: {
  data: FeedFlight[]
  feed: FeedName
  refresh: boolean
  ar: boolean
  iat: number
}) => ({ type: 'FLIGHTFEED/FETCHING_DATA_SUCCESS', ...answer }) as const
export const feedFailed = (feed: FeedName) => ({ type: 'FLIGHTFEED/FETCHING_DATA_FAILURE', feed }) as const
export const discardFeed = () => ({ type: 'FLIGHTFEED/DISCARD_DATA' }) as const

type Action = ReturnType<typeof fetchFeed | typeof feedLoaded | typeof feedFailed | typeof discardFeed>

function byOrder(feed: FeedName) {
  const direction = feed === 'mostTracked' ? -1 : 1
  // An order may be a number or a text, and its fraction is dropped. If either has no readable
  // number the difference is NaN, which becomes 0 and leaves the two as they stood.
  return (a: FeedFlight, b: FeedFlight) =>
    direction * (Number.parseInt(String(a.order), 10) - Number.parseInt(String(b.order), 10)) || 0
}

function nextPage(old: FeedFlight[], { data, feed, ar }: ReturnType<typeof feedLoaded>) {
  const updated = new Set(data.map(entry => entry.fid))
  // A flight that comes again leaves the old rows, so its new record wins.
  const merged = [...old.filter(entry => !updated.has(entry.fid)), ...data]
  // `merged` is a new array, so sorting it in place does not touch the state.
  return ar || !old.length ? merged : merged.sort(byOrder(feed))
}

export function flightFeed(state = initialState, action: Action): typeof initialState {
  switch (action.type) {
    case 'FLIGHTFEED/FETCHING_DATA': {
      const feed = state[action.feed]
      // A refresh clears the rows at once, but with `ar` they stay until the answer replaces them.
      const data = action.refresh && !action.ar ? [] : feed.data
      return { ...state, [action.feed]: { ...feed, data, isFetching: true, error: false } }
    }
    case 'FLIGHTFEED/FETCHING_DATA_SUCCESS': {
      const data = action.refresh ? action.data : nextPage(state[action.feed].data, action)
      return { ...state, [action.feed]: { data, isFetching: false, error: false, iat: action.iat } }
    }
    case 'FLIGHTFEED/FETCHING_DATA_FAILURE':
      return { ...state, [action.feed]: { ...state[action.feed], isFetching: false, error: true } }
    case 'FLIGHTFEED/DISCARD_DATA':
      return initialState
    default:
      return state
  }
}

declare module '@/store/state' {
  interface RootState {
    flightFeed: ReturnType<typeof flightFeed>
  }
}
