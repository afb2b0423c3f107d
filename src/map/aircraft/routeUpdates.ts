import type { RoutePoint } from '@/api/markers/types'
import { convert } from '@/geo/geometry'
import { updateFlightCardCoords } from '@/map/mapCardsSlice'
import { splitRoute, updateActualRoute, updateDestinationRoute } from '@/map/mapRoutesSlice'
import type { AircraftMarkerProps } from '@/map/QZMarker'
import { canLinesGrow } from '@/platform/map/growingLines'
import { dispatch, getState } from '@/store/access'

type Move = Parameters<NonNullable<AircraftMarkerProps['markerSelectedMoved']>>
const PAUSE = 50 // ms between two extensions of a route by gliding aircraft

/** Takes the drawn route of an aircraft along as it moves. */
function updateRoute(...[id, position, isReport, previousSource, source]: Move) {
  const { mapCards, mapFilters } = getState()
  const point = position as RoutePoint
  const { fid, apdstla, apdstlo } = mapCards.data
  // The open card knows only where its own flight goes.
  const destination = Number(fid) === Number(id) && convert(apdstla, apdstlo)
  if (destination) dispatch(updateDestinationRoute(id, point, destination))
  dispatch(updateActualRoute(id, point, isReport, source, previousSource || undefined))
  if (isReport && Number(id) === Number(mapFilters.filters.flightid))
    dispatch(updateFlightCardCoords(position))
  if (previousSource) dispatch(splitRoute(id, point, source))
}

/** `updateRoute` for steps of the animation: the first at once, then the latest of each pause. */
export function throttledRouteUpdates() {
  let timer: ReturnType<typeof setTimeout> | undefined
  let latest: Move | undefined
  const next = () => {
    timer = undefined
    if (!latest) return
    const move = latest
    latest = undefined
    run(move)
  }
  const run = (move: Move) => {
    updateRoute(...move)
    timer = setTimeout(next, PAUSE)
  }
  return {
    report(...move: Move) {
      // A step from before the report would draw the route back again.
      if (latest?.[0] === move[0]) latest = undefined
      updateRoute(...move)
    },
    step(...move: Move) {
      if (!canLinesGrow) return
      if (timer) latest = move
      else run(move)
    },
    stop() {
      clearTimeout(timer)
      timer = undefined
      latest = undefined
    },
  }
}
