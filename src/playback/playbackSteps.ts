import type { Playback } from '@/api/playback/playback'
import { getPlaybackTimestamp } from '@/api/playback/playbackClock'
import { closeFlightCard } from '@/map/closeFlightCard'
import { discardAirportCard, selectPlayback, updatePlayback } from '@/map/mapCardsSlice'
import { updateFilterTimestamp } from '@/map/mapFiltersSlice'
import { clearMarkers, fetchData } from '@/map/mapMarkersSlice'
import { showLiveMap } from '@/map/mapMode'
import { discardRoutes } from '@/map/mapRoutesSlice'
import { dispatch, getState } from '@/store/access'

const current = () => selectPlayback(getState())

function updatePlaybackState(changes: Partial<Playback>) {
  dispatch(updatePlayback(changes, getPlaybackTimestamp(getState().user.data, current()), Date.now()))
}

function emptyMap() {
  dispatch(discardRoutes())
  dispatch(clearMarkers())
  dispatch(updateFilterTimestamp(false)) // the next answer has to hold every aircraft, also still ones
}

/** Shows the aircraft of the new time. While playback stands still, one answer is enough. */
function updateMapMarkers() {
  const { enabled, playing } = current()
  emptyMap()
  dispatch(fetchData(true, null, enabled && !playing))
}

export function playOrPause() {
  const { enabled, playing } = current()
  if (playing) return updatePlaybackState({ playing: false })
  if (!enabled) {
    // A receiver knows only what it hears now.
    if (typeof getState().settings.map === 'object') showLiveMap()
    emptyMap()
  }
  updatePlaybackState({ playing: true })
  dispatch(fetchData())
}

// The map leaves the present with each of the following three, also before the first play.

export function restart() {
  const { dateStart } = current()
  updatePlaybackState({ enabled: true, start: dateStart, t: dateStart })
  updateMapMarkers()
}

export function seek(time: number) {
  updatePlaybackState({ enabled: true, playing: false, t: time })
  updateMapMarkers()
}

export function showRange(start: number, end: number) {
  updatePlaybackState({ enabled: true, t: start, start, dateStart: start, dateEnd: end })
  updateMapMarkers()
}

export function setRate(rate: number) {
  updatePlaybackState({ rate })
  // The aircraft were on their way at the old speed.
  if (current().playing) dispatch(fetchData())
}

export const toggleLoop = () => updatePlaybackState({ loop: !current().loop })

/** The map keeps its aircraft until the next regular answer. */
export function reachEnd() {
  const { loop, dateStart } = current()
  const lastChanged = Date.now()
  updatePlaybackState(
    loop ? { start: dateStart, t: dateStart, playing: true, lastChanged } : { playing: false, lastChanged },
  )
}

/** Brings the present back. */
export function closePlayback() {
  const { enabled } = current()
  closeFlightCard(true)
  if (getState().mapCards.airport) dispatch(discardAirportCard())
  updatePlaybackState({
    visible: false,
    enabled: false,
    playing: false,
    t: null,
    dateStart: null,
    dateEnd: null,
    rate: 2,
    start: null,
  })
  if (enabled) updateMapMarkers()
}
