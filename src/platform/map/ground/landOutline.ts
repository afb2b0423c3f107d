import type { Feature, Position } from 'geojson'
import type { GeoJSONSourceSpecification } from 'maplibre-gl'
import polygons from './data/landOutline.json'

const STEPS = 5 // for a degree, as scripts/basemap/landOutline.mjs counts them

function readRing(steps: number[]): Position[] {
  const ring: Position[] = []
  let [east, north] = [0, 0]
  for (let i = 0; i < steps.length; i += 2) {
    east += steps[i]!
    north += steps[i + 1]!
    ring.push([east / STEPS, north / STEPS])
  }
  return [...ring, ring[0]!]
}

// A feature for each: in a common one the map takes tiny islands for holes in a continent.
const land = (rings: number[][]): Feature => ({
  type: 'Feature',
  properties: {},
  geometry: { type: 'Polygon', coordinates: rings.map(readRing) },
})

/** The rough shape of all land. It comes with the app, so that no place without tiles shows land as sea or sea as land. */
export const landOutline = (): GeoJSONSourceSpecification => ({
  type: 'geojson',
  maxzoom: 2, // few tiles cost little to draw
  data: { type: 'FeatureCollection', features: polygons.map(land) },
})
