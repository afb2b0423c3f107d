/*
 * Builds one MapLibre expression that gives a place its name on the map: listed spellings are
 * swapped by an exact match, and others pass through as the tiles have them.
 */
import type { ExpressionSpecification } from 'maplibre-gl'

// Where the data has an older or a longer name than English maps do.
const corrections: Record<string, string> = {
  'Acapulco de Juárez': 'Acapulco',
  Antwerpen: 'Antwerp',
  'Bacolod City': 'Bacolod',
  'City of Balikpapan': 'Balikpapan',
  'Frankfurt am Main': 'Frankfurt',
  Genève: 'Geneva',
  'Gifu-shi': 'Gifu',
  Göteborg: 'Gothenburg',
  Hannover: 'Hanover',
  "Homyel'": 'Homyel',
  'Jeju City': 'Jeju',
  Juárez: 'Ciudad Juárez',
  'León de los Aldama': 'León',
  Luzern: 'Lucerne',
  Male: 'Malé',
  'Nara-shi': 'Nara',
  Nürnberg: 'Nuremberg',
  Orël: 'Oryol',
  Panamá: 'Panama City',
  'Ras Al Khaimah City': 'Ras Al Khaimah',
  'Rostov-na-Donu': 'Rostov-on-Don',
  'Santiago de Querétaro': 'Querétaro',
  Sevilla: 'Seville',
  Thessaloníki: 'Thessaloniki',
  Tuxtla: 'Tuxtla Gutiérrez',
  'Ulan Bator': 'Ulaanbaatar',
  'Victoria de Durango': 'Durango',
  'Xalapa de Enríquez': 'Xalapa',
  Zürich: 'Zurich',
  Århus: 'Aarhus',
}

/**
 * `match` wants label and output in turn, which flattening the entries yields, and the fallback
 * last. Labels must not repeat, and object keys see to that. `Genève` becomes `Geneva`.
 */
export const placeName = [
  'match',
  ['get', 'name'],
  ...Object.entries(corrections).flat(),
  ['get', 'name'],
] as unknown as ExpressionSpecification
