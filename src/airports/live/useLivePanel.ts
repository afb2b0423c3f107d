/*
 * Runs what the live airport panel does without being asked: it hides and returns the map's
 * controls, moves the camera, and on opening loads a board or starts the choice of an airport.
 * These effects follow the slice, so whoever toggles the panel there sets them off. Just the
 * loading and picking flags are local, and the caller gets them together with `load`.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { fetchAirportLive, type LiveAirport, selectAirportLive } from '@/map/airportLiveSlice'
import { hideControls, returnControls } from '@/map/controlsVisibility'
import type { MapController } from '@/map/mapController'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { getDimensions, isLandscape, isModeSplitView } from '@/ui/screen'

const AFTER_SLIDE = 100 // ms

/** Hides the map's controls while the panel shows. */
function useMapControls(isVisible: boolean) {
  const wasVisible = useRef(false)
  useEffect(() => {
    // The ref starts as false, so mounting with a closed panel does nothing. Without this check
    // the mount would return controls that something else had hidden.
    if (isVisible === wasVisible.current) return
    wasVisible.current = isVisible
    const timer = setTimeout(() => (isVisible ? hideControls() : returnControls()), AFTER_SLIDE)
    return () => clearTimeout(timer)
  }, [isVisible])
}

function placeOf({ lat, lon, latitude, longitude }: LiveAirport) {
  if (lat && lon) return { latitude: lat, longitude: lon }
  return latitude && longitude ? { latitude, longitude } : undefined
}

/** Keeps the airport in the middle of what the panel leaves of the map. */
function useFocus(mapController: MapController, panelHeight: number) {
  const { airport, isVisible } = useSelector(selectAirportLive)
  const isWide = isLandscape()
  const focusAirport = useEffectEvent(() => {
    const place = airport && placeOf(airport)
    if (!place) return
    const { scale } = getDimensions()
    const column = isModeSplitView()
    // The padding is scaled: a panel height of 400 at scale 3 gives 1200 at the bottom. In split
    // view the column on the left is kept free instead.
    const edgePadding = column ? { left: column * scale } : { bottom: panelHeight * scale }
    mapController('animateCamera', place, 550, { edgePadding, zoom: 13 })
    // Starts 50 ms after the first animation should have ended and repeats its target without the
    // zoom. The timer is returned so that the effect can cancel it.
    return setTimeout(() => mapController('animateCamera', place, 250, { edgePadding }), 600)
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: a turned screen leaves another part of the map.
  useEffect(() => {
    if (!isVisible) return
    const timer = focusAirport()
    return () => clearTimeout(timer)
  }, [isVisible, airport, isWide])
}

/** What the panel does by itself. `load` asks for a board that the user waits for. */
export function useLivePanel(mapController: MapController, panelHeight: number) {
  const { airport, data, isFetching, isVisible } = useSelector(selectAirportLive)
  const [isLoading, setLoading] = useState(false)
  const [isPicking, setPicking] = useState(false)
  useMapControls(isVisible)
  useFocus(mapController, panelHeight)

  function load(wanted: LiveAirport) {
    setLoading(true)
    dispatch(fetchAirportLive(wanted))
  }
  useEffect(() => {
    if (!isFetching) setLoading(false)
  }, [isFetching])

  // Sees the airport and the data of the moment of opening. Rows in either direction are enough to
  // skip the request.
  const open = useEffectEvent(() => {
    if (!airport) setPicking(true)
    else if (!data.dataFrom?.length && !data.dataTo?.length) load(airport)
  })
  useEffect(() => {
    if (isVisible) open()
    else setPicking(false)
  }, [isVisible])

  return { isLoading, load, isPicking, setPicking }
}
