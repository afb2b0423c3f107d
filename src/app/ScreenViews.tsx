import { getDrawerStatusFromState } from '@react-navigation/drawer'
import type { DrawerNavigationState, ParamListBase } from '@react-navigation/native'
import { useEffect, useSyncExternalStore } from 'react'
import { claritySetCurrentScreenName } from '@/core/analytics/sessionReplay'
import { getCurrentRouteName, mapNavigationRef, onNavigation } from '@/core/navigation'
import { hasFlightCard } from '@/map/mapCardsSlice'
import { analytics } from '@/platform/analytics'
import { crashReporter } from '@/platform/crashReporter'
import { useSelector } from '@/store/hooks'
import type { RootState } from '@/store/state'

function isMenuOpen() {
  const drawer = mapNavigationRef.isReady() && mapNavigationRef.getRootState()
  return !!drawer && getDrawerStatusFromState(drawer as DrawerNavigationState<ParamListBase>) === 'open'
}

function pageOnTop() {
  const page = getCurrentRouteName()
  return page === 'Map' && isMenuOpen() ? 'Menu' : page
}

/** What the map shows, and of which flight or airport. */
function mapScreen({
  mapCards,
  mapFilters,
  airportLive,
  settings,
}: RootState): [name: string, subject?: unknown] {
  if (mapCards.playback.visible) return ['Playback']
  if (hasFlightCard(mapCards)) return ['FlightCard', mapFilters.filters.flightid]
  if (mapCards.airport) return ['AirportCard', mapCards.airport[0]]
  if (airportLive.isVisible) return ['AirportNext']
  if (settings.map === 'fleet-tracker') return ['FleetTracker']
  return [settings.map === 'live' ? 'Map' : 'Station']
}

/** Tells the services that record or count what the user sees. Draws nothing. */
export function ScreenViews() {
  const page = useSyncExternalStore(onNavigation, pageOnTop)
  const [map, subject] = useSelector(mapScreen, ([a, b], [c, d]) => a === c && b === d)

  const recorded = page === 'Map' ? map : page
  useEffect(() => {
    if (recorded !== 'Loading') claritySetCurrentScreenName(recorded)
  }, [recorded])

  // A receiver's station and the live movements of an airport are views of the map.
  const mapView = map === 'Station' || map === 'AirportNext' ? 'Map' : map
  const isMap = page === 'Map' || page === 'Menu'
  const counted = isMap ? mapView : page
  // biome-ignore lint/correctness/useExhaustiveDependencies: the card of another flight is another view.
  useEffect(() => {
    if (counted === 'Loading') return
    crashReporter.log(counted)
    analytics.logScreenView({ screen_name: counted, screen_class: counted })
  }, [counted, isMap && subject])

  return null
}
