/*
 * Assigns a place to a flight information region by the nearest middle point, not by real borders.
 * The table is turned once into regions with a unit vector for each middle; a lookup makes a
 * vector of its place and measures the angle to each of them. Moving a middle therefore also
 * shifts where its neighbours begin.
 */
import { angle, toVector } from './sphere'
import type { AirspaceRegion, Place } from './types'

/**
 * Latitude comes before longitude, both in degrees with south and west below 0. The two are plain
 * numbers, so the compiler does not notice when they are swapped.
 */
type Row = [code: string, name: string, lat: number, lon: number]

/** Flight information regions with a point near their middle. */
const rows: Row[] = [
  ['EGTT', 'London FIR', 52, -1.5],
  ['EGPX', 'Scottish FIR', 57, -4],
  ['EISN', 'Shannon FIR', 53, -8.5],
  ['EGGX', 'Shanwick Oceanic FIR', 53, -21],
  ['CZQX', 'Gander Oceanic FIR', 50, -42],
  ['BIRD', 'Reykjavik FIR', 67, -20],
  ['LPPO', 'Santa Maria Oceanic FIR', 35, -28],
  ['LPPC', 'Lisboa FIR', 39, -9.5],
  ['LECM', 'Madrid FIR', 41, -4],
  ['LECB', 'Barcelona FIR', 41, 1.5],
  ['GCCC', 'Canarias FIR', 28, -16],
  ['LFRR', 'Brest FIR', 47.5, -4.5],
  ['LFBB', 'Bordeaux FIR', 44.8, 0],
  ['LFFF', 'Paris FIR', 48.5, 2.5],
  ['LFMM', 'Marseille FIR', 43.7, 5.5],
  ['EBBU', 'Brussels FIR', 50.6, 4.5],
  ['EHAA', 'Amsterdam FIR', 52.8, 5],
  ['EDGG', 'Langen FIR', 50, 8.5],
  ['EDWW', 'Bremen FIR', 53, 10.5],
  ['EDMM', 'München FIR', 49, 12],
  ['LSAS', 'Switzerland FIR', 46.8, 8],
  ['LOVV', 'Wien FIR', 47.6, 14.5],
  ['LIMM', 'Milano FIR', 45, 10],
  ['LIRR', 'Roma FIR', 41, 12],
  ['LGGG', 'Athinai FIR', 37.5, 23.5],
  ['LTBB', 'Istanbul FIR', 40, 29],
  ['LTAA', 'Ankara FIR', 39, 35],
  ['EPWW', 'Warszawa FIR', 52, 19],
  ['LHCC', 'Budapest FIR', 47, 19.5],
  ['LRBB', 'Bucuresti FIR', 45.5, 25],
  ['EKDK', 'København FIR', 56, 10],
  ['ESAA', 'Sweden FIR', 61, 16],
  ['ENOR', 'Polaris FIR', 64, 10],
  ['EFIN', 'Helsinki FIR', 63, 26],
  ['UUWV', 'Moscow FIR', 55.5, 38],
  ['UNNT', 'Novosibirsk FIR', 56, 82],
  ['HECC', 'Cairo FIR', 27, 30],
  ['DAAA', 'Alger FIR', 29, 3],
  ['DGAC', 'Accra FIR', 4, 0],
  ['HKNA', 'Nairobi FIR', 0, 38],
  ['FAJA', 'Johannesburg FIR', -28, 25],
  ['OEJD', 'Jeddah FIR', 24, 44],
  ['OMAE', 'Emirates FIR', 24.5, 54.5],
  ['OIIX', 'Tehran FIR', 32, 54],
  ['VIDF', 'Delhi FIR', 28, 77],
  ['VABF', 'Mumbai FIR', 17, 72],
  ['VTBB', 'Bangkok FIR', 14, 101],
  ['WSJC', 'Singapore FIR', 3, 106],
  ['WIIF', 'Jakarta FIR', -5, 108],
  ['ZGZU', 'Guangzhou FIR', 24, 112],
  ['ZBPE', 'Beijing FIR', 40, 114],
  ['ZSHA', 'Shanghai FIR', 31, 119],
  ['RKRR', 'Incheon FIR', 36.5, 127.5],
  ['RJJJ', 'Fukuoka FIR', 35, 140],
  ['YMMM', 'Melbourne FIR', -30, 130],
  ['YBBB', 'Brisbane FIR', -25, 152],
  ['NZZO', 'Auckland Oceanic FIR', -30, -175],
  ['KZAK', 'Oakland Oceanic FIR', 30, -150],
  ['PAZA', 'Anchorage FIR', 62, -152],
  ['CZVR', 'Vancouver FIR', 51, -125],
  ['CZEG', 'Edmonton FIR', 60, -113],
  ['CZWG', 'Winnipeg FIR', 54, -96],
  ['CZYZ', 'Toronto FIR', 46, -80],
  ['CZUL', 'Montreal FIR', 51, -71],
  ['CZQM', 'Moncton FIR', 46, -63],
  ['KZLA', 'Los Angeles FIR', 35, -117],
  ['KZDV', 'Denver FIR', 40, -106],
  ['KZAU', 'Chicago FIR', 42, -89],
  ['KZFW', 'Fort Worth FIR', 33, -98],
  ['KZTL', 'Atlanta FIR', 33.5, -84],
  ['KZNY', 'New York FIR', 40.5, -74],
  ['KZMA', 'Miami FIR', 25, -80],
  ['MMFR', 'Mexico FIR', 21, -100],
  ['SKED', 'Bogota FIR', 5, -74],
  ['SBAZ', 'Amazonica FIR', -5, -60],
  ['SBBS', 'Brasilia FIR', -18, -46],
  ['SAEF', 'Ezeiza FIR', -36, -62],
  ['SCEZ', 'Santiago FIR', -33, -72],
  ['FIMM', 'Mauritius FIR', -20, 62],
]

/**
 * With the vectors worked out here, a lookup converts only its own place. They also need no
 * special case at the date line: longitudes 175 and -175 count as 10 degrees apart, not 350.
 */
const regions = rows.map(([code, name, lat, lon]) => ({
  code,
  name,
  lat,
  lon,
  middle: toVector({ lat, lon }),
}))

/**
 * There is an answer however far away the nearest middle is. For latitude 51.5 and longitude 5,
 * EBBU is about 0.95 degrees away and EHAA about 1.3, so EBBU is chosen.
 */
export function nearestRegion(place: Place): AirspaceRegion {
  const here = toVector(place)
  // The table must have at least one row, since its first region is the starting value. With NaN
  // coordinates no comparison holds and that first region is returned.
  let [best, least] = [regions[0]!, Number.POSITIVE_INFINITY]
  for (const region of regions) {
    const away = angle(here, region.middle)
    // At equal angles the earlier row stays, so the order of the table decides ties.
    if (away < least) [best, least] = [region, away]
  }
  // A new object without the vector: a caller that changes it does not alter the table.
  return { code: best.code, name: best.name, lat: best.lat, lon: best.lon }
}
