/*
 * Holds what lies over the map: the flight or airport card, an open sheet, whether the controls
 * are hidden, alerts and the playback. The action creators build plain objects, and the reducer
 * turns each into a new state. A flight card can fill in two steps: a fetch started from a marker
 * stores the marker's own figures in `data`, then the server's answer is worked into them.
 * `flight` is parsed from `data` whenever that is filled, so the two must change together. Actions
 * that open or close a card also settle `menuHide`, which depends on what else is still open.
 */
import type { FlightMarker, MarkerState } from '@/api/markers/types'
import type { FlightRecord } from '@/api/parsers/flightRecord'
import { parseApiFlight } from '@/api/parsers/parseApiFlight'
import type { FlightAnswer } from '@/api/parsers/serverFlight'
import { changedPlayback, makePlayback, type Playback, toggledPlayback } from '@/api/playback/playback'
import type { AirportTuple } from '@/contract/airports'
import type { AlertRecord, hideAlert, showAlert } from '@/core/alert'
import type { VhfSelection } from '@/core/settingsSlice'
import type { RootState } from '@/store/state'

/**
 * 'filters' and 'mapOptions' are sheets that can be open without a flight. 'flight' goes away
 * together with the flight's data, while a sheet outlives it.
 */
export type CardName = 'flight' | 'filters' | 'mapOptions'

/** An aircraft as the map draws it, or only the flight id when an open card is refreshed. */
export type CardMarker = { data: FlightMarker; position?: MarkerState['coords'] } | { id: number }

/**
 * Just enough to name the flight once its card is gone and `data` has been emptied.
 */
export type LandedFlight = Pick<FlightAnswer, 'fid' | 'fnia' | 'cs' | 'fnic' | 'acr'>

/**
 * The casts widen the literals: without them `card` would be typed as null alone and no card name
 * could be stored. The playback takes its start time once, when the module loads.
 */
const initialState = {
  card: null as CardName | null,
  data: {} as FlightAnswer,
  flight: undefined as FlightRecord | undefined,
  markerState: false as MarkerState | false,
  airport: null as AirportTuple | null,
  menuHide: false, // the controls of the map are hidden
  defaultMenuHide: false, // what the user chose last; comes back when a card closes
  dynamicCoords: {} as { latitude?: number | ''; longitude?: number | '' },
  isAnimating: false,
  isFetching: false,
  retries: 0,
  error: false,
  followFlight: false,
  seeRoute: false,
  splitViewFocus: false,
  isStackOpen: false,
  errorHeight: 0,
  stack: [] as (number | string)[], // flight ids and airport codes, oldest first
  alert: false as false | AlertRecord,
  toast: false as unknown,
  userAction: false,
  showFlightLanding: false as false | LandedFlight,
  playback: makePlayback(Date.now()),
}
export type MapCardsState = typeof initialState

/**
 * `isAnimating` reaches the state only if the marker brings coordinates; a refresh by id sets it
 * to false.
 */
export const fetchFlightCard = (marker: CardMarker, isAnimating = false) =>
  ({ type: 'MAPCARDS/FETCHING_FLIGHT_CARD', marker, isAnimating }) as const
/**
 * `data` may be left out, and the reducer then treats the answer like a failed request.
 */
export const flightCardLoaded = (data?: FlightAnswer) =>
  ({ type: 'MAPCARDS/FETCHING_FLIGHT_CARD_SUCCESS', data }) as const
export const flightCardFailed = () => ({ type: 'MAPCARDS/FETCHING_FLIGHT_CARD_FAILURE' }) as const
export const discardFlightCard = (userAction: boolean, menuHide: boolean) =>
  ({ type: 'MAPCARDS/DISCARD_FLIGHT_CARD', userAction, menuHide }) as const
export const selectAirportCard = (airport: AirportTuple) =>
  ({ type: 'MAPCARDS/SELECT_AIRPORT', airport }) as const
export const discardAirportCard = () => ({ type: 'MAPCARDS/DISCARD_AIRPORT' }) as const
/**
 * An `intent` of true hides the controls, false asks for them back, and undefined flips what is
 * shown now. A VHF selection overrules all three and hides them.
 */
export const toggleUXHide = (intent: boolean | undefined, vhf: VhfSelection | false) =>
  ({ type: 'MAPCARDS/TOGGLE_UX_HIDE', intent, vhf }) as const

export const toggleFollowFlight = () => ({ type: 'MAPCARDS/TOGGLE_FOLLOW_FLIGHT' }) as const
export const toggleSeeRoute = () => ({ type: 'MAPCARDS/TOGGLE_SEE_ROUTE' }) as const
/**
 * Sets the given value rather than flipping the held one, so sending it twice does no harm.
 */
