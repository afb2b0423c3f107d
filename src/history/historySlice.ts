/*
 * Keeps the server's answers about flight lists, info and statistics in one redux state, together
 * with the actions that change it. A fetch raises the shared flags and a count for its own
 * request; the loaded, failed or dropped action that follows carries the request back, so that the
 * count falls and the answer finds its place. Entries of `data` are found by query alone, and the
 * key tells whether one holds two airport boards or a single list. Further pages are joined to the
 * stored rows at one end, while live updates replace rows where they stand.
 */
import type { BoardAnswer, FlightListAnswer, LiveBoardRow } from '@/contract/flightLists'
import type { RootState } from '@/store/state'
import { findObjDiff } from './findObjDiff'
import type { HistoryRow } from './historyRow'

// How often an airport board that shows is brought up to date, and how long a row counts as fresh.
export const UPDATE_HISTORY_INTERVAL = 30_000

// What is asked about: departures and arrivals of an airport, an airline, a flight number, a registration,
// an airport itself, a callsign.
export type HistoryKey = 'aporgic' | 'apdstic' | 'alic' | 'fnia' | 'acr' | 'airports' | 'cs'
type BoardKey = 'aporgic' | 'apdstic'
type BoardName = 'departures' | 'arrivals'

// Runs from its latest row to its earliest.
export interface HistoryList extends Omit<HistoryAnswer, 'list'> {
  list: HistoryRow[]
}
/**
 * Either board may be missing, since departures and arrivals are asked for separately.
 */
export type AirportBoards = Partial<Record<BoardName, HistoryList>>
export type HistoryAnswer = Partial<FlightListAnswer & BoardAnswer>

/**
 * finishLoadingEarlier is the number of rows that the last earlier page of a board brought, 0
 * after another list answer, and false once a new request starts.
 */
const initialState = {
  data: {} as Record<string, HistoryList | AirportBoards>,
  info: {} as Record<string, object>, // as the server answered; `infoName` tells the keys
  statistics: {} as Record<string, object>,
  discarded: false, // answers that arrive now are dropped
  isFetching: false,
  error: false,
  errorHistory: false,
  requests: {} as Record<string, { waiting: number; hasFailed: boolean }>,
  finishLoadingEarlier: false as number | false,
}
export type HistoryState = typeof initialState

interface HistoryPage {
  /** Where the page begins; the first one has none. */
  timestamp?: number | false
  /** The page lies after that time, not before it. */
  scheduled?: boolean
  filters?: Record<string, unknown> | null
  /** Brings the known rows up to date. */
  isUpdate?: boolean
}

/**
 * Without a page there is no timestamp, and the answer is taken as the first page.
 */
export const fetchHistory = (key: HistoryKey, query: string, page: HistoryPage = {}) =>
  ({ type: 'HISTORY/FETCHING_DATA', key, query, ...page }) as const
export const fetchInfo = (key: HistoryKey, query: string, fid: number | string | null = null) =>
  ({ type: 'HISTORY/FETCHING_INFO', key, query, fid }) as const
export const fetchStatistics = (key: HistoryKey, query: string, lastPeriod: number | null = null) =>
  ({ type: 'HISTORY/FETCHING_STATISTICS', key, query, lastPeriod }) as const
export const discardHistory = (query: string) => ({ type: 'HISTORY/DISCARD_HISTORY', query }) as const
/**
 * Empties the lists alone; info and statistics stay, unlike with discardHistory, which clears all
 * three for one query.
 */
export const discardHistoryAllData = () => ({ type: 'HISTORY/DISCARD_ALL_DATA' }) as const
export const updateHistory = (key: BoardKey, query: string) =>
  ({ type: 'HISTORY/UPDATE_HISTORY_DATA', key, query }) as const

/** Flights of many days share a number, and all blocked flights one: each has a record of its own. */
export const infoName = ({ query, fid }: Pick<ReturnType<typeof fetchInfo>, 'query' | 'fid'>) =>
  fid ? `${query}/${fid}` : query

type Request = ReturnType<typeof fetchHistory | typeof fetchInfo | typeof fetchStatistics>
/**
 * Names a request for counting: info for fnia, BA1 and fid 12 becomes
 * HISTORY/FETCHING_INFO/fnia/BA1/12. Timestamp, filters and lastPeriod are left out, so a further
 * page is counted under the same name as the first. That lets a screen follow its pages by the
 * first request.
 */
