/*
 * Keeps the routes drawn on the map as segments by flight id, together with the flights that pages
 * hold and one replay with its loading flags. A loaded route or a batch of trails is stored whole,
 * and live updates then go through `changeRoute`, which hands the segments to a helper and stores
 * the list it returns. The helpers tell segments apart by `fake`, `actual`, `dst` and the estimate
 * colour. An update for a flight without segments does nothing, so a route must be stored before
 * it can grow.
 */
import { isEstimated } from '@/api/constants/sources'
import { getAltitudeColor } from '@/api/markers/altitudeColor'
import { destinationColor, estimatedColor, trackColor } from '@/api/markers/routeColors'
import type { MarkerState, RoutePoint, RouteSegment } from '@/api/markers/types'
import type { ReplayData } from '@/api/playback/replayRequest'
import type { LatLng } from '@/platform/capabilities'

type RoutesById = Record<string, RouteSegment[]>
/**
 * As a key of `data`, 7 and '7' are the same; in the list `held` they are not, so ids are turned
 * into strings wherever that list is written or searched.
 */
type FlightId = number | string

/**
 * The type of the state is taken from this literal, so the casts give its empty values their full
 * types.
 */
const initialState = {
  data: {} as RoutesById,
  held: [] as string[], // flights whose page is open, once for each page: these routes stay
  isFetching: false,
  error: false,
  replay: {} as Partial<ReplayData>,
  replayFetching: false,
  replayError: false,
  isReplay: false,
}
type MapRoutesState = typeof initialState

/** With `skipFlightCheck` a page asks, which holds the route until it calls `releaseRoute`. */
export const fetchRoute = (fid: FlightId, markerState: MarkerState | false, skipFlightCheck = false) =>
  ({ type: 'MAPROUTES/FETCHING_DATA', fid, markerState, skipFlightCheck }) as const
/**
 * Gives back one hold. The route itself stays in `data` until something discards it.
 */
export const releaseRoute = (fid: FlightId) => ({ type: 'MAPROUTES/RELEASE', fid }) as const
export const routeLoaded = (data: RouteSegment[], fid: FlightId) =>
  ({ type: 'MAPROUTES/FETCHING_DATA_SUCCESS', data, fid }) as const
export const routeFailed = () => ({ type: 'MAPROUTES/FETCHING_DATA_FAILURE' }) as const
/**
 * Has no effect while a page holds the flight, so a closing page has to release first.
 */
export const discardRoute = (fid: FlightId) => ({ type: 'MAPROUTES/DISCARD_DATA', fid }) as const
export const discardRoutes = () => ({ type: 'MAPROUTES/DISCARD_ALL_DATA' }) as const
export const splitRoute = (fid: FlightId, data: RoutePoint, source: string) =>
  ({ type: 'MAPROUTES/SPLIT_ROUTE_DATA', fid, data, source }) as const
/** `forceUpdate` marks a reported position, else it is a step of the animation. */
export const updateActualRoute = (
  fid: FlightId,
  newPosition: RoutePoint,
  forceUpdate = false,
  source?: string,
  previousSource?: string,
) =>
  ({
    type: 'MAPROUTES/UPDATE_ACTUAL_ROUTE',
    fid,
    newPosition,
    forceUpdate,
    source,
    previousSource,
  }) as const
export const updateDestinationRoute = (fid: FlightId, newCoords: LatLng, dst: LatLng) =>
  ({ type: 'MAPROUTES/UPDATE_DESTINATION_ROUTE', fid, newCoords, dst }) as const
/**
 * Besides the held flights, `flightid` keeps the route it already has.
 */
export const lastTrailsLoaded = (trails: RoutesById, flightid?: FlightId | null) =>
  ({ type: 'MAPROUTES/LAST_TRAILS', trails, flightid }) as const
export const fetchReplay = (fid: FlightId) => ({ type: 'MAPROUTES/FETCHING_REPLAY', fid }) as const
export const replayLoaded = (data: ReplayData) =>
  ({ type: 'MAPROUTES/FETCHING_REPLAY_SUCCESS', data }) as const
export const replayFailed = () => ({ type: 'MAPROUTES/FETCHING_REPLAY_FAILURE' }) as const
export const discardReplay = () => ({ type: 'MAPROUTES/DISCARD_REPLAY' }) as const

/**
 * The creators return `as const`, so each `type` is a literal by which the reducer's switch
 * narrows the action.
 */
