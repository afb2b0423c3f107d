/*
 * Builds the symbol layers that write names on the ground for one palette. Towns, cities and
 * capitals come from the same tile layer, and their filters exclude one another, so a place isn't
 * named by two of them. Small expression helpers read a feature's properties to decide when a name
 * is due, how large it is and which name is placed first. Far countries borrow the look of the
 * country layer and hand over to it at `FAR_ZOOM`.
 */
import type { ExpressionSpecification, SymbolLayerSpecification } from 'maplibre-gl'
import { AIRPORT_ZOOM } from './airfieldLayers'
import { byZoom, visible } from './expressions'
import { mapFonts } from './fonts'
import type { Palette } from './palettes'
import { placeName } from './placeNames'

/**
 * `seaLayer` uses this as its id and stands first in `nameLayers`; keep the two in step if another
 * layer goes below it.
 */
export const FIRST_NAME_LAYER = 'sea'

/** From the least to the most important: where names meet, the last layer wins. */
export const nameLayers = (palette: Palette): SymbolLayerSpecification[] => [
  seaLayer(palette),
  townLayer(palette),
  runwayNumberLayer(palette),
  airportLayer(palette),
  cityLayer(palette),
  farCountryLayer(palette),
  countryLayer(palette),
  capitalLayer(palette),
]

/**
 * Text size grows linearly with `r` and stays flat outside the two ranks. With (50, 10, 74, 12.5)
 * an `r` of 62 gives 11.25. It holds no `zoom`, so it can serve as a stop value inside `byZoom`.
 */
const byRank = (low: number, lowSize: number, high: number, highSize: number): ExpressionSpecification => [
  'interpolate',
  ['linear'],
  ['get', 'r'],
  low,
  lowSize,
  high,
  highSize,
]
/**
 * Values of `a` above 100 get no larger text: with (10, 19) an `a` of 40 gives 13.6 and 250 still
 * gives 19.
 */
const byArea = (smallest: number, largest: number): ExpressionSpecification => [
  'interpolate',
  ['linear'],
  ['get', 'a'],
  0,
  smallest,
  100,
  largest,
]

const isCapital: ExpressionSpecification = ['==', ['get', 'k'], 1]
/**
 * A capital with a high `r` passes this too, so the city filter has to rule capitals out itself.
 */
const isCity: ExpressionSpecification = ['any', ['==', ['get', 'k'], 2], ['>=', ['get', 'r'], 50]]
/**
 * `early` brings a name forward by that many zooms. MapLibre evaluates filters at whole zooms, so
 * with `early` 1 an `mz` of 4.6 passes from zoom 4 on, and with 0 from zoom 5.
 */
const isDue = (early: number): ExpressionSpecification => ['<=', ['get', 'mz'], ['+', ['zoom'], early]]
// Only the largest cities show on a map of a continent.
const isLargeEnough: ExpressionSpecification = [
  '>=',
  ['get', 'r'],
  ['step', ['zoom'], 60, 4, 55, 5, 53, 6, 50, 7, 0],
]
/**
 * Lower sort keys are placed first, so an `r` of 74 becomes -74 and beats 50 where two names
 * collide.
 */
const mostPeopleFirst: ExpressionSpecification = ['-', 0, ['get', 'r']]

const places = { type: 'symbol', source: 'world', 'source-layer': 'place' } as const

/** A name beside the dot of its city, on whichever side is free; closer up it takes the dot's place. */
const besideDot = {
  'text-field': placeName,
  'text-max-width': 8,
  'text-variable-anchor': [
    'step',
    ['zoom'],
    ['literal', ['left', 'right', 'top', 'bottom']],
    8,
    ['literal', ['center']],
  ],
  'text-radial-offset': 0.5,
  'text-justify': 'auto',
  'symbol-sort-key': mostPeopleFirst,
  'icon-image': 'dot',
} satisfies SymbolLayerSpecification['layout']

/**
 * The dot vanishes at zoom 8, the same step at which `besideDot` centres the name on its point.
 * Change both together, or name and dot lie on each other.
 */