export const toggleStackOpen = (stackOpen: boolean) =>
  ({ type: 'MAPCARDS/TOGGLE_STACK_OPEN', stackOpen }) as const
export const toggleModeSplitViewFocus = (splitViewFocus: boolean) =>
  ({ type: 'MAPCARDS/TOGGLE_SPLIT_VIEW_FOCUS', splitViewFocus }) as const
/**
 * 'pop' and 'reset' are commands to the stack, so neither text can be stored as an entry.
 */
export const manageToCardStack = (card: number | string) =>
  ({ type: 'MAPCARDS/MANAGE_TO_CARD_STACK', card }) as const
export const updateFlightCardCoords = (coords: MapCardsState['dynamicCoords']) =>
  ({ type: 'MAPCARDS/UPDATE_FLIGHT_CARD_COORDS', coords }) as const
export const setErrorHeight = (height: number) => ({ type: 'MAPCARDS/SET_ERROR_HEIGHT', height }) as const
export const showMapToast = (toast: unknown) => ({ type: 'MAPCARDS/SHOW_TOAST', toast }) as const
export const hideToast = () => ({ type: 'MAPCARDS/HIDE_TOAST' }) as const
export const togglePlayback = (now: number) => ({ type: 'MAPCARDS/TOGGLE_PLAYBACK', now }) as const
/**
 * The time comes with the action because the reducer reads no clock of its own; the same action on
 * the same state thus passes on the same input.
 */
export const updatePlayback = (playback: Partial<Playback>, userTs: number | null, now: number) =>
  ({ type: 'MAPCARDS/UPDATE_PLAYBACK', playback, userTs, now }) as const
export const openCard = (card: CardName) => ({ type: 'MAPCARDS/OPEN_CARD', card }) as const
/**
 * Without a name it closes whatever is open. With a name it closes that card only, so a late call
 * cannot shut another one opened since.
 */
export const closeCard = (card: CardName | null = null) => ({ type: 'MAPCARDS/CLOSE_CARD', card }) as const

/**
 * `showAlert` and `hideAlert` are imported as types from the core, yet their actions are handled
 * by this reducer too.
 */
type Action = ReturnType<
  | typeof fetchFlightCard
  | typeof flightCardLoaded
  | typeof flightCardFailed
  | typeof discardFlightCard
  | typeof selectAirportCard
  | typeof discardAirportCard
  | typeof toggleUXHide
  | typeof toggleFollowFlight
  | typeof toggleSeeRoute
  | typeof toggleStackOpen
  | typeof toggleModeSplitViewFocus
  | typeof manageToCardStack
  | typeof updateFlightCardCoords
  | typeof setErrorHeight
  | typeof showAlert
  | typeof hideAlert
  | typeof showMapToast
  | typeof hideToast
  | typeof togglePlayback
  | typeof updatePlayback
  | typeof openCard
  | typeof closeCard
>

// What the map already knows of the flight, until the server's record arrives.
function preliminaryCard({ coords, info }: FlightMarker): FlightAnswer {
  // No `fid` is set here. That is how `loadedCard` tells these figures from an earlier answer of
  // the server: it does not carry them over as a whole, but still compares time, altitude, speed
  // and progress. The airport codes use `||`, so an empty text also falls back to `dst` or `org`.
  return {
    la: coords.latitude,
    lo: coords.longitude,
    svd: info.fch,
    alt: info.fal,
    gs: info.speed,
    bl: info.fn === 'BLOCKED',
    fnia: info.fn,
    alic: info.air,
    apdstia: info.apdstia || info.dst,
    apdstic: info.apdstic || info.dst,
    apdstci: info.apdstci,
    aporgia: info.aporgia || info.org,
    aporgic: info.aporgic || info.org,
    aporgci: info.aporgci,
    departureRelative: info.departureRelative,
    arrivalRelative: info.arrivalRelative,
    acr: info.acr,
    act: info.model,
    ground: info.ground,
  }
}

/** What a route ends at: the aircraft as the map draws it. */
export const markerStateOf = ({ info }: FlightMarker, position: MarkerState['coords'] = {}): MarkerState => ({
  ts: info.fch,
  coords: position,
  alt: info.fal,
  so: info.source,
})

/**
 * Starts a request in one of two ways. With a drawn aircraft the card is filled at once from the
 * marker; with an id alone the old contents stay until the answer comes.
 */