type Action = ReturnType<
  | typeof fetchRoute
  | typeof releaseRoute
  | typeof routeLoaded
  | typeof routeFailed
  | typeof discardRoute
  | typeof discardRoutes
  | typeof splitRoute
  | typeof updateActualRoute
  | typeof updateDestinationRoute
  | typeof lastTrailsLoaded
  | typeof fetchReplay
  | typeof replayLoaded
  | typeof replayFailed
  | typeof discardReplay
>

const colorAt = (point: RoutePoint) => getAltitudeColor(point.alt || 0)

/**
 * Starts a new piece with a single point, which later updates lengthen. An estimated piece has no
 * colour for each point.
 */
function splitSegments(segments: RouteSegment[], point: RoutePoint, source: string): RouteSegment[] {
  const piece = isEstimated(source)
    ? { coords: [point], color: estimatedColor, colors: [] }
    : { coords: [point], color: trackColor, colors: [colorAt(point)] }
  return [...segments, piece]
}

/**
 * Adds a position in one of three ways: to an estimated piece, to the extrapolated `fake` tail, or
 * to the reported `actual` piece. It returns new lists and leaves the old segments untouched.
 */
function extendSegments(
  segments: RouteSegment[],
  { newPosition: point, forceUpdate, source, previousSource }: ReturnType<typeof updateActualRoute>,
): RouteSegment[] {
  // `changeRoute` never passes an empty list, so there is a last segment.
  const last = segments.at(-1)!
  const color = colorAt(point)
  const extended = (segment: RouteSegment, colors = segment.colors) => ({
    ...segment,
    coords: [...segment.coords, point],
    colors,
  })

  // Comes first because an estimate on either side makes the stretch between the two positions an
  // estimated one, whether reported or animated.
  if (isEstimated(previousSource) || isEstimated(source)) {
    const endsInGlide = !forceUpdate
    if (last.color !== estimatedColor) {
      // Begins at the end of the previous segment, so the line has no gap.
      const coords = [last.coords.at(-1)!, point]
      return [...segments, { coords, color: estimatedColor, colors: [], endsInGlide }]
    }
    // Estimates can go on for hours: of the animation only the latest step stays.
    const coords = [...(last.endsInGlide ? last.coords.slice(0, -1) : last.coords), point]
    // With [A, B] ending in a glide, step C gives [A, C]. If C was reported, `endsInGlide` becomes
    // false and the next step D gives [A, C, D].
    return [...segments.slice(0, -1), { ...last, coords, endsInGlide }]
  }

  if (!forceUpdate) {
    if (last.fake) return [...segments.slice(0, -1), extended(last)]
    return [...segments, { coords: [last.coords.at(-1)!, point], color, colors: [color], fake: true }]
  }

  // What was reported takes the place of what was extrapolated.
  const reported = last.fake ? segments.slice(0, -1) : segments
  // Undefined when the extrapolated tail was the only segment; the route then starts afresh from
  // the reported point.
  const end = reported.at(-1)
  if (!end) return [{ coords: [point], color, colors: [color], actual: true }]
  // Coordinates and colours grow together here, one colour for each point.
  if (end.actual) return [...reported.slice(0, -1), extended(end, [...end.colors, color])]
  // The new piece has two points and needs two colours. An estimated piece has none to pass on, so
  // the new point's colour serves for both.
  const colors = [end.colors.at(-1) ?? color, color]
  return [...reported, { coords: [end.coords.at(-1)!, point], color, colors, actual: true }]
}

function movedDestination(segments: RouteSegment[], from: LatLng, to: LatLng): RouteSegment[] {
  // Only a route that begins with a destination line and has something after it is changed.
  // Returning the same list tells `changeRoute` that nothing happened.
  if (segments.length < 2 || !segments[0]!.dst) return segments
  return [{ coords: [from, to], color: destinationColor, colors: [], dst: true }, ...segments.slice(1)]
}

// The extrapolated tail goes on reaching the moving aircraft until the next report.
function trailWithTail(trail: RouteSegment[], held: RouteSegment[]): RouteSegment[] {
  const reported = trail.find(segment => !segment.fake)
  // A tail that came with the new trail goes before the one already on the map.
  const tail = trail.find(segment => segment.fake) ?? held.find(segment => segment.fake)
  if (!reported || !tail) return trail
  // The tail shrinks to two points: if the report ends at B and the old tail ran A, X, Y, it
  // becomes [B, Y].
  return [reported, { ...tail, coords: [reported.coords.at(-1)!, tail.coords.at(-1)!] }]
}

