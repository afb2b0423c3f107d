import type { Action } from 'redux'
import { REHYDRATE } from 'redux-persist'
import { call, put, select, take } from 'typed-redux-saga'
import type { StationInfo } from '@/contract/stations'
import { type setMapInit, setVHF } from '@/core/settingsSlice'
import { hideControls, returnControls } from '@/map/controlsVisibility'
import { discardAirportCard } from '@/map/mapCardsSlice'
import { followMode } from '@/map/modeSaga'
import { takeEvery } from '@/store/effects'
import type { RootState } from '@/store/state'
import { discardStation, type stationLoaded, type stationTargeted } from './stationSlice'

const selectIsStationMode = ({ settings }: RootState) => typeof settings.map === 'object'

/** A receiver that also hears the air traffic radio plays it at once. */
function* playRadio({ sn = '', audio, MonitoredFacility: facility, coords }: StationInfo) {
  if (!audio && !sn.startsWith('EXTVHF')) return
  const { vhf } = yield* select((state: RootState) => state.settings)
  const [chosen, chosenFacility, place] = vhf || []
  const isComplete = (!facility || chosenFacility === facility) && (!coords || place?.latitude !== undefined)
  // Already chosen, and perhaps paused, on an earlier visit.
  if (chosen === sn && isComplete) return
  yield* put(setVHF([sn, facility, { latitude: coords?.lat, longitude: coords?.lng }]))
}

function* keepMode() {
  // Its record comes again whenever a page leads back to the map. The radio chosen there then goes on.
  let known: string | undefined
  for (;;) {
    const { type, data } = yield* take<ReturnType<typeof stationTargeted | typeof stationLoaded>>([
      'STATION/STATION_PRE_DATA',
      'STATION/FETCHING_DATA_SUCCESS',
    ])
    // The main sheet would cover the station's card.
    yield* call(hideControls)
    if (data.sn !== known) yield* call(playRadio, data)
    if (type === 'STATION/FETCHING_DATA_SUCCESS') known = data.sn
  }
}

function* leaveMode() {
  yield* put(discardStation())
  yield* call(returnControls)
}

/** An airport's card from before would cover that of the station. */
function* uncoverStation({ map }: ReturnType<typeof setMapInit>) {
  const { airport } = yield* select((state: RootState) => state.mapCards)
  if (typeof map.map === 'object' && airport) yield* put(discardAirportCard())
}

// A station that was shown when the app closed comes back with the rest of the state.
const isModeChange = ({ type }: Action) => type === 'SETTINGS/SET_MAP_INIT' || type === REHYDRATE

/** What the map does for a station as long as it shows one. */
export function* stationModeSaga() {
  yield* takeEvery('SETTINGS/SET_MAP_INIT', uncoverStation)
  yield* followMode({ isOn: selectIsStationMode, isChange: isModeChange, keep: keepMode, leave: leaveMode })
}
