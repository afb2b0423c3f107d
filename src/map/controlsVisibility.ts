import { dispatch, getState } from '@/store/access'
import { toggleUXHide } from './mapCardsSlice'

// The controls of the map stay away as long as a radio plays.
const change = (isHidden?: boolean) => dispatch(toggleUXHide(isHidden, getState().settings.vhf || false))

export const hideControls = () => change(true)
export const toggleControls = () => change()

/** For whatever took the place of the map's controls and ends: they return, unless something else still has it. */
export function returnControls() {
  const { airportLive, mapCards, settings } = getState()
  const hasPanel = airportLive.isVisible || airportLive.hiddenForFlight || mapCards.playback.visible
  change(settings.map !== 'live' || mapCards.splitViewFocus || hasPanel)
}
