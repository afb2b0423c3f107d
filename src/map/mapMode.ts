import { setMapInit } from '@/core/settingsSlice'
import { dispatch, getState } from '@/store/access'

/** The part of the filter that lets only the fleet or certain airlines, airports, routes and aircraft through: off. */
export const noEntities = { ff: null, far: null, airline: null, airport: null, routes: null, aircraft: null }

export const isFleetMode = () => getState().settings.map === 'fleet-tracker'

export const showLiveMap = () => dispatch(setMapInit({ map: 'live' }))
