import { memo } from 'react'
import type { MapFilter } from '@/api/constants/mapFilter'
import type { FlightMarker, RouteSegment } from '@/api/markers/types'
import { Trail } from './trails/Trail'
import { drawnPieces, flightsInFilter } from './trails/trailPieces'

interface RoutesProps {
  routes: Record<string, RouteSegment[]>
  markers?: FlightMarker[]
  filters?: MapFilter
  filtersEnabled?: boolean
  showFiledFlightPlan?: boolean
  replay?: boolean
}

interface FlightTrailProps {
  fid: string
  pieces: RouteSegment[]
  isOther: boolean
  showFiledFlightPlan: boolean
}

// The selected flight grows many times a second, while a hundred others stay as they are.
const FlightTrail = memo(({ fid, pieces, isOther, showFiledFlightPlan }: FlightTrailProps) =>
  drawnPieces(pieces, isOther, showFiledFlightPlan).map((piece, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a piece is known by its place in the route.
    <Trail key={index} trail={piece} fid={fid} index={index} />
  )),
)

/** Every trail on the map: the selected flight's route and the last trails of the others. */
export function Routes({
  routes,
  markers = [],
  filters,
  filtersEnabled,
  showFiledFlightPlan = false,
  replay = false,
}: RoutesProps) {
  const left = filtersEnabled && filters ? flightsInFilter(markers, filters) : null
  return Object.entries(routes).map(([fid, pieces]) => {
    const isOther = !replay && Number(fid) !== Number(filters?.flightid)
    if (isOther && left && !left.has(fid)) return null
    return (
      <FlightTrail
        key={fid}
        fid={fid}
        pieces={pieces}
        isOther={isOther}
        showFiledFlightPlan={showFiledFlightPlan}
      />
    )
  })
}
