import {
  CommonActions,
  createNavigationContainerRef,
  DrawerActions,
  StackActions,
} from '@react-navigation/native'
import { isModeSplitView } from '@/ui/screen'
import type { MapParams, RouteName, RouteParams } from './routeNames'

/**
 * The app has two navigators: the page stack, whose root "Empty" lets the map show through, and the
 * drawer, whose only screen is the map. The root layout attaches both.
 */
export const stackNavigationRef = createNavigationContainerRef<RouteParams>()
export const mapNavigationRef = createNavigationContainerRef<{ Map: MapParams | undefined }>()

type Params<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]]
type Route = { [Name in RouteName]: { name: Name; params?: RouteParams[Name] } }[RouteName]
type StackAction = Parameters<typeof stackNavigationRef.dispatch>[0]
type DrawerAction = Parameters<typeof mapNavigationRef.dispatch>[0]

const onStack = (action: StackAction) => {
  if (stackNavigationRef.isReady()) stackNavigationRef.dispatch(action)
}
const onDrawer = (action: DrawerAction) => {
  if (mapNavigationRef.isReady()) mapNavigationRef.dispatch(action)
}
const stackState = () => (stackNavigationRef.isReady() ? stackNavigationRef.getRootState() : undefined)

/** The newest root, or the page that the app started with, and what lies above it. */
function openRoutes() {
  const { routes = [] } = stackState() ?? {}
  const root = routes.findLastIndex(({ name }) => name === 'Empty')
  return routes.slice(Math.max(0, root))
}

const listeners = new Set<() => void>()

/** Tells that a page or the side menu has opened or closed. Both navigators report it here. */
export function navigationChanged() {
  for (const listener of [...listeners]) listener()
}

/**
 * Hears of every such change. `addListener` of the references above is not for this: what listens there before the
 * pages are drawn is added again at every drawing, and never fully removed.
 */
export function onNavigation(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/** Links and pushes can arrive before the shell is drawn. */
export function whenNavigable(action: () => void) {
  const isReady = () => stackNavigationRef.isReady() && mapNavigationRef.isReady()
  if (isReady()) return action()
  const stop = onNavigation(() => {
    if (!isReady()) return
    stop()
    action()
  })
}

export function navigate<Name extends RouteName>(name: Name, ...[params]: Params<Name>) {
  onStack(CommonActions.navigate(name, params))
}

export function push<Name extends RouteName>(name: Name, ...[params]: Params<Name>) {
  onStack(StackActions.push(name, params))
}

export const pop = (count?: number) => onStack(StackActions.pop(count))

export function popTo<Name extends RouteName>(
  name: Name,
  params?: RouteParams[Name],
  options?: { merge?: boolean },
) {
  onStack(StackActions.popTo(name, params, options))
}

export const popToTop = () => onStack(StackActions.popToTop())

/** Keeps the stack up to the named page and puts further pages on it. */
export function resetTo(name: RouteName, extraRoutes: Route[] = []) {
  const opened = stackState()?.routes ?? []
  const kept = opened.slice(0, opened.findIndex(route => route.name === name) + 1)
  const routes: { name: string }[] = [...kept, ...extraRoutes]
  if (routes.length) onStack(CommonActions.reset({ index: routes.length - 1, routes }))
}

export function resetStackNavigation() {
  onStack(CommonActions.reset({ index: 0, routes: [{ name: 'Empty' }] }))
}

/** The map can be used at once while the page on top still slides away; `dropPage` then takes it out. */
export function uncoverMap() {
  if (getCurrentRouteName() !== 'Map') push('Empty')
}

/** Takes a page out of the stack, and what lies below it. */
export function dropPage(key: string) {
  const { routes = [] } = stackState() ?? {}
  const above: { name: string }[] = routes.slice(routes.findIndex(route => route.key === key) + 1)
  if (!above.length) resetStackNavigation()
  else onStack(CommonActions.reset({ index: above.length - 1, routes: above }))
}

export const initLogin = () => onStack(CommonActions.reset({ index: 0, routes: [{ name: 'LoginPage' }] }))

export function goBack() {
  if (isStackOpen()) onStack(CommonActions.goBack())
  else focusMap()
}

export const isOnTop = (page: string) => stackState()?.routes.at(-1)?.key === page

/** The keys of all open pages, the one on top last. The map lies below them, and above a page that slides away. */
export const openPages = () => [
  'Map',
  ...(stackState()?.routes ?? []).map(({ name, key }) => (name === 'Empty' ? 'Map' : key)),
]

/** Closes the page with this key, wherever it is by then, and no other one. */
export function closePage(page: string) {
  if (isOnTop(page)) return goBack()
  const { key, routes = [] } = stackState() ?? {}
  if (routes.some(route => route.key === page)) onStack({ ...StackActions.pop(), source: page, target: key })
}

export function getCurrentRouteName(): RouteName | 'Map' | 'Loading' {
  const state = stackState()
  if (!state) return 'Loading'
  const { name } = state.routes[state.index]!
  return name === 'Empty' ? 'Map' : (name as RouteName)
}

export const isStackOpen = () => openRoutes().length !== 1

export const routesContainRouteName = (name: RouteName) =>
  stackState()?.routes.some(route => route.name === name) ?? false

/** Whether enough of the map is visible for it to keep fetching. */
export function shouldUpdateMap(): boolean {
  if (isModeSplitView() > 0) return true
  const firstPage = openRoutes()[1]?.name
  return !firstPage || firstPage === 'Filters' || firstPage === 'Weather'
}

const getMapParams = () => mapRoute()?.params as MapParams | undefined
const mapRoute = () => (mapNavigationRef.isReady() ? mapNavigationRef.getRootState()?.routes[0] : undefined)

export const setParams = (params: MapParams) => onDrawer(CommonActions.setParams(params))

/** Closes every page and tells the map screen what to show. */
export function focusMap(params: MapParams = {}) {
  resetStackNavigation()
  const initialRoute = getMapParams()?.initialRoute
  onDrawer(CommonActions.navigate('Map', { initialRoute, key: 'Map', ...params }))
}

export const openDrawer = () => onDrawer(DrawerActions.openDrawer())

export const closeDrawer = () => onDrawer(DrawerActions.closeDrawer())

export const toggleDrawer = () => onDrawer(DrawerActions.toggleDrawer())
