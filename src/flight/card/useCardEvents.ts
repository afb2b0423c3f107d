import { useEffect } from 'react'
import { analyticsLogEvent, setAnalyticsHadFirst } from '@/core/analyticsParamsSlice'
import { resetStackNavigation } from '@/core/navigation'
import { hasFlightCard } from '@/map/mapCardsSlice'
import { fetchRoute } from '@/map/mapRoutesSlice'
import { device } from '@/platform/device'
import { images } from '@/platform/images'
import { dispatch, getState } from '@/store/access'
import { useSelector } from '@/store/hooks'

const CAMERA_MOVE = 400 // ms

/** The route follows the first full record of a flight, since it ends at the flight's position. */
function askForRoute(fid: number) {
  const { markerState, isAnimating } = getState().mapCards
  // Android's maps stutter when a route is drawn while they move.
  const wait = device.os === 'android' && isAnimating ? CAMERA_MOVE : 0
  const timer = setTimeout(() => dispatch(fetchRoute(fid, markerState)), wait)
  return () => clearTimeout(timer)
}

/** What happens once when a flight is selected, and when more becomes known of it. */
export function useCardEvents() {
  const selectedId = useSelector(state => state.mapFilters.filters.flightid)
  useEffect(() => {
    if (!selectedId) return
    dispatch(setAnalyticsHadFirst('flight_card_viewed'))
    dispatch(analyticsLogEvent('flight_card_clicked'))
  }, [selectedId])

  const hasCard = useSelector(state => hasFlightCard(state.mapCards))
  useEffect(() => {
    // The flight was chosen on a page that lies over the map.
    if (hasCard && getState().mapCards.isStackOpen) resetStackNavigation()
  }, [hasCard])

  const fid = useSelector(state => state.mapCards.data.fid)
  useEffect(() => (fid ? askForRoute(fid) : undefined), [fid])

  const photo = useSelector(state => state.mapCards.flight?.aircraft.pictures?.[0]?.imageUrl)
  useEffect(() => {
    if (photo) images.preload([photo])
  }, [photo])
}
