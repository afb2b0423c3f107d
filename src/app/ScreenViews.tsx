import { getDrawerStatusFromState } from '@react-navigation/drawer'
import type { DrawerNavigationState, ParamListBase } from '@react-navigation/native'
import { useEffect, useRef, useSyncExternalStore } from 'react'
import { claritySetCurrentScreenName } from '@/core/analytics/sessionReplay'
import { getCurrentRouteName, mapNavigationRef, stackNavigationRef } from '@/core/navigation'
import { hasFlightCard } from '@/map/mapCardsSlice'
import { analytics } from '@/platform/analytics'
import { crashReporter } from '@/platform/crashReporter'
import { useSelector } from '@/store/hooks'
import type { RootState } from '@/store/state'

function onNavigation(listener: () => void) {
  const stops = [stackNavigationRef, mapNavigationRef].flatMap(ref => [
    ref.addListener('ready', listener),
    ref.addListener('state', listener),
  ])
  return () => {
    for (const stop of stops) stop()
  }
}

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

// Parts of the map's screen rather than screens: only recordings name them.
const parts = ['Menu', 'Station', 'AirportNext']

/** Tells the services that count or record what the user sees. Draws nothing. */
export function ScreenViews() {
  const page = useSyncExternalStore(onNavigation, pageOnTop)
  const [name, subject] = useSelector(mapScreen, ([a, b], [c, d]) => a === c && b === d)
  const [screen, of] = page === 'Map' ? [name, subject] : [page]
  const counted = useRef('')

  useEffect(() => {
    if (screen === 'Loading') return
    claritySetCurrentScreenName(screen)
    const view = `${screen} ${of ?? ''}`
    if (parts.includes(screen) || counted.current === view) return
    counted.current = view
    crashReporter.log(screen)
    analytics.logScreenView({ screen_name: screen, screen_class: screen })
  }, [screen, of])

  return null
}
