// Makes public/basemap/airfields.json: grounds, runways with their numbers and names of larger airports. The land made
// for airports is drawn by hand and taken over from the old file. Run it after scripts/worldData.mjs.
import { readFileSync, writeFileSync } from 'node:fs'

const read = path => JSON.parse(readFileSync(new URL(`../../${path}`, import.meta.url)))
const airports = read('server/world/data/airports.json')
const runways = new Map(airports.map(([icao]) => [icao, []]))
for (const runway of read('server/world/data/runways.json')) runways.get(runway[0])?.push(runway)
const output = 'public/basemap/airfields.json'
const newLand = read(output).features.filter(({ properties }) => 'land' in properties)

const METRES_OF_DEGREE = 111_320
const round = degrees => Math.round(degrees * 1e4) / 1e4
const feature = (properties, type, coordinates) => ({
  type: 'Feature',
  properties,
  geometry: { type, coordinates },
})

/** Both thresholds of a runway, each with its number and the direction in which one lands there. */
function endsOf([, , first, latA, lonA, second, latB, lonB]) {
  const [a, b] = [
    [round(lonA), round(latA)],
    [round(lonB), round(latB)],
  ]
  const east = (lonB - lonA) * Math.cos((latA * Math.PI) / 180)
  const turn = Math.round((Math.atan2(east, latB - latA) * 180) / Math.PI)
  return [
    { place: a, number: first, turn },
    { place: b, number: second, turn: turn > 0 ? turn - 180 : turn + 180 },
  ]
}

/** The smallest ring around all points that bends to one side only. */
function hull(points) {
  const sorted = points.toSorted((a, b) => a[0] - b[0] || a[1] - b[1])
  const half = side => {
    const kept = []
    for (const point of side) {
      while (kept.length > 1 && turnsRight(kept.at(-2), kept.at(-1), point)) kept.pop()
      kept.push(point)
    }
    return kept.slice(0, -1)
  }
  const ring = [...half(sorted), ...half(sorted.toReversed())]
  return [...ring, ring[0]]
}
const turnsRight = (a, b, c) => (b[0] - a[0]) * (c[1] - a[1]) - (b[1] - a[1]) * (c[0] - a[0]) <= 0

/** "Cheongju International Airport/Cheongju Air Base" takes too much room on a map: "Cheongju". */
const shortName = name =>
  name
    .replace(/ - .*| \/ .*|\/[^/]*(Air Base|AFB|Field).*| at .*| ".*/, '')
    .replace(/( International| Regional| Municipal| Public)* Airport\b,?/, '')
    .replace(/^Aeropuerto Internacional /, '')

/** The middle of the southern edge of an airport's ground: its name stands below. */
function foot(thresholds, margin) {
  const [longitudes, latitudes] = [0, 1].map(axis => thresholds.map(place => place[axis]))
  const middle = (Math.min(...longitudes) + Math.max(...longitudes)) / 2
  return [round(middle), round(Math.min(...latitudes) - margin / METRES_OF_DEGREE)]
}

function featuresOf([icao, iata, name, , , , , , , size]) {
  const lines = runways.get(icao).map(endsOf)
  if (lines.length === 0 || size === 's') return []
  const isLarge = size === 'l'
  const ground = isLarge ? 800 : 500
  const thresholds = lines.flat().map(({ place }) => place)
  return [
    lines.length === 1
      ? feature({ ground }, 'LineString', thresholds)
      : feature({ ground }, 'Polygon', [hull(thresholds)]),
    feature(
      { runway: isLarge ? 50 : 35 },
      'MultiLineString',
      lines.map(ends => ends.map(({ place }) => place)),
    ),
    ...lines.flat().map(({ place, number, turn }) => feature({ number, turn }, 'Point', place)),
    feature(
      { name: shortName(name), code: iata || icao, ...(isLarge && { large: 1 }) },
      'Point',
      foot(thresholds, ground / 2),
    ),
  ]
}

const lines = [...newLand, ...airports.flatMap(featuresOf)].map(one => JSON.stringify(one))
writeFileSync(
  new URL(`../../${output}`, import.meta.url),
  `{"type":"FeatureCollection","features":[\n${lines.join(',\n')}\n]}\n`,
)