/**
 * Starts from an empty record, so flights absent from `trails` vanish unless they are kept. Kept
 * routes are spread last and win over a trail for the same flight.
 */
function withLastTrails(before: RoutesById, trails: RoutesById, kept: FlightId[]): RoutesById {
  const data: RoutesById = {}
  for (const [fid, trail] of Object.entries(trails))
    data[fid] = before[fid]?.length ? trailWithTail(trail, before[fid]) : trail
  return { ...data, ...routesOf(before, kept) }
}

/**
 * Flights without a stored route are skipped, so no key ends up with an undefined value.
 */
const routesOf = (data: RoutesById, flights: FlightId[]): RoutesById =>
  Object.fromEntries(flights.flatMap(fid => (data[fid] ? [[fid, data[fid]]] : [])))

function changeRoute(
  state: MapRoutesState,
  fid: FlightId,
  change: (segments: RouteSegment[]) => RouteSegment[],
): MapRoutesState {
  const segments = state.data[fid]
  if (!segments?.length) return state
  const changed = change(segments)
  // An unchanged list gives back the very same state object, so subscribers that compare by
  // identity see no change.
  return changed === segments ? state : { ...state, data: { ...state.data, [fid]: changed } }
}

export function mapRoutes(state = initialState, action: Action): MapRoutesState {
  switch (action.type) {
    case 'MAPROUTES/FETCHING_DATA':
      // The hold is taken with the request, before the route arrives, so `loadRoute` can tell on
      // arrival whether the page is still open.
      return {
        ...state,
        isFetching: true,
        held: action.skipFlightCheck ? [...state.held, String(action.fid)] : state.held,
      }
    case 'MAPROUTES/RELEASE': {
      // Removes one hold only: ['7', '7'] becomes ['7'], and the second page keeps its route. For
      // a flight that is not held the index is -1, which matches no entry.
      const index = state.held.indexOf(String(action.fid))
      return { ...state, held: state.held.filter((_, at) => at !== index) }
    }
    case 'MAPROUTES/FETCHING_DATA_SUCCESS':
      return { ...state, isFetching: false, data: { ...state.data, [action.fid]: action.data } }
    case 'MAPROUTES/FETCHING_DATA_FAILURE':
      return { ...state, isFetching: false, error: true }
    case 'MAPROUTES/DISCARD_DATA': {
      if (state.held.includes(String(action.fid))) return state
      const { [action.fid]: _removed, ...data } = state.data
      return { ...state, data }
    }
    case 'MAPROUTES/DISCARD_ALL_DATA':
      // Resets the replay and the flags too; only the holds and their routes survive.
      return { ...initialState, held: state.held, data: routesOf(state.data, state.held) }
    case 'MAPROUTES/SPLIT_ROUTE_DATA':
      return changeRoute(state, action.fid, route => splitSegments(route, action.data, action.source))
    case 'MAPROUTES/UPDATE_ACTUAL_ROUTE':
      return changeRoute(state, action.fid, route => extendSegments(route, action))
    case 'MAPROUTES/UPDATE_DESTINATION_ROUTE':
      return changeRoute(state, action.fid, route => movedDestination(route, action.newCoords, action.dst))
    case 'MAPROUTES/LAST_TRAILS':
      return {
        ...state,
        isFetching: false,
        data: withLastTrails(state.data, action.trails, [...state.held, action.flightid ?? '']),
      }
    case 'MAPROUTES/FETCHING_REPLAY':
      // The replay mode begins with the request, before there is data; a failure ends it again.
      return { ...state, replayFetching: true, replayError: false, isReplay: true }
    case 'MAPROUTES/FETCHING_REPLAY_SUCCESS':
      return { ...state, replayFetching: false, replayError: false, replay: action.data }
    case 'MAPROUTES/FETCHING_REPLAY_FAILURE':
      return { ...state, replayFetching: false, replayError: true, isReplay: false }
    case 'MAPROUTES/DISCARD_REPLAY':
      return { ...state, replay: {}, replayError: false, isReplay: false }
    default:
      return state
  }
}

declare module '@/store/state' {
  interface RootState {
    mapRoutes: ReturnType<typeof mapRoutes>
  }
}