const nameOf = (request: Request) =>
  `${request.type}/${request.key}/${'fid' in request ? infoName(request) : request.query}`

export const historyLoaded = (
  data: Record<string, HistoryAnswer | Partial<Record<BoardName, HistoryAnswer>>>,
  action: ReturnType<typeof fetchHistory>,
  now: number,
) => ({ type: 'HISTORY/FETCHING_DATA_SUCCESS', data, action, now }) as const
export const infoLoaded = (data: Record<string, object>, action: ReturnType<typeof fetchInfo>) =>
  ({ type: 'HISTORY/FETCHING_INFO_SUCCESS', data, action }) as const
export const statisticsLoaded = (data: Record<string, object>, action: ReturnType<typeof fetchStatistics>) =>
  ({ type: 'HISTORY/FETCHING_STATISTICS_SUCCESS', data, action }) as const
/**
 * Used for info and for statistics, and raises `error`. Failed lists have their own action and
 * flag, although the type here speaks of data.
 */
export const infoFailed = (request: Request) => ({ type: 'HISTORY/FETCHING_DATA_FAILURE', request }) as const
export const historyFailed = (request: Request) =>
  ({ type: 'HISTORY/FETCHING_HISTORY_DATA_FAILURE', request }) as const
/**
 * Ends a request without storing its answer. The type still ends in SUCCESS, and the error flags
 * are cleared.
 */
export const answerDropped = (request: Request) => ({ type: 'HISTORY/DISCARDED_SUCCESS', request }) as const
export const historyUpdated = (
  data: Partial<Record<BoardName, LiveBoardRow[]>>,
  airport: string,
  tabKey: BoardKey,
  now: number,
) => ({ type: 'HISTORY/UPDATE_HISTORY_DATA_SUCCESS', data, airport, tabKey, now }) as const

type Action = ReturnType<
  | typeof fetchHistory
  | typeof fetchInfo
  | typeof fetchStatistics
  | typeof discardHistory
  | typeof discardHistoryAllData
  | typeof historyLoaded
  | typeof infoLoaded
  | typeof statisticsLoaded
  | typeof infoFailed
  | typeof historyFailed
  | typeof answerDropped
  | typeof historyUpdated
>

/**
 * Undefined means that the entry is a plain list and not a pair of boards; the reducer and
 * heldList choose the shape by it.
 */
export function boardOf(key: HistoryKey): BoardName | undefined {
  if (key === 'aporgic') return 'departures'
  if (key === 'apdstic') return 'arrivals'
  return undefined
}

// Brings the stored rows up to date; no row is added, none moves.
function processFlightsUpdate(list: HistoryRow[], updates: LiveBoardRow[] | undefined, now: number) {
  // With nothing to do the same array comes back, so whoever compares lists by identity sees no
  // change.
  if (!list?.length || !updates?.length) return list
  // The stored array belongs to the state and must not be written to, hence the copy here and the
  // new row object below.
  const rows = [...list]
  for (const update of updates) {
    // For a flight that is not held findIndex gives -1, rows[-1] is undefined, and the update is
    // passed over.
    const index = rows.findIndex(row => row.fid === update.fid)
    const row = rows[index]
    if (!row) continue
    // Must come before the merge, which overwrites the old values it compares with.
    const updatedHistoryDiff = findObjDiff(row, update)
    // Fields missing from the update keep their stored values. The time is set on a matched row
    // even if nothing in it differs.
    rows[index] = { ...row, ...update, updatedHistoryTS: now, updatedHistoryDiff }
  }
  return rows
}

// Later pages stand before the stored rows, earlier ones after them.
function joinPages(old: HistoryRow[], answer: HistoryRow[], request: PageRequest) {
  const { timestamp, scheduled, isUpdate, now } = request
  if (isUpdate) return processFlightsUpdate(old, answer, now)
  // A first page replaces the stored rows.
  if (!timestamp) return answer
  // With [4, 3] stored, a scheduled page [6, 5] gives [6, 5, 4, 3] and an earlier page [2, 1]
  // gives [4, 3, 2, 1]. Nothing is sorted or checked for duplicates here, so the order rests on
  // the answers running from latest to earliest.
  return scheduled ? [...answer, ...old] : [...old, ...answer]
}
type PageRequest = ReturnType<typeof fetchHistory> & { now: number }

