/*
 * Lets tests look up a shown map by its test ID, read its state and press what lies on it. The
 * probe keeps no state of its own: its methods ask the map anew, so one probe stays right while
 * the map moves. Points are handed out in the page's coordinates, though the map counts from its
 * own corner.
 */
import { coordinateOf } from './geo/mercator'
import { regionOf, visiblePoints } from './geo/view'
import type { Shape } from './shapes/shapes'
import { shownMaps } from './shownMaps'
import type { MapProbe } from './types'
import type { WebMap } from './webMap'

/** What tests may see of a map and do to it; nothing while no such map is shown. */
export function probeOf(testID: string): MapProbe | undefined {
  const map = shownMaps.get(testID)
  return map && mapProbe(map)
}

function mapProbe(map: WebMap): MapProbe {
  // With the host at 100, 50 in the page, the map's point 20, 30 becomes 120, 80. The host is
  // measured at every call, for the page may have scrolled.
  const inPage = ({ x, y }: { x: number; y: number }) => {
    const { left, top } = map.host.getBoundingClientRect()
    return { x: left + x, y: top + y }
  }
  return {
    camera() {
      const view = map.view()
      return { center: coordinateOf(view), zoom: view.zoom, heading: view.heading }
    },
    region: () => regionOf(map.view()),
    markers() {
      const view = map.view()
      // A marker without a visible point is left out of the list.
      return map.markers().flatMap(marker => {
        const [point] = visiblePoints(view, marker, 0)
        if (!point) return []
        const { identifier, rotation = 0, opacity = 1, zIndex = 0 } = marker.props
        const picture = marker.sprite?.uri
        const coordinate = coordinateOf(marker)
        return [{ identifier, coordinate, point: inPage(point), picture, rotation, opacity, zIndex }]
      })
    },
    shapes: () => [
      ...map.shapes.list().map(({ shape }) => ({
        kind: shape.kind,
        zIndex: shape.props.zIndex ?? 0,
        points: pointCount(shape),
        identifier: shape.kind === 'polygon' ? shape.props.identifier : undefined,
      })),
      ...map.lines.list().map(({ props }) => ({
        kind: 'line' as const,
        zIndex: props.zIndex ?? 0,
        points: props.coordinates.length,
      })),
    ],
    pointOf: coordinate => inPage(map.pointOf(coordinate)),
    // The last marker of that identifier wins, and polygons count when no marker has it. The
    // marker's point stays in the map's own coordinates here. An unknown identifier does nothing.
    press(identifier) {
      const marker = map.markers().findLast(({ props }) => props.identifier === identifier)
      if (marker) return map.press(marker, map.pointOf(coordinateOf(marker)))
      const polygons = map.shapes
        .list()
        .flatMap(({ shape }) => (shape.kind === 'polygon' ? [shape.props] : []))
      polygons.findLast(polygon => polygon.identifier === identifier)?.onPress?.()
    },
    baseDraws: () => map.baseDraws,
  }
}

/**
 * For GeoJSON this counts features, not points.
 */
function pointCount(shape: Shape) {
  if (shape.kind === 'polygon') return shape.props.coordinates.length
  return shape.kind === 'geojson' ? shape.props.geojson.features.length : 1
}
