import type { Map as GlMap } from 'maplibre-gl'
import { openArchive, tilesFrom } from './archives'
import { WORLD_ZOOM } from './worldTiles'

const PATIENCE = 5000 // ms

const covered = new Set<string>() // tiles on which the ocean lies
const waiting = new Set<() => void>()

const name = (z: number, x: number, y: number) => `${z}/${x}/${y}`

function cover(z: number, x: number, y: number) {
  covered.add(name(z, x, y))
  // The closest pictures are stretched under several tiles of the world: the first of them counts.
  if (z === WORLD_ZOOM) for (const up of [1, 2]) covered.add(name(z - up, x >> up, y >> up))
  for (const check of waiting) check()
}

const untilCovered = (z: number, x: number, y: number) =>
  new Promise<void>(resolve => {
    const end = () => {
      waiting.delete(check)
      resolve()
    }
    // The map takes finer pictures than other tiles at the upper half of each zoom.
    const check = () => {
      if (covered.has(name(z, x, y)) || covered.has(name(z - 1, x >> 1, y >> 1))) end()
    }
    waiting.add(check)
    setTimeout(end, PATIENCE)
    check()
  })

/** Where a map finds the tiles of a picture of the land. Their sea looks like land: they wait for the ocean. */
export const pictureTiles = (name: 'relief' | 'satellite') =>
  tilesFrom(name, async (z, x, y, signal) => {
    const tile = openArchive(`${name}.pmtiles`).getZxy(z, x, y, signal)
    const [picture] = await Promise.all([tile, untilCovered(z, x, y)])
    return picture?.data
  })

/** Lets the pictures know where a map has its ocean. */
export const watchOcean = (map: GlMap) =>
  map.on('sourcedata', ({ sourceId, tile }) => {
    if (sourceId !== 'world' || !tile?.hasData()) return
    const { z, x, y } = tile.tileID.canonical
    cover(z, x, y)
  })
