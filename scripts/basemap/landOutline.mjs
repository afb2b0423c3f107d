// Makes src/platform/map/ground/data/landOutline.json, the rough land that the map shows until its tiles are there.
import { writeFileSync } from 'node:fs'
import { borrowPackages } from '../lib/borrowPackages.mjs'

const STEPS = 5 // for a degree

const { require } = borrowPackages('world-atlas@2.0.2', 'topojson-client@3.1.0')
const atlas = require('world-atlas/land-110m.json')
const [{ geometry }] = require('topojson-client').feature(atlas, atlas.objects.land).features

// The atlas jumps at the 180th meridian and leaves the ring around the south pole open: a flat map needs neither.
const flatten = ring => {
  let before = ring[0][0]
  const unbroken = ring.map(([longitude, latitude]) => {
    before = longitude + 360 * Math.round((before - longitude) / 360)
    return [before, latitude]
  })
  const longitudes = unbroken.map(([longitude]) => longitude)
  const aside = 360 * Math.round((Math.min(...longitudes) + Math.max(...longitudes)) / 720)
  const corners = unbroken.map(([longitude, latitude]) => [longitude - aside, latitude])
  const [first, last] = [corners[0], corners.at(-1)]
  return first[0] === last[0] ? corners.slice(0, -1) : [...corners, [last[0], -90], [first[0], -90]]
}

// Each corner as steps east and north from the one before: a third of the size of plain coordinates.
const encode = ring => {
  let [x, y] = [0, 0]
  return flatten(ring).flatMap(([longitude, latitude]) => {
    const step = [Math.round(longitude * STEPS) - x, Math.round(latitude * STEPS) - y]
    x += step[0]
    y += step[1]
    return step[0] || step[1] ? step : []
  })
}
writeFileSync(
  new URL('../../src/platform/map/ground/data/landOutline.json', import.meta.url),
  `${JSON.stringify(geometry.coordinates.map(rings => rings.map(encode)))}\n`,
)
