import { hasUserFilters, type MapFilter } from '@/api/constants/mapFilter'
import { destinationColor, estimatedColor, planColor } from '@/api/markers/routeColors'
import type { FlightMarker, RouteSegment } from '@/api/markers/types'

const GREEN = '#19f205'

const isPlanned = ({ fpla, color }: RouteSegment) => fpla || color === destinationColor || color === planColor

// Points without an altitude go on in the colour of the point before them.
function filledColors(colors: string[]) {
  if (!colors.includes(estimatedColor)) return colors
  let last = GREEN
  return colors.map(color => {
    if (color !== estimatedColor) last = color
    return last
  })
}

/** The pieces of one flight as they are drawn. Other flights' estimated pieces take the colour before them. */
export function drawnPieces(pieces: RouteSegment[], isOther: boolean, showFiledFlightPlan: boolean) {
  let held = GREEN
  return pieces
    .filter(piece => showFiledFlightPlan || !piece.fpla)
    .map(piece => {
      if (isPlanned(piece)) return piece
      const colors = filledColors(piece.colors)
      const color = isOther && piece.color === estimatedColor ? held : piece.color
      held = colors.at(-1) ?? GREEN
      return { ...piece, color, colors }
    })
}

const within = (value: number, range?: [number, number] | null) =>
  !range || (value >= range[0] && value <= range[1])

/** The flights whose trails a filter of the user leaves: those inside its altitude and speed. Null: all. */
export function flightsInFilter(markers: FlightMarker[], filters: MapFilter): Set<string> | null {
  if (!hasUserFilters(filters)) return null
  const left = markers.filter(
    ({ info: { fal, speed } }) =>
      fal && speed && within(fal, filters.altitude) && within(speed, filters.speed),
  )
  return new Set(left.map(({ id }) => id))
}
