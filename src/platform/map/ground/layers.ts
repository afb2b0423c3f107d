/*
 * Turns one palette into the ordered list of MapLibre layers that paint the ground. The order is
 * the painting order: land and pictures at the bottom, then urban areas, state lines, rivers and
 * roads, then the water that covers their overshoot, and last borders, airfields and names. The
 * helpers here read nothing but the palette and keep no state. What a look doesn't want is hidden,
 * not left out of the list.
 */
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
import { DEPTH_ZOOM } from './worldTiles'

const vector = (sourceLayer: string) => ({ source: 'world', 'source-layer': sourceLayer })

/**
 * The ground from below. Every look has the same layers, so that a change of look changes properties alone and the
 * map never stands empty. The ocean lies on the land and hides whatever overshoots the coast.
 */
export const groundLayers = (palette: Palette) => [
  ...landLayers(palette),
  pictureLayer('relief', palette),
  pictureLayer('satellite', palette),
  coverLayer(palette),
  urbanLayer(palette),
  stateLayer(palette),
  riverLayer(palette),
  ...roadLayers(palette),
  ...waterLayers(palette),
  ...depthLayers(palette),
  ...borderLayers(palette),
  ...airfieldLayers(palette),
  ...nameLayers(palette),
]

/** Where tiles are still missing, rough land lies in the sea. Each tile covers that with land for its own ocean. */
const landLayers = ({
  land,
  water,
  shows,
}: Palette): (BackgroundLayerSpecification | FillLayerSpecification)[] => {
  const fill = {
    type: 'fill',
    layout: visible(shows.ground),
    paint: { 'fill-color': land, 'fill-antialias': false },
  } as const
  // The background has no visibility of its own. It is sea while the ground shows; otherwise the
  // land fills are hidden and it takes the land colour itself.
  return [
    {
      id: 'background',
      type: 'background',
      paint: { 'background-color': shows.ground ? water : land },
    },
    { id: 'land-outline', source: 'outline', ...fill },
    { id: 'land', ...vector('land'), ...fill },
  ]
}

/**
 * Called once for each kind. A palette holds one picture at most, so at most one of the two layers
 * is visible; the other gets the same paint values but isn't drawn.
 */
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

/**
 * Draws the satellite source again, with paint of its own, over the relief. Opacity starts at 0
 * exactly at `minzoom`, so the cover doesn't jump into view; move both numbers together.
 */
const coverLayer = ({ cover }: Palette): RasterLayerSpecification => ({
  id: 'cover',
  type: 'raster',
  source: 'satellite',
  minzoom: 6.5,
  layout: visible(!!cover),
  paint: {
    'raster-fade-duration': 0,
    'raster-opacity': byZoom(6.5, 0, 8.5, cover?.opacity ?? 0),
    'raster-saturation': cover?.saturation ?? 0,
    'raster-contrast': cover?.contrast ?? 0,
    'raster-brightness-min': cover?.darkest ?? 0,
    'raster-brightness-max': cover?.brightest ?? 1,
  },
})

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
  // `zoom` may only feed an outermost interpolate or step, so the feature's `w` is multiplied
  // inside every stop. A river with `w` 10 is 0.5 px wide at zoom 3, 1 px at 6 and 3.5 px from 11
  // on.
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

/** The ocean hides roads that leave the coast. Closer than zoom 12 their errors of position would show. */
const roadLayers = ({ motorway, road, shows }: Palette): LineLayerSpecification[] => {
  // `widths` alternates zoom and width. The opacity leaves 0 at `from` and is back at 0 at 14, the
  // layer's own zoom limits, so roads neither pop up nor break off. `to` must lie between `from`
  // and 12, as stops have to ascend.
  const layer = (
    id: string,
    filter: ExpressionSpecification,
    color: string,
    widths: number[],
    [from, to]: [number, number],
  ): LineLayerSpecification => ({
    id,
    type: 'line',
    ...vector('road'),
    minzoom: from,
    maxzoom: 14,
    filter,
    layout: { 'line-join': 'round', 'line-cap': 'round', ...visible(shows.ground) },
    paint: {
      'line-color': color,
      'line-width': byZoom(...widths),
      'line-opacity': byZoom(from, 0, to, 1, 12, 1, 14, 0),
    },
  })
  // Painted from least to most important, so a motorway covers the roads it crosses.
  return [
    layer('road-lesser', ['>=', ['get', 'c'], 3], road, [7.5, 0.5, 10, 1, 13, 2], [7.5, 8.5]),
    layer('road-main', ['==', ['get', 'c'], 2], road, [6, 0.5, 8, 0.9, 10, 1.4, 13, 2.6], [6, 7]),
    layer('motorway', ['==', ['get', 'c'], 1], motorway, [5, 0.5, 8, 1.3, 10, 2, 13, 4], [5, 6.5]),
  ]
}

/**
 * `depthLayer` looks these up with `d` minus 1: a `d` of 1 gives 0.3, a `d` of 7 gives 1.
 */
const DEPTH_SHARES = [0.3, 0.5, 0.64, 0.76, 0.88, 0.96, 1] // of the way to the deep colour, from 200 m down to 6,000 m

/**
 * The default of `lake` reads `water`, so `water` must come first in the pattern.
 */
const waterLayers = ({ water, lake = water, shows }: Palette): FillLayerSpecification[] => [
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
    paint: { 'fill-color': lake },
  },
]

/** Up to there the depth comes with the tiles of the world, closer up from its own, which are stretched. */
const depthLayers = (palette: Palette) => [
  depthLayer(palette, { id: 'depth', source: 'world', maxzoom: DEPTH_ZOOM + 1 }),
  depthLayer(palette, { id: 'depth-close', source: 'depth', minzoom: DEPTH_ZOOM + 1, maxzoom: 9 }),
]

/**
 * `maxzoom` is exclusive and `minzoom` inclusive, so the two ranges meet at zoom 6 without
 * overlap; an overlap would lay the half-transparent colour on twice. Each area keeps its share up
 * to `from` and has faded out at `to`.
 */
const depthLayer = (
  { deepWater, depthFade: [from, to], shows }: Palette,
  range: Pick<FillLayerSpecification, 'id' | 'source' | 'minzoom' | 'maxzoom'>,
): FillLayerSpecification => ({
  ...range,
  type: 'fill',
  'source-layer': 'bathy',
  layout: visible(shows.ground),
  paint: {
    'fill-color': deepWater,
    'fill-antialias': false,
    'fill-opacity': byZoom(from, ['at', ['-', ['get', 'd'], 1], ['literal', DEPTH_SHARES]], to, 0),
  },
})

function borderLayers({ border, borderCasing, borderWeight, shows }: Palette): LineLayerSpecification[] {
  const layout = { 'line-join': 'round', 'line-cap': 'round', ...visible(shows.borders) } as const
  // Only the line itself follows `borderWeight`: 1.4 makes it 1.68 px wide at zoom 6, while the
  // casing stays at 5 px.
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
  // The casing has no filter and runs under all borders. The other two filters exclude each other,
  // so a border with `d` is drawn dashed and not solid as well. Its caps are butt because round
  // ones would reach into the gaps.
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