function storedBoard(
  board: HistoryList | undefined,
  answer: HistoryAnswer,
  request: PageRequest,
): HistoryList {
  const { timestamp, scheduled } = request
  const list = joinPages(board?.list ?? [], answer.list ?? [], request)
  // A first page knows both ends, so both flags come from it.
  if (!timestamp) return { hasLater: answer.hasLater, hasEarlier: answer.hasEarlier, list }
  // A further page for a board that is not held says nothing sure about the list as a whole, so
  // both ends count as open.
  if (!board) return { hasLater: true, hasEarlier: true, list }
  // The page tells about the end it extends; the flag of the other end is kept from the stored
  // board.
  return scheduled
    ? { hasLater: answer.hasLater, hasEarlier: board.hasEarlier, list }
    : { hasLater: board.hasLater, hasEarlier: answer.hasEarlier, list }
}

function storedList(old: HistoryList | undefined, answer: HistoryAnswer, request: PageRequest): HistoryList {
  // A first page is stored with whatever fields the answer has, and a missing list becomes an
  // empty one.
  if (!old || !request.timestamp) return { ...answer, list: answer.list ?? [] }
  // The stored list decides which flags are carried on: one with a boolean hasMore keeps that
  // single flag, another the pair for later and earlier.
  const flags =
    typeof old.hasMore === 'boolean'
      ? { hasMore: answer.hasMore }
      : { hasLater: answer.hasLater, hasEarlier: answer.hasEarlier }
  return { ...flags, list: joinPages(old.list ?? [], answer.list ?? [], request) }
}

/**
 * Files a list answer under its query. The page details are read from the action that asked, so
 * the answer must come back with that very request.
 */
function withAnswer(state: HistoryState, { data, action, now }: ReturnType<typeof historyLoaded>) {
  const request = { ...action, now }
  const { key, query, timestamp, scheduled } = request
  const board = boardOf(key)
  const entry = data[query] ?? {}
  const answer: HistoryAnswer = board
    ? ((entry as Partial<Record<BoardName, HistoryAnswer>>)[board] ?? {})
    : (entry as HistoryAnswer)
  const stored = state.data[query]

  // Three cases: a plain list; the first board of an airport, whose two flags are set to true
  // whatever the answer says; and a board of an airport already known, where the other board is
  // kept by the spread.
  let next: HistoryList | AirportBoards
  if (!board) next = storedList(stored as HistoryList | undefined, answer, request)
  else if (!stored)
    next = { [board]: { ...answer, list: answer.list ?? [], hasLater: true, hasEarlier: true } }
  else next = { ...stored, [board]: storedBoard((stored as AirportBoards)[board], answer, request) }

  // An earlier page of a board with two rows sets finishLoadingEarlier to 2. A first page, a later
  // page or a plain list sets it to 0.
  return {
    ...state,
    isFetching: false,
    errorHistory: false,
    finishLoadingEarlier: board && timestamp && !scheduled ? (answer.list?.length ?? 0) : 0,
    data: { ...state.data, [query]: next },
  }
}

function withUpdates(state: HistoryState, { data, airport, tabKey, now }: ReturnType<typeof historyUpdated>) {
  // BoardKey admits just the two keys that boardOf has a name for, so the assertion holds.
  const board = boardOf(tabKey)!
  const boards = state.data[airport] as AirportBoards | undefined
  const held = boards?.[board]
  // The board may have been discarded while the update was under way. Creating it here would make
  // an empty list look like an answered one.
  if (!held?.list) return state
  const list = processFlightsUpdate(held.list, data[board], now)
  return { ...state, data: { ...state.data, [airport]: { ...boards, [board]: { ...held, list } } } }
}

function without<T>(records: Record<string, T>, query: string): Record<string, T> {
  // The slash keeps longer names apart: for BA1 the records BA1 and BA1/12 go, while BA12 stays.
  const others = Object.entries(records).filter(([name]) => name !== query && !name.startsWith(`${query}/`))
  return Object.fromEntries(others)
}

