import type { FeatureCollection } from 'geojson'

// Name, longitude, latitude and size. The tiles of the whole world hold the eight largest countries alone, and a
// narrow window may show none of them.
const countries: [string, number, number, number][] = [
  ['Russia', 97, 63, 104],
  ['Canada', -105, 58, 96],
  ['United States', -99, 39, 96],
  ['China', 109, 32, 96],
  ['Brazil', -49, -13, 94],
  ['Australia', 132, -23, 93],
  ['India', 79, 22, 80],
  ['Argentina', -64, -32, 78],
  ['Kazakhstan', 69, 48, 78],
  ['DR Congo', 23, -2, 76],
  ['Algeria', 3, 27, 75],
  ['Greenland', -43, 74, 74],
  ['Mexico', -102, 24, 73],
  ['Saudi Arabia', 45, 23, 73],
  ['Indonesia', 114, -1, 73],
  ['Sudan', 29, 17, 72],
  ['Mongolia', 105, 46, 70],
  ['Peru', -73, -13, 67],
  ['South Africa', 23, -30, 67],
]

export const farCountries: FeatureCollection = {
  type: 'FeatureCollection',
  features: countries.map(([name, longitude, latitude, a]) => ({
    type: 'Feature',
    properties: { name, a },
    geometry: { type: 'Point', coordinates: [longitude, latitude] },
  })),
}
