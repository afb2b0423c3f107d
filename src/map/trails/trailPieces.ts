import { hasUserFilters, type MapFilter } from '@/api/constants/mapFilter'
import type { FlightMarker, RouteSegment } from '@/api/markers/types'

export const ESTIMATED = '#000000'
export const TO_DESTINATION = 'rgba(255,255,255,0.6)'
export const FLIGHT_PLAN = 'rgba(0,0,255,0.9)'
const GREEN = '#19f205'

const isPlanned = ({ fpla, color }: RouteSegment) => fpla || color === TO_DESTINATION || color === FLIGHT_PLAN

// Points without an altitude go on in the colour of the point before them.
function filledColors(colors: string[]) {
  if (!colors.includes(ESTIMATED)) return colors
  let last = GREEN
  return colors.map(color => {
    if (color !== ESTIMATED) last = color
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
      const color = isOther && piece.color === ESTIMATED ? held : piece.color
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
