/*
 * Turns links, pushes and tapped notifications into one kind of target and acts on it. dynamicOpen
 * reads its input at once but leaves the rest to whenNavigable, where openTarget takes the first
 * branch that fits. The order of those branches therefore decides what wins when a target has
 * several fields. What linkAction shows and what focuses the map goes through afterFirstRun,
 * whereas pages open without that wait.
 */
import type { DeepLinkTarget } from '@/api/links/deepLinkTarget'
import { parseLocation } from '@/api/links/parseLocation'
import { parseTovrenUrl } from '@/api/links/parseTovrenUrl'
import { isFullScreen } from '@/app/pages'
import { isFirstRun } from '@/app/startUp/firstPage'
import { MMP_BRANDED_DOMAIN, mmpAppWillOpenUrl } from '@/core/analytics/attribution'
import { analyticsLogEvent } from '@/core/analyticsParamsSlice'
import {
  closeDrawer,
  focusMap,
  getCurrentRouteName,
  goBack,
  navigate,
  onNavigation,
  resetStackNavigation,
  whenNavigable,
} from '@/core/navigation'
import type { RouteName } from '@/core/routeNames'
import { setCampaignReferrer } from '@/core/userSlice'
import { linkAction } from '@/map/linkAction'
import { showLiveMap } from '@/map/mapMode'
import type { LocalNotification, PushMessage } from '@/platform/capabilities'
import { closeDialogs } from '@/platform/openDialogs'
import { dispatch, getState } from '@/store/access'
import { isIOS, isModeSplitView } from '@/ui/screen'
import { parseDeeplink } from './parseDeeplink'
import { parseTovrenNotification } from './parseTovrenNotification'

type Link = string | { url: string }
type Input = { qz_notification: PushMessage } | { notification: LocalNotification } | Link

const isOurScheme = (link: string) => /^(plovra|tovren):/.test(link)

function readNotification({ data, userInfo }: LocalNotification): DeepLinkTarget | undefined {
  // iOS reads data alone; elsewhere userInfo comes first and data stands in when it is null or
  // undefined.
  const payload = isIOS ? data : (userInfo ?? data)
  // A copy of a push holds the data of the push.
  return payload && parseTovrenNotification(payload.qz_notification ?? payload)
}

function readLink(input: Link): DeepLinkTarget {
  let link = typeof input === 'string' ? input : input.url
  if (isOurScheme(link) || link.includes(MMP_BRANDED_DOMAIN))
    link = mmpAppWillOpenUrl(link)?.redirect_url ?? link
  const target = parseTovrenUrl(link)
  // Keys are counted, not values, so a target whose one field is undefined still counts as found
  // and keeps parseDeeplink out.
  return Object.keys(target).length === 0 && link.startsWith('plovra') ? parseDeeplink(link) : target
}

function readInput(input: Input): DeepLinkTarget | undefined {
  if (typeof input === 'object') {
    if ('qz_notification' in input) return parseTovrenNotification(input.qz_notification.data)
    if ('notification' in input) return readNotification(input.notification)
    // An object with neither notification key is taken for a link, and without a text as its url
    // it ends as undefined, on which dynamicOpen stops.
    if (typeof input.url !== 'string') return undefined
  }
  return readLink(input)
}

// The pages of the first run have to be answered: what a link shows on the map waits for their end.
function afterFirstRun(show: () => void) {
  const isOver = () => !isFirstRun(getState().settings)
  if (isOver()) return show()
  const stop = onNavigation(() => {
    if (!isOver()) return
    // Unsubscribing comes first because show may navigate itself, as closeCoveringPages does, and
    // a listener still in place could run it a second time.
    stop()
    show()
  })
}

function followReferrer({ referrer, lat, lng, z }: DeepLinkTarget) {
  if (!referrer) return
  dispatch(analyticsLogEvent('custom_referrer', { referrer }))
  dispatch(setCampaignReferrer(referrer))
  // Other referrers are only logged and stored. The zoom is text here, so "0" passes while "" does
  // not.
  if (referrer !== 'website_popup' || !lat || !lng || !z) return
  const position = parseLocation(`${lat},${lng}`)
  const zoom = Number.parseInt(z, 10)
  if (!position || !Number.isFinite(zoom)) return
  showLiveMap()
  // The timer lets the rest of openTarget run first, so this focus comes after the branch taken
  // there.
  setTimeout(() => afterFirstRun(() => focusMap({ location: [position[0], position[1], zoom] })), 10)
}

// A page of the same kind gives way to the new one.
const replaces = (page: RouteName) => {
  // Looks at the current page only; one of the same kind deeper in the stack stays.
  if (getCurrentRouteName() === page) goBack()
}

function openFlightPage(flightNumber?: string, fid?: number | string) {
  replaces('NewFlightPage')
  navigate('NewFlightPage', { flightNumber, fid })
}

// Pages that hide the map give way to what it shall show.
function closeCoveringPages() {
  const page = getCurrentRouteName()
  // In split view a page that is not full screen stands beside the map and may stay; without split
  // view whatever is not the map itself is cleared.
  if (page !== 'Map' && (!isModeSplitView() || isFullScreen(page))) resetStackNavigation()
}

function openTarget(target: DeepLinkTarget) {
  followReferrer(target)
  // showLiveMap is also what closes the station card in MapControls, so a target with stations
  // must skip it.
  if (!target.stations) showLiveMap()

  const showOnMap = linkAction(target)
  // A flightId turns down both page branches: { flights: 'AB123', fid: 4567 } opens the flight
  // page, but with a flightId added it goes on to showOnMap.
  if (target.flights && !target.flightId) {
    openFlightPage(target.flights, target.fid)
  } else if (target.registration && !target.flightId) {
    replaces('AircraftPage')
    navigate('AircraftPage', { registration: target.registration, fid: target.fid })
  } else if (showOnMap) {
    afterFirstRun(() => {
      closeCoveringPages()
      showOnMap()
    })
  } else if (target.replay) {
    navigate('Replay', { id: target.replay })
  } else if (target.page === 'flight') {
    openFlightPage(target.query, target.fid)
  } else if (target.action === 'focusMap') {
    afterFirstRun(() => focusMap({ type: target.type, id: target.id }))
  }
}

/** Every way into the app from outside ends here: links, pushes and tapped notifications. */
export function dynamicOpen(input?: Input) {
  // Null has to stop here, for readInput would take it for an object and "in" throws on it. An
  // empty target is truthy and passes: it still closes the dialogs and shows the live map.
  const target = input && readInput(input)
  if (!target) return
  whenNavigable(() => {
    closeDialogs()
    closeDrawer()
    openTarget(target)
  })
}
