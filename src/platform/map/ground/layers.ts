import type {
  BackgroundLayerSpecification,
  ExpressionSpecification,
  FillLayerSpecification,
  LineLayerSpecification,
  RasterLayerSpecification,
} from 'maplibre-gl'
import { airfieldLayers } from './airfieldLayers'
import { byZoom, visible } from './expressions'
import { nameLayers } from './nameLayers'
import type { Palette } from './palettes'

const vector = (sourceLayer: string) => ({ source: 'world', 'source-layer': sourceLayer })

/**
 * The ground from below. Every look has the same layers, so that a change of look changes properties alone and the
 * map never stands empty. The ocean lies on the land and hides whatever overshoots the coast.
 */
export const groundLayers = (palette: Palette) => [
  landLayer(palette),
  pictureLayer('relief', palette),
  pictureLayer('satellite', palette),
  urbanLayer(palette),
  stateLayer(palette),
  riverLayer(palette),
  ...waterLayers(palette),
  ...depthLayers(palette),
  ...borderLayers(palette),
  ...airfieldLayers(palette),
  ...nameLayers(palette),
]

const landLayer = (palette: Palette): BackgroundLayerSpecification => ({
  id: 'land',
  type: 'background',
  paint: { 'background-color': palette.land },
})

function pictureLayer(kind: 'relief' | 'satellite', { picture }: Palette): RasterLayerSpecification {
  const {
    opacity = 0,
    closeOpacity = 0,
    saturation = 0,
    contrast = 0,
    darkest = 0,
    brightest = 1,
  } = picture ?? {}
  return {
    id: kind,
    type: 'raster',
    source: kind,
    layout: visible(picture?.kind === kind),
    paint: {
      'raster-fade-duration': 0,
      'raster-opacity': byZoom(5.5, opacity, 8.5, closeOpacity),
      'raster-saturation': saturation,
      'raster-contrast': contrast,
      'raster-brightness-min': darkest,
      'raster-brightness-max': brightest,
    },
  }
}

const urbanLayer = ({ urban, shows }: Palette): FillLayerSpecification => ({
  id: 'urban',
  type: 'fill',
  ...vector('urban'),
  minzoom: 4,
  layout: visible(shows.ground),
  paint: { 'fill-color': urban, 'fill-opacity': byZoom(4, 0, 5.5, 0.6, 9, 0.95) },
})

const stateLayer = ({ state, shows }: Palette): LineLayerSpecification => ({
  id: 'state',
  type: 'line',
  ...vector('state'),
  minzoom: 3,
  layout: { 'line-join': 'round', ...visible(shows.borders) },
  paint: {
    'line-color': state,
    'line-width': byZoom(3, 0.4, 6, 0.8, 10, 1.4),
    'line-opacity': byZoom(3, 0.2, 4.5, 0.5, 8.5, 0.6, 9.6, 0),
    'line-dasharray': [4, 2],
  },
})

const riverLayer = ({ river, shows }: Palette): LineLayerSpecification => {
  const width = (share: number): ExpressionSpecification => ['*', share, ['get', 'w']]
  return {
    id: 'river',
    type: 'line',
    ...vector('river'),
    minzoom: 2,
    layout: { 'line-join': 'round', 'line-cap': 'round', ...visible(shows.ground) },
    paint: {
      'line-color': river,
      'line-width': [
        'interpolate',
        ['exponential', 1.4],
        ['zoom'],
        3,
        width(0.05),
        6,
        width(0.1),
        7,
        width(0.12),
        11,
        width(0.35),
      ],
      'line-opacity': byZoom(2, 0, 3.2, 0.9),
    },
  }
}

const DEPTH_SHARES = [0.3, 0.5, 0.64, 0.76, 0.88, 0.96, 1] // of the way to the deep colour, from 200 m down to 6,000 m

const waterLayers = ({ water, shows }: Palette): FillLayerSpecification[] => [
  {
    id: 'ocean',
    type: 'fill',
    ...vector('ocean'),
    layout: visible(shows.ground),
    paint: { 'fill-color': water },
  },
  {
    id: 'lake',
    type: 'fill',
    ...vector('lake'),
    layout: visible(shows.ground),
    paint: { 'fill-color': water },
  },
]

/** The closest zoom with tiles of the sea's depth. */
export const DEPTH_ZOOM = 5

/** Up to there the depth comes with the tiles of the world, closer up from its own, which are stretched. */
const depthLayers = (palette: Palette) => [
  depthLayer(palette, { id: 'depth', source: 'world', maxzoom: DEPTH_ZOOM + 1 }),
  depthLayer(palette, { id: 'depth-close', source: 'depth', minzoom: DEPTH_ZOOM + 1, maxzoom: 9 }),
]

const depthLayer = (
  { deepWater, shows }: Palette,
  range: Pick<FillLayerSpecification, 'id' | 'source' | 'minzoom' | 'maxzoom'>,
): FillLayerSpecification => ({
  ...range,
  type: 'fill',
  'source-layer': 'bathy',
  layout: visible(shows.ground),
  paint: {
    'fill-color': deepWater,
    'fill-antialias': false,
    'fill-opacity': byZoom(6, ['at', ['-', ['get', 'd'], 1], ['literal', DEPTH_SHARES]], 9, 0),
  },
})

function borderLayers({ border, borderCasing, borderWeight, shows }: Palette): LineLayerSpecification[] {
  const layout = { 'line-join': 'round', 'line-cap': 'round', ...visible(shows.borders) } as const
  const paint = {
    'line-color': border,
    'line-width': byZoom(
      0,
      0.3 * borderWeight,
      3,
      0.7 * borderWeight,
      6,
      1.2 * borderWeight,
      10,
      2 * borderWeight,
    ),
    'line-opacity': byZoom(0, 0.5, 3, 0.85),
  }
  return [
    {
      id: 'border-casing',
      type: 'line',
      ...vector('border'),
      layout,
      paint: { 'line-color': borderCasing, 'line-width': byZoom(2, 2, 6, 5, 10, 9) },
    },
    { id: 'border', type: 'line', ...vector('border'), filter: ['!', ['has', 'd']], layout, paint },
    {
      id: 'border-disputed',
      type: 'line',
      ...vector('border'),
      filter: ['has', 'd'],
      layout: { ...layout, 'line-cap': 'butt' },
      paint: { ...paint, 'line-dasharray': [3, 2] },
    },
  ]
}