const dotPaint = (color: string, { halo, nameOpacity }: Palette): SymbolLayerSpecification['paint'] => ({
  'icon-color': color,
  'icon-halo-color': halo,
  'icon-halo-width': 1,
  'icon-opacity': ['step', ['zoom'], nameOpacity, 8, 0],
})

/**
 * Hangs on `seaNames` rather than `names`, so a style can silence the sea alone.
 */
const seaLayer = ({ sea, nameOpacity, shows }: Palette): SymbolLayerSpecification => ({
  id: FIRST_NAME_LAYER,
  type: 'symbol',
  source: 'seas',
  filter: ['<=', ['get', 'from'], ['zoom']],
  minzoom: 1.4,
  maxzoom: 9,
  layout: {
    'text-field': ['get', 'name'],
    'text-font': [mapFonts.italic],
    'text-size': byZoom(2, ['case', ['get', 'isOcean'], 11.5, 10.5], 6, ['case', ['get', 'isOcean'], 18, 14]),
    'text-letter-spacing': 0.12,
    'text-max-width': 6,
    'text-padding': 10,
    ...visible(shows.seaNames),
  },
  paint: { 'text-color': sea, 'text-opacity': nameOpacity },
})

/**
 * Takes the places that are neither capital nor city, without the one-zoom head start that those
 * get.
 */
const townLayer = ({ town, halo, nameOpacity, shows }: Palette): SymbolLayerSpecification => ({
  id: 'town',
  ...places,
  minzoom: 7,
  filter: ['all', ['!', isCapital], ['!', isCity], isDue(0)],
  layout: {
    'text-field': placeName,
    'text-font': [mapFonts.regular],
    'text-size': byZoom(7, 10.5, 12, 13.5),
    'text-padding': 4,
    'text-max-width': 8,
    'symbol-sort-key': mostPeopleFirst,
    ...visible(shows.names),
  },
  paint: {
    'text-color': town,
    'text-halo-color': halo,
    'text-halo-width': 1.2,
    'text-opacity': nameOpacity,
  },
})

/** The number stands before its threshold and is read as the pilot reads it who lands there. */
const runwayNumberLayer = ({ airportName, halo, nameOpacity, shows }: Palette): SymbolLayerSpecification => ({
  id: 'runway-number',
  type: 'symbol',
  source: 'airfields',
  minzoom: 11,
  filter: ['has', 'number'],
  layout: {
    'text-field': ['get', 'number'],
    'text-font': [mapFonts.medium],
    'text-size': byZoom(11, 9, 15, 14),
    'text-anchor': 'top',
    'text-offset': [0, 0.3],
    'text-rotate': ['get', 'turn'],
    'text-rotation-alignment': 'map',
    'text-padding': 1,
    ...visible(shows.names),
  },
  paint: {
    'text-color': airportName,
    'text-halo-color': halo,
    'text-halo-width': 1.2,
    'text-opacity': nameOpacity,
  },
})

/**
 * Airports with `large` come at `AIRPORT_ZOOM`, the others one zoom closer, and the sort key gives
 * large ones the first choice of room.
 */
const airportLayer = ({ airportName, halo, nameOpacity, shows }: Palette): SymbolLayerSpecification => ({
  id: 'airport-name',
  type: 'symbol',
  source: 'airfields',
  minzoom: AIRPORT_ZOOM,
  filter: ['all', ['has', 'name'], ['any', ['has', 'large'], ['>=', ['zoom'], AIRPORT_ZOOM + 1]]],
  layout: {
    'text-field': [
      'format',
      ['get', 'name'],
      {},
      '\n',
      {},
      ['get', 'code'],
      { 'text-font': ['literal', [mapFonts.medium]] },
    ],
    'text-font': [mapFonts.regular],
    'text-size': byZoom(8, 10, 12, 13),
    'text-max-width': 9,
    'text-variable-anchor': ['top', 'top-left', 'top-right'],
    'text-radial-offset': 0.2,
    'text-padding': 2,
    'symbol-sort-key': ['case', ['has', 'large'], 0, 1],
    ...visible(shows.names),
  },
  paint: {
    'text-color': airportName,
    'text-halo-color': halo,
    'text-halo-width': 1.3,
    'text-opacity': nameOpacity,
  },
})