function requestedCard(state: MapCardsState, marker: CardMarker, isAnimating: boolean): MapCardsState {
  // Shared by both ways. A landing notice from the previous card is dropped, and the controls are
  // hidden before there is any answer.
  const requested = {
    ...state,
    isAnimating: false,
    isFetching: true,
    menuHide: true,
    error: false,
    userAction: false,
    showFlightLanding: false as const,
  }
  // A marker without coordinates is handled like a bare id, since `preliminaryCard` reads latitude
  // and longitude from them.
  if (!('data' in marker) || !marker.data.coords) return requested
  // From here the previous flight's data is replaced, not merged, so nothing of it can show under
  // the new aircraft.
  const data = preliminaryCard(marker.data)
  return {
    ...requested,
    data,
    flight: parseApiFlight(data),
    markerState: markerStateOf(marker.data, marker.position),
    dynamicCoords: marker.data.coords,
    isAnimating,
  }
}

/**
 * Merges an answer into the card. `old` is either the marker's preliminary figures or an earlier
 * answer, and only the latter can share the answer's `fid`.
 */
function loadedCard(state: MapCardsState, answer: FlightAnswer): MapCardsState {
  const old = state.data
  // A missing time never counts as going back: the answer's becomes infinity and the old one 0.
  // With an old `svd` of 2000, an answer of 1500 is earlier and one of 2500 is not.
  const isEarlier = (answer.svd || Number.POSITIVE_INFINITY) < (old.svd ?? 0) // a playback has gone back
  // Null and undefined are removed because spreading them would overwrite known values. 0, false
  // and an empty text are kept as real answers.
  const told = Object.fromEntries(Object.entries(answer).filter(([, value]) => value != null))
  // The order of the spreads decides who wins: old values first, then the cleared `delayed`, then
  // what was told, then the three fields with rules of their own. For another flight the first
  // spread adds nothing. With an old progress of 40 and a new one of 30, the card keeps 40, unless
  // the answer is from an earlier time, when it takes 30.
  const data: FlightAnswer = {
    // A later answer may leave out what an earlier one told of the same flight.
    ...(old.fid === answer.fid && old),
    delayed: undefined, // told for as long as the flight is late
    ...told,
    // An aircraft at rest tells 0. An unknown height of the map is an empty text.
    alt: answer.alt ?? (old.alt || null),
    gs: answer.gs ?? old.gs ?? null,
    // Progress never goes back by itself.
    pr: !isEarlier && (answer.pr ?? 0) < (old.pr ?? 0) ? old.pr : answer.pr,
  }
  // Parsed from the merged data, not from the bare answer, so that `flight` also has the values
  // this answer left out.
  return { ...state, data, flight: parseApiFlight(data), isFetching: false, menuHide: true }
}

/**
 * Needs an arrival and at least one field to name the flight by. With 'arra' alone the result is
 * false, and no notice is shown.
 */
function landedFlight({ arra, fid, fnia, cs, fnic, acr }: FlightAnswer): false | LandedFlight {
  return arra && (fnia || cs || fnic || acr) ? { fid, fnia, cs, fnic, acr } : false
}

/**
 * Returns a new array in each case, as the one in the state must not be changed in place.
 */
function cardStack(stack: MapCardsState['stack'], card: number | string) {
  // Popping an empty stack gives an empty stack again.
  if (card === 'pop') return stack.slice(0, -1)
  if (card === 'reset') return []
  // A card that is already there moves to the end instead of appearing twice, and the oldest falls
  // out beyond three. From [1, 'AMS', 2], adding 'AMS' gives [1, 2, 'AMS'], and adding 3 then
  // gives [2, 'AMS', 3]. The comparison is strict, so 5 and '5' are different entries.
  return [...stack.filter(entry => entry !== card), card].slice(-3)
}

/**
 * Any key counts, so the card exists as soon as the marker's figures are in, before the server has
 * answered.
 */
export const hasFlightCard = (state: MapCardsState) => Object.keys(state.data).length > 0
export const hasMapCard = (state: MapCardsState) => hasFlightCard(state) || !!state.airport

/** One that has opened while a card still closes keeps the place of the controls. */
const openSheet = ({ card }: MapCardsState) => (card === 'flight' ? null : card)

/**
 * Unknown actions return the same object, so the state keeps its identity and nothing that
 * compares it sees a change.
 */
