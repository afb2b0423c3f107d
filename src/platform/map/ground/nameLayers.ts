import type { ExpressionSpecification, SymbolLayerSpecification } from 'maplibre-gl'
import { byZoom, visible } from './expressions'
import { mapFonts } from './fonts'
import type { Palette } from './palettes'

const byRank = (low: number, lowSize: number, high: number, highSize: number): ExpressionSpecification => [
  'interpolate',
  ['linear'],
  ['get', 'r'],
  low,
  lowSize,
  high,
  highSize,
]
const byArea = (smallest: number, largest: number): ExpressionSpecification => [
  'interpolate',
  ['linear'],
  ['get', 'a'],
  0,
  smallest,
  100,
  largest,
]

export const FIRST_NAME_LAYER = 'sea'

export const nameLayers = (palette: Palette): SymbolLayerSpecification[] => [
  seaLayer(palette),
  townLayer(palette),
  cityLayer(palette),
  countryLayer(palette),
]

const seaLayer = ({ sea, shows }: Palette): SymbolLayerSpecification => ({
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
  paint: { 'text-color': sea },
})

const isCity: ExpressionSpecification = ['any', ['<', ['get', 'k'], 3], ['>=', ['get', 'r'], 50]]

const townLayer = ({ town, halo, shows }: Palette): SymbolLayerSpecification => ({
  id: 'town',
  type: 'symbol',
  source: 'world',
  'source-layer': 'place',
  minzoom: 7,
  filter: ['all', ['!', isCity], ['<=', ['get', 'mz'], ['+', ['zoom'], 0.3]]],
  layout: {
    'text-field': ['get', 'name'],
    'text-font': [mapFonts.regular],
    'text-size': byZoom(7, 10.5, 12, 13.5),
    'text-padding': 4,
    'text-max-width': 8,
    'symbol-sort-key': ['-', 0, ['get', 'r']],
    ...visible(shows.names),
  },
  paint: { 'text-color': town, 'text-halo-color': halo, 'text-halo-width': 1.2 },
})

const cityLayer = ({ city, halo, shows }: Palette): SymbolLayerSpecification => ({
  id: 'city',
  type: 'symbol',
  source: 'world',
  'source-layer': 'place',
  minzoom: 2.5,
  filter: ['all', isCity, ['<=', ['get', 'mz'], ['+', ['zoom'], 0.15]]],
  layout: {
    'text-field': ['get', 'name'],
    'text-font': [mapFonts.medium],
    'text-size': byZoom(3, byRank(50, 10, 70, 12.5), 8, byRank(45, 11.5, 72, 17), 12, byRank(45, 14, 72, 22)),
    'text-padding': 5,
    'text-max-width': 8,
    'text-variable-anchor': ['left', 'right', 'top', 'bottom'],
    'text-radial-offset': 0.45,
    'text-justify': 'auto',
    'symbol-sort-key': ['-', 0, ['get', 'r']],
    'icon-image': 'dot',
    ...visible(shows.names),
  },
  paint: {
    'text-color': city,
    'text-halo-color': halo,
    'text-halo-width': 1.3,
    'icon-color': city,
    'icon-halo-color': halo,
    'icon-halo-width': 1,
    'icon-opacity': byZoom(7.5, 1, 8.5, 0),
  },
})

const countryLayer = ({ country, halo, shows }: Palette): SymbolLayerSpecification => ({
  id: 'country',
  type: 'symbol',
  source: 'world',
  'source-layer': 'country',
  minzoom: 1.2,
  maxzoom: 7.5,
  filter: ['<=', ['get', 'mz'], ['+', ['zoom'], 0.6]],
  layout: {
    'text-field': ['upcase', ['get', 'name']],
    'text-font': [mapFonts.semiBold],
    'text-size': byZoom(1.5, byArea(8, 10.5), 6, byArea(10, 19)),
    'text-letter-spacing': 0.12,
    'text-max-width': 7,
    'text-padding': 4,
    'symbol-sort-key': ['-', 0, ['get', 'a']],
    ...visible(shows.names),
  },
  paint: {
    'text-color': country,
    'text-halo-color': halo,
    'text-halo-width': 1.4,
    'text-opacity': byZoom(6.5, 1, 7.5, 0),
  },
})
