/*
 * Decides what one press on the map or on the back button closes. Both functions read the state
 * once and take the first branch that fits, so the order of the branches is the order of closing.
 * A press on the map begins with the flight card, the back button with the airport board.
 */
import { closeAirportLive } from '@/airports/live/closeAirportLive'
import { resetStackNavigation, shouldUpdateMap } from '@/core/navigation'
import type { FoldingPanel } from '@/fleet/FleetTracker'
import { toggleAirportLive } from '@/map/airportLiveSlice'
import { closeFlightCard } from '@/map/closeFlightCard'
import { toggleControls } from '@/map/controlsVisibility'
import { discardAirportCard, hasFlightCard, manageToCardStack } from '@/map/mapCardsSlice'
import { showLiveMap } from '@/map/mapMode'
import { checkAirport, checkLive } from '@/map/searchSlice'
import { dispatch, getState } from '@/store/access'

/** A press on an empty spot closes what is open; with nothing open it hides or shows the controls. */
export function mapClick(fleetPanel: FoldingPanel | null) {
  const { airportLive, mapCards, settings } = getState()
  // Any press on the map forgets the cards to go back to, also one that only closes a page.
  dispatch(manageToCardStack('reset'))
  if (mapCards.splitViewFocus) resetStackNavigation()
  else if (hasFlightCard(mapCards)) {
    closeFlightCard(true)
    // Tested on the state from before the flight card closed; a board hidden for the flight must
    // go too.
    if (airportLive.isVisible || airportLive.hiddenForFlight) dispatch(toggleAirportLive())
  } else if (airportLive.isVisible) closeAirportLive()
  else if (mapCards.airport) dispatch(discardAirportCard())
  else if (typeof settings.map === 'object') showLiveMap()
  else if (fleetPanel?.isExpanded()) fleetPanel.collapse()
  else if (!mapCards.playback.visible) toggleControls()
}

// The stack holds flight ids, which are numbers, and airport codes.
function reopenCard(card: number | string) {
  // 'LPPT' is not a number and goes to the airport check; 7 and '7' both count as flights.
  dispatch(Number.isNaN(Number(card)) ? checkAirport(String(card)) : checkLive(card))
  dispatch(manageToCardStack('pop'))
}

/** The system's back button. False: nothing was left to close. */
export function mapBack(fleetPanel: FoldingPanel | null): boolean {
  const { airportLive, mapCards, settings } = getState()
  // An open panel ends the matter here with false, before any card is touched.
  if (fleetPanel?.isExpanded()) return false
  else if (!shouldUpdateMap()) return false
  else if (airportLive.isVisible) closeAirportLive()
  else if (settings.map === 'live' && mapCards.stack.length > 1) reopenCard(mapCards.stack.at(-2)!)
  else if (hasFlightCard(mapCards)) closeFlightCard(true)
  else if (mapCards.airport) dispatch(discardAirportCard())
  else if (typeof settings.map === 'object') showLiveMap()
  else if (mapCards.menuHide && !settings.vhf) toggleControls()
  else return false
  return true
}