export function mapCards(state = initialState, action: Action): MapCardsState {
  switch (action.type) {
    case 'MAPCARDS/FETCHING_FLIGHT_CARD':
      return requestedCard(state, action.marker, action.isAnimating)
    case 'MAPCARDS/FETCHING_FLIGHT_CARD_SUCCESS':
      // An empty answer must not wipe what the marker told.
      if (!action.data?.fid) return { ...state, retries: state.retries + 1, isFetching: false }
      return loadedCard(state, action.data)
    case 'MAPCARDS/FETCHING_FLIGHT_CARD_FAILURE':
      // The data stays as it is, so a failed refresh leaves the last known figures on the card.
      return { ...state, retries: state.retries + 1, isFetching: false }
    case 'MAPCARDS/DISCARD_FLIGHT_CARD': {
      // A sheet opened meanwhile survives, while 'flight' becomes null because its data goes away
      // below.
      const card = openSheet(state)
      // The landing notice is taken from the old `state.data`, which the new state no longer has.
      // It appears only if the card closed without the user. The controls stay hidden if the
      // caller, an airport, a sheet or the user's last choice asks for it.
      return {
        ...state,
        markerState: false,
        data: {},
        flight: undefined,
        dynamicCoords: {},
        isAnimating: false,
        menuHide: action.menuHide || !!state.airport || !!card || state.defaultMenuHide,
        card,
        userAction: action.userAction,
        showFlightLanding: action.userAction ? false : landedFlight(state.data),
      }
    }
    case 'MAPCARDS/SELECT_AIRPORT':
      // A sheet that is open makes room, also when a link names the airport.
      return {
        ...state,
        airport: action.airport,
        menuHide: true,
        card: state.card === 'flight' ? 'flight' : null,
      }
    case 'MAPCARDS/DISCARD_AIRPORT': {
      // With a flight still shown the card stays as it is. Otherwise only a sheet may remain.
      const card = hasFlightCard(state) ? state.card : openSheet(state)
      // Closing the airport brings the controls back only if neither a flight nor a sheet remains
      // and the user had not hidden them.
      const menuHide = hasFlightCard(state) || !!card || state.defaultMenuHide
      return { ...state, airport: null, menuHide, card }
    }
    case 'MAPCARDS/TOGGLE_UX_HIDE': {
      // The wish is stored apart from `menuHide`. If a flight card is open and `intent` is false,
      // the default becomes false while the controls remain hidden; discarding the card later can
      // then show them.
      const defaultMenuHide = action.vhf ? true : (action.intent ?? !state.menuHide)
      // Asked back, as after a playback, the controls wait for the card that is still open.
      const menuHide = defaultMenuHide || (action.intent === false && hasMapCard(state))
      // Controls and sheet exclude each other: once the controls are shown, the open card name is
      // cleared.
      return { ...state, menuHide, defaultMenuHide, card: menuHide ? state.card : null }
    }
    case 'MAPCARDS/TOGGLE_FOLLOW_FLIGHT':
      return { ...state, followFlight: !state.followFlight }
    case 'MAPCARDS/TOGGLE_SEE_ROUTE':
      return { ...state, seeRoute: !state.seeRoute }
    case 'MAPCARDS/TOGGLE_STACK_OPEN':
      return { ...state, isStackOpen: action.stackOpen }
    case 'MAPCARDS/TOGGLE_SPLIT_VIEW_FOCUS':
      return { ...state, splitViewFocus: action.splitViewFocus }
    case 'MAPCARDS/MANAGE_TO_CARD_STACK':
      return { ...state, stack: cardStack(state.stack, action.card) }
    case 'MAPCARDS/UPDATE_FLIGHT_CARD_COORDS':
      return { ...state, dynamicCoords: action.coords }
    case 'MAPCARDS/SET_ERROR_HEIGHT':
      return { ...state, errorHeight: action.height }
    case 'MAPCARDS/SHOW_ALERT':
      return { ...state, alert: action.alert }
    case 'MAPCARDS/HIDE_ALERT':
      return { ...state, alert: false }
    case 'MAPCARDS/SHOW_TOAST':
      return { ...state, toast: action.toast }
    case 'MAPCARDS/HIDE_TOAST':
      return { ...state, toast: false }
    case 'MAPCARDS/TOGGLE_PLAYBACK':
      return { ...state, playback: toggledPlayback(state.playback, action.now) }
    case 'MAPCARDS/UPDATE_PLAYBACK':
      return {
        ...state,
        playback: changedPlayback(state.playback, action.playback, action.userTs, action.now),
      }
    case 'MAPCARDS/OPEN_CARD':
      return { ...state, card: action.card, menuHide: true }
    case 'MAPCARDS/CLOSE_CARD':
      // The same state object goes back, as nothing has changed.
      if (action.card && action.card !== state.card) return state
      return { ...state, card: null, menuHide: hasMapCard(state) }
    default:
      return state
  }
}

/**
 * Declaration merging adds this slice to `RootState`, and its type follows the reducer's return
 * type.
 */
declare module '@/store/state' {
  interface RootState {
    mapCards: ReturnType<typeof mapCards>
  }
}

/**
 * Asks for this slice only, so a caller can pass a small object instead of the whole state.
 */
export const selectPlayback = (state: Pick<RootState, 'mapCards'>) => state.mapCards.playback
