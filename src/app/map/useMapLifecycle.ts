import { type RefObject, useEffect, useMemo, useRef, useState, useSyncExternalStore } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import { isFullScreen } from '@/app/pages'
import { getCurrentRouteName, onNavigation, setParams } from '@/core/navigation'
import type { MapParams, RouteName } from '@/core/routeNames'
import type { FoldingPanel } from '@/fleet/FleetTracker'
import { validate } from '@/geo/geometry'
import { locationZoomToDelta } from '@/geo/region'
import { makeRegionChanges } from '@/map/camera/regionChanges'
import { toggleControls } from '@/map/controlsVisibility'
import type { MapController } from '@/map/mapController'
import { setWeatherModal } from '@/map/mapOptionsSlice'
import { crashReporter } from '@/platform/crashReporter'
import { lifecycle } from '@/platform/lifecycle'
import { screen } from '@/platform/screen'
import { dispatch, getState } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { getDimensions } from '@/ui/screen'
import { mapBack } from './mapPresses'

/** Answers the system's back button for as long as the map is there. */
export function useMapStart(fleetPanel: RefObject<FoldingPanel | null>) {
  useEffect(() => {
    const stopBack = lifecycle.onBack(() => mapBack(fleetPanel.current))
    dispatch(setWeatherModal({ open: false }))
    crashReporter.log('Map Mounted')
    return () => {
      stopBack()
      if (!getState().mapCards.menuHide) toggleControls()
    }
  }, [fleetPanel])
}

/** When the app starts on a page that covers the map, the map is drawn only once that page has closed. */
export function useIsMapWanted(firstPage: RouteName = 'Empty') {
  const isBeside = useSelector(state => state.mapCards.splitViewFocus) && !isFullScreen(firstPage)
  const [isWanted, setWanted] = useState(firstPage === 'Empty')
  if (isBeside && !isWanted) setWanted(true)
  useEffect(() => {
    if (isWanted) return
    return onNavigation(() => {
      if (getCurrentRouteName() !== 'Map') return
      screen.showSplash()
      setWanted(true)
    })
  }, [isWanted])
  return isWanted
}

const isReplayOnTop = () => getCurrentRouteName() === 'Replay'

/** A replay covers the map, but a page that a notice opens above the replay may stand beside it. */
export function useIsCoveredByReplay() {
  const isOnTop = useSyncExternalStore(onNavigation, isReplayOnTop)
  return useSelector(state => state.mapRoutes.isReplay) && isOnTop
}

export function useRegionChanges(width: number) {
  const latest = useRef(width)
  latest.current = width
  return useMemo(() => makeRegionChanges(() => latest.current), [])
}

/** Goes to the place that a page or a link names, also when the link has opened the app. */
export function useLocationParam({ location }: MapParams, mapController: MapController, isReady: boolean) {
  useEffect(() => {
    if (!location || !isReady) return
    mapController('animateToRegion', locationZoomToDelta(getState().mapRegion.region, location))
    setTimeout(() => setParams({ location: undefined }), 10)
  }, [location, mapController, isReady])
}

type Dimensions = ReturnType<typeof getDimensions>

/** Keeps what the user looks at in view when the map changes its size. Without a card the map keeps its middle by itself. */
export function useResize(mapController: MapController, setDimensions: (dimensions: Dimensions) => void) {
  const shown = useRef(getDimensions())
  return ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const { width, height } = layout
    if (width === shown.current.width && height === shown.current.height) return
    shown.current = { width, height, scale: getDimensions().scale }
    setDimensions(shown.current)

    const { data, airport } = getState().mapCards
    const flight = { latitude: data.la, longitude: data.lo }
    if (validate(flight)) mapController('animateCamera', flight, 150)
    else if (airport) mapController('animateCamera', { latitude: airport[3], longitude: airport[4] })
  }
}