/**
 * `isDue` and `isLargeEnough` must both hold: at zoom 5 a city needs an `r` of at least 53, while
 * from zoom 7 on being due is enough.
 */
const cityLayer = (palette: Palette): SymbolLayerSpecification => ({
  id: 'city',
  ...places,
  minzoom: 3.4,
  filter: ['all', ['!', isCapital], isCity, isDue(1), isLargeEnough],
  layout: {
    ...besideDot,
    'text-font': [mapFonts.regular],
    'text-size': byZoom(4, byRank(50, 10, 74, 12.5), 8, byRank(45, 12, 74, 17), 12, byRank(45, 14, 74, 22)),
    'text-padding': 4,
    'icon-padding': 12,
    'icon-size': 0.8,
    ...visible(palette.shows.names),
  },
  paint: {
    'text-color': palette.city,
    'text-halo-color': palette.halo,
    'text-halo-width': 1.3,
    'text-opacity': palette.nameOpacity,
    ...dotPaint(palette.city, palette),
  },
})

// Countries keep their name by moving it off their capital, large ones further. Lengths are lines.
const asideOfCapital = (...steps: number[]) => [
  'literal',
  ['center', [0, 0], ...steps.flatMap(lines => ['top', [0, lines], 'bottom', [0, -lines]])],
]

/** Below it the tiles lack most countries. */
const FAR_ZOOM = 1

/**
 * An `a` above 40 gives the name five places to try, the centre and one or two lines to either
 * side; smaller countries get three. Opacity reaches 0 at `maxzoom`, so names fade out instead of
 * breaking off.
 */
const countryLayer = ({ country, halo, nameOpacity, shows }: Palette): SymbolLayerSpecification => ({
  id: 'country',
  type: 'symbol',
  source: 'world',
  'source-layer': 'country',
  minzoom: FAR_ZOOM,
  maxzoom: 7.5,
  filter: isDue(1),
  layout: {
    'text-field': ['upcase', ['get', 'name']],
    'text-font': [mapFonts.semiBold],
    'text-size': byZoom(1.5, byArea(8, 10.5), 6, byArea(10, 19)),
    'text-letter-spacing': 0.12,
    'text-max-width': 7,
    'text-padding': 4,
    'text-variable-anchor-offset': [
      'case',
      ['>', ['get', 'a'], 40],
      asideOfCapital(1, 2),
      asideOfCapital(1),
    ] as unknown as ExpressionSpecification,
    'symbol-sort-key': ['-', 0, ['get', 'a']],
    ...visible(shows.names),
  },
  paint: {
    'text-color': country,
    'text-halo-color': halo,
    'text-halo-width': 1.4,
    'text-opacity': byZoom(6.5, nameOpacity, 7.5, 0),
  },
})

function farCountryLayer(palette: Palette): SymbolLayerSpecification {
  const { layout, paint } = countryLayer(palette)
  // `maxzoom` is exclusive, so the two country layers don't show together. The filter isn't taken
  // over: features here need `name` and `a` but no `mz`.
  return { id: 'far-country', type: 'symbol', source: 'farCountries', maxzoom: FAR_ZOOM, layout, paint }
}

/**
 * Unlike cities, capitals need no minimum `r`: a small one shows as soon as it is due, in the
 * smallest size that `byRank` gives.
 */
const capitalLayer = (palette: Palette): SymbolLayerSpecification => ({
  id: 'capital',
  ...places,
  minzoom: 3,
  filter: ['all', isCapital, isDue(1)],
  layout: {
    ...besideDot,
    'text-font': [mapFonts.medium],
    'text-size': byZoom(4, byRank(50, 11, 74, 13.5), 8, byRank(45, 14, 74, 18), 12, byRank(45, 16, 74, 23)),
    'text-padding': 3,
    ...visible(palette.shows.names),
  },
  paint: {
    'text-color': palette.capital,
    'text-halo-color': palette.halo,
    'text-halo-width': 1.4,
    'text-opacity': palette.nameOpacity,
    ...dotPaint(palette.capital, palette),
  },
})
