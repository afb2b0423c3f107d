import { dispatch, getState } from '@/store/access'
import { discardFlightCard } from './mapCardsSlice'

/** The map's controls return with it, unless the map shows a fleet or a station. */
export const closeFlightCard = (isByUser = false) =>
  dispatch(discardFlightCard(isByUser, getState().settings.map !== 'live'))
