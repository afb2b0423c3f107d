/*
 * Turns route parameters and search state into changes of the map's mode, filters and pages. A
 * flight from a link is first put into the search state, so links and searches end in the same
 * selection. Requests are cleared once handled, which lets the same one be made again, and refs
 * hold the last value seen so that mounting alone triggers nothing.
 */
import { useEffect, useRef } from 'react'
import { focusMap, navigate, setParams } from '@/core/navigation'
import type { MapParams } from '@/core/routeNames'
import { setMapInit } from '@/core/settingsSlice'
import { t } from '@/i18n/i18n'
import { resetFilter, updateFilterTimestamp, updateMapFilter } from '@/map/mapFiltersSlice'
import { fetchData } from '@/map/mapMarkersSlice'
import { showLiveMap } from '@/map/mapMode'
import { checkAirport, checkLive, discardChecker, type FilterMapKind, filterMap } from '@/map/searchSlice'
import { fetchStation } from '@/stations/stationSlice'
import { dispatch, getState } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { usePopup } from '@/ui/popups/usePopup'
import { enterMode } from './mapModes'

/** Follows the map's mode, whoever changes it: the user, a page or a link. */
export function useMapMode({ key }: MapParams) {
  const mode = useSelector(state => state.settings.map)
  const shownMode = useRef(mode)
  const { openAlert } = usePopup()

  useEffect(() => {
    // A change of mode comes before any key. The branches below that change the mode rely on this:
    // the effect runs again and enters the new mode here.
    if (shownMode.current !== mode) {
      shownMode.current = mode
      enterMode(mode)
    } else if (key === 'Map' && mode === 'fleet-tracker') {
      showLiveMap()
    } else if (key === 'Map' && mode !== 'live') {
      setParams({ key: 'Station', current: 'station' })
      dispatch(fetchStation())
    } else if (key === 'fleet-tracker' && mode === 'fleet-tracker') {
      setParams({ key: null }) // or the next request for the fleet would change nothing
    } else if (key === 'fleet-tracker') {
      // Without an email the user counts as signed out: the mode stays and an alert opens.
      if (getState().user.data.email) {
        setParams({ key: null, current: 'fleet-tracker' })
        dispatch(setMapInit({ map: 'fleet-tracker' }))
      } else {
        openAlert({ title: t('fleetTracker'), text: t('signInAccessFeature'), buttonText: t('ok') })
        setParams({ key: null })
      }
    }
  }, [mode, key, openAlert])

  const designator = useSelector(state => state.settings.units.designator)
  const shownDesignator = useRef(designator)
  useEffect(() => {
    // Stops the first run, when nothing has changed yet.
    if (shownDesignator.current === designator) return
    shownDesignator.current = designator
    dispatch(updateFilterTimestamp(false)) // aircraft without a newer position have other codes, too
    dispatch(fetchData())
  }, [designator])
}

function selectLiveFlight(fid: number, keepsFleet: boolean) {
  const { settings, search, mapFilters } = getState()
  // Compared as numbers, so a filter of '7' matches flight 7.
  const isSelected = Number(mapFilters.filters.flightid) === fid
  if (isSelected) {
    focusMap(keepsFleet ? { key: 'fleet-tracker' } : {}) // its aircraft may have gone meanwhile
  } else if (Number.isSafeInteger(fid)) {
    // A link may hold anything in place of an id.
    if (keepsFleet) setParams({ fleet: undefined })
    else if (settings.map !== 'live') showLiveMap()
    // Comes after showLiveMap, so the flight is set once the mode has been switched.
    dispatch(updateMapFilter({ flightid: fid, zoom: search.setMapZoom }))
    focusMap(keepsFleet ? { key: 'fleet-tracker' } : {})
    dispatch(fetchData())
  }
  // Runs on every path, also for an id that was refused. It sets the request back to 0, without
  // which asking for the same flight twice would change nothing.
  dispatch(discardChecker())
}

function showTarget(type: string, id: string | number, isFilter?: boolean) {
  if (type === 'flight') dispatch(checkLive(id))
  else if (type === 'airport' && !isFilter) dispatch(checkAirport(String(id)))
  else if (['airport', 'aircraft', 'airline'].includes(type)) {
    // Clears the old filters first, so the new one stands alone. Types not listed here are
    // ignored.
    dispatch(resetFilter())
    dispatch(filterMap(type as FilterMapKind, String(id)))
  }
}

/** Shows what searches, links and other pages ask the map for. */
export function useMapRequests({ type, id, filter, fleet }: MapParams) {
  const flightId = useSelector(state => state.search.checkLive)
  // biome-ignore lint/correctness/useExhaustiveDependencies: the fleet flag only tells how to select.
  useEffect(() => {
    // The 0 that discardChecker leaves runs this effect once more and is skipped.
    if (flightId) selectLiveFlight(Number(flightId), !!fleet)
  }, [flightId])

  useEffect(() => {
    if (!type || !id) return
    showTarget(type, id, filter)
    // The cleared parameters run the effect again, and it returns at its first check.
    setParams({ type: undefined, id: undefined, filter: undefined })
  }, [type, id, filter])

  const notFound = useSelector(state => state.search.searchHistory)
  // An entry that was there before the map mounted counts as seen and opens no page.
  const seen = useRef(notFound)
  useEffect(() => {
    if (notFound && notFound !== seen.current) {
      if (notFound.type === 'airports') navigate('AirportPage', notFound)
      else navigate('NewFlightPage', notFound)
    }
    // Also remembers an empty value, so that an entry which comes back after it opens its page
    // again.
    seen.current = notFound
  }, [notFound])
}
