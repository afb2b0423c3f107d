import type { FlightMarker } from '@/api/markers/types'
import { getApproximateLabelDimensions } from '@/map/labelSize'
import type { ScreenPoint, Size } from '@/platform/capabilities'
import type { LabelOptions } from './labelParts'

export type Placement = readonly [vertical: 'top' | 'bottom', horizontal: 'left' | 'right']
export type Rectangle = ScreenPoint & Size

const topLeft: Placement = ['top', 'left']
const topRight: Placement = ['top', 'right']
const bottomLeft: Placement = ['bottom', 'left']
const bottomRight: Placement = ['bottom', 'right']

/** The corners around an aircraft in the order in which they are tried: behind it first. */
export function getLabelPlacements(heading: number | '' = 0): Placement[] {
  if (Number(heading) <= 90) return [bottomLeft, bottomRight, topLeft, topRight]
  if (Number(heading) <= 180) return [topLeft, bottomLeft, topRight, bottomRight]
  if (Number(heading) <= 270) return [topRight, topLeft, bottomRight, bottomLeft]
  return [bottomRight, bottomLeft, topRight, topLeft]
}

const getAircraftRectangle = ({ x, y }: ScreenPoint, margin: number): Rectangle => ({
  x: x - margin,
  y: y - margin,
  width: 2 * margin,
  height: 2 * margin,
})

const getLabelRectangle = (
  { x, y }: ScreenPoint,
  { width, height }: Size,
  [vertical, horizontal]: Placement,
  margin: number,
): Rectangle => ({
  x: horizontal === 'right' ? x + margin : x - width - margin,
  y: vertical === 'bottom' ? y + margin : y - height - margin,
  width,
  height,
})

/** Whether two rectangles cover each other; touching edges do not. */
const overlaps = (a?: Rectangle, b?: Rectangle) =>
  !!a && !!b && a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height

const isInside = ({ x, y, width, height }: Rectangle, map?: Size) =>
  !map || (x > 0 && y > 0 && x + width < map.width && y + height < map.height)

interface PlacedLabel {
  aircraft: Rectangle
  label?: Rectangle // none when no corner was free
  placements: Rectangle[] // tried before, but taken
}

/** Where the labels stand on the map, by flight id. */
export const overlapRectangles = new Map<string, PlacedLabel>()

/** Gives each label a corner beside its aircraft where it covers no other label and no other aircraft. */
export class LabelPlacer {
  mapSize?: Size
  options?: LabelOptions
  selectedId?: number | null
  private markers: FlightMarker[] = []
  private byId?: Map<string, FlightMarker>

  constructor(private readonly placed = overlapRectangles) {}

  /** Labels of aircraft that left the map no longer stand in the way. */
  setMarkers(markers: FlightMarker[]) {
    this.markers = markers
    this.byId = undefined
    for (const id of this.placed.keys()) if (!this.find(id)) this.placed.delete(id)
  }

  removeLabel(flightId: string) {
    this.placed.delete(flightId)
  }

  updateLabel(flightId: string, point: ScreenPoint, margin: number, size?: Size): Placement | undefined {
    const marker = this.find(flightId)
    if (!marker || !this.options) return
    this.placed.delete(flightId)

    const aircraft = getAircraftRectangle(point, margin)
    const labelSize = size ?? getApproximateLabelDimensions(this.options, marker.info)
    const mayCover = this.options.overlapLabels || Number(flightId) === Number(this.selectedId)
    const placements: Rectangle[] = []
    for (const placement of getLabelPlacements(marker.info.angle)) {
      const label = getLabelRectangle(point, labelSize, placement, margin)
      if (!isInside(label, this.mapSize)) continue
      if (mayCover || this.isFree(label)) {
        this.placed.set(flightId, { aircraft, label, placements })
        return placement
      }
      placements.push(label)
    }
    this.placed.set(flightId, { aircraft, placements })
  }

  private find(flightId: string) {
    // Most answers bring more aircraft than labels could be drawn for: then nobody asks.
    this.byId ??= new Map(this.markers.map(marker => [marker.id, marker]))
    return this.byId.get(flightId)
  }

  private isFree(rectangle: Rectangle) {
    for (const other of this.placed.values())
      if (overlaps(rectangle, other.label) || overlaps(rectangle, other.aircraft)) return false
    return true
  }
}