/** The flags above are common to all requests; pages need to know what became of their own. */
function withRequest({ requests }: HistoryState, action: Action): HistoryState['requests'] {
  // Two equal requests take the count through 1, 2, 1, 0, so a replaced request has to be closed
  // as well. hasFailed is written anew on each change, and sending a request again clears it.
  const count = (request: Request, change: 1 | -1, hasFailed = false) => {
    const name = nameOf(request)
    return { ...requests, [name]: { waiting: (requests[name]?.waiting ?? 0) + change, hasFailed } }
  }
  switch (action.type) {
    case 'HISTORY/FETCHING_DATA':
    case 'HISTORY/FETCHING_INFO':
    case 'HISTORY/FETCHING_STATISTICS':
      return count(action, 1)
    case 'HISTORY/FETCHING_DATA_SUCCESS':
    case 'HISTORY/FETCHING_INFO_SUCCESS':
    case 'HISTORY/FETCHING_STATISTICS_SUCCESS':
      return count(action.action, -1)
    case 'HISTORY/DISCARDED_SUCCESS':
      return count(action.request, -1)
    case 'HISTORY/FETCHING_DATA_FAILURE':
    case 'HISTORY/FETCHING_HISTORY_DATA_FAILURE':
      return count(action.request, -1, true)
    default:
      // The same object is returned so that `history` can tell that no count changed.
      return requests
  }
}

const noErrors = { error: false, errorHistory: false, finishLoadingEarlier: false as const }

/**
 * Counts and contents are worked out separately from the same old state. If neither changes, that
 * state object itself is returned, and subscribers have no reason to render again.
 */
export function history(state = initialState, action: Action): HistoryState {
  const requests = withRequest(state, action)
  const next = withChange(state, action)
  return next.requests === requests ? next : { ...next, requests }
}

function withChange(state: HistoryState, action: Action): HistoryState {
  switch (action.type) {
    case 'HISTORY/FETCHING_DATA':
    case 'HISTORY/FETCHING_INFO':
    case 'HISTORY/FETCHING_STATISTICS':
      // Lowers `discarded`, so answers are kept again from here on.
      return { ...state, ...noErrors, discarded: false, isFetching: true }
    case 'HISTORY/DISCARD_HISTORY':
      // `discarded` is one flag for the whole state: it also turns away answers under way for
      // other queries, though their stored records stay.
      return {
        ...state,
        ...noErrors,
        discarded: true,
        data: without(state.data, action.query),
        info: without(state.info, action.query),
        statistics: without(state.statistics, action.query),
      }
    case 'HISTORY/DISCARD_ALL_DATA':
      return { ...state, ...noErrors, discarded: true, data: {} }
    case 'HISTORY/DISCARDED_SUCCESS':
      return { ...state, ...noErrors, isFetching: false }
    case 'HISTORY/FETCHING_INFO_SUCCESS':
      return { ...state, info: { ...state.info, ...action.data }, error: false, isFetching: false }
    case 'HISTORY/FETCHING_STATISTICS_SUCCESS':
      return { ...state, statistics: { ...state.statistics, ...action.data }, isFetching: false }
    case 'HISTORY/FETCHING_DATA_FAILURE':
      return { ...state, isFetching: false, error: true }
    case 'HISTORY/FETCHING_HISTORY_DATA_FAILURE':
      return { ...state, isFetching: false, errorHistory: true }
    case 'HISTORY/FETCHING_DATA_SUCCESS':
      return withAnswer(state, action)
    case 'HISTORY/UPDATE_HISTORY_DATA_SUCCESS':
      return withUpdates(state, action)
    default:
      return state
  }
}

/**
 * Adds the slice to the shared state type. This has no effect at run time; the reducer still has
 * to be put into the store under the name `history`.
 */
declare module '@/store/state' {
  interface RootState {
    history: ReturnType<typeof history>
  }
}

/**
 * The casts rest on the key, so an entry must be read with the kind of key it was stored under.
 * Undefined means not loaded or discarded, which differs from a loaded list without rows.
 */
export function heldList({ data }: HistoryState, key: HistoryKey, query: string): HistoryList | undefined {
  const board = boardOf(key)
  return board
    ? (data[query] as AirportBoards | undefined)?.[board]
    : (data[query] as HistoryList | undefined)
}

/** Under way, or about to be sent for the first time. */
export const isWaiting = ({ requests }: HistoryState, request: Request) =>
  (requests[nameOf(request)]?.waiting ?? 1) > 0
/**
 * False for a request that was not sent yet.
 */
export const hasFailed = ({ requests }: HistoryState, request: Request) =>
  !!requests[nameOf(request)]?.hasFailed

export const selectHistory = (state: Pick<RootState, 'history'>) => state.history
