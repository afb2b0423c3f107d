import type { ExpressionSpecification, FillLayerSpecification, LineLayerSpecification } from 'maplibre-gl'
import { visible } from './expressions'
import type { Palette } from './palettes'

/** The zoom at which airfields begin to show; until then their file is not needed. */
export const AIRFIELD_ZOOM = 7
/** The zoom from which airports show their grounds, runways and names. */
export const AIRPORT_ZOOM = 8

/** Line width of a length in metres, as it is at the equator. */
const metres = (length: ExpressionSpecification): ExpressionSpecification => {
  const points = (zoom: number): ExpressionSpecification => ['*', length, (2 ** zoom * 512) / 40_075_017]
  return ['interpolate', ['exponential', 2], ['zoom'], AIRFIELD_ZOOM, points(AIRFIELD_ZOOM), 19, points(19)]
}

type AirfieldLayer = FillLayerSpecification | LineLayerSpecification

/** An area whose edge lies some metres outside its outline; `widths` names the property that says how many. */
function roundedArea(
  id: string,
  widths: string,
  color: string,
  isVisible: boolean,
  minzoom: number,
): AirfieldLayer[] {
  const common = { source: 'airfields', minzoom } as const
  return [
    {
      id,
      ...common,
      type: 'fill',
      filter: ['all', ['has', widths], ['==', ['geometry-type'], 'Polygon']],
      layout: visible(isVisible),
      paint: { 'fill-color': color },
    },
    {
      id: `${id}-edge`,
      ...common,
      type: 'line',
      filter: ['has', widths],
      layout: { 'line-join': 'round', 'line-cap': 'round', ...visible(isVisible) },
      paint: { 'line-color': color, 'line-width': metres(['get', widths]) },
    },
  ]
}

/** Land made for airports, which the coast lines don't know yet, and the grounds and runways of larger airports. */
export const airfieldLayers = ({ newLand, airport, runway, shows }: Palette): AirfieldLayer[] => [
  ...roundedArea('new-land', 'land', newLand, shows.ground, AIRFIELD_ZOOM),
  ...roundedArea('airport', 'ground', airport, shows.ground, AIRPORT_ZOOM),
  {
    id: 'runway',
    type: 'line',
    source: 'airfields',
    minzoom: AIRPORT_ZOOM,
    filter: ['has', 'runway'],
    layout: visible(shows.ground),
    paint: {
      'line-color': runway,
      'line-width': [
        'interpolate',
        ['exponential', 2],
        ['zoom'],
        AIRPORT_ZOOM,
        0.6,
        12,
        3,
        19,
        ['*', ['get', 'runway'], 4],
      ],
    },
  },
]
