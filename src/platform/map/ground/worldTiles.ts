import { worldSize } from '@/platform/map/geo/mercator'
import type { View } from '@/platform/map/geo/view'
import { libraryZoom } from '@/platform/map/zooms'
import { openArchive, tilesFrom } from './archives'
import { GROUND_MARGIN } from './slidingGround'

/** The closest zoom with tiles of the sea's depth. */
export const DEPTH_ZOOM = 5
/** The closest zoom with tiles of the world; closer up they are stretched. */
export const WORLD_ZOOM = 7

/**
 * The files and the zooms at which their layers are wanted. The depth comes from its own source closer up, where it is
 * stretched.
 */
const parts = [
  { file: 'world.pmtiles', from: 0, to: WORLD_ZOOM },
  { file: 'bathy.pmtiles', from: 0, to: DEPTH_ZOOM },
  { file: 'roads.pmtiles', from: 5, to: WORLD_ZOOM },
]

// A vector tile with the layer "land", a square that fills the tile and a little more: the ocean lies on it.
// biome-ignore format: one line for each message of the format
const LAND = Uint8Array.of(
  0x1a, 31,
  0x78, 2, 0x0a, 4, 0x6c, 0x61, 0x6e, 0x64,
  0x12, 18, 0x18, 3, 0x22, 14,
  9, 0x7f, 0x7f, 26, 0x80, 0x42, 0, 0, 0x80, 0x42, 0xff, 0x41, 0, 15,
  0x28, 0x80, 0x20,
)

const early = new Map<string, Promise<ArrayBuffer>>()

async function readTile(z: number, x: number, y: number, signal?: AbortSignal) {
  const due = parts.filter(({ from, to }) => z >= from && z <= to)
  const tiles = await Promise.all(due.map(({ file }) => openArchive(file).getZxy(z, x, y, signal)))
  // Vector tiles are lists of layers without head or foot.
  return new Blob([LAND, ...tiles.flatMap(tile => tile?.data ?? [])]).arrayBuffer()
}

/**
 * Where a map finds the tiles that hold the vector layers of all files. The map masks the edges of tiles anew for each
 * source that it draws, so one source in place of several saves a good part of its drawing.
 */
export const worldTiles = () =>
  tilesFrom('world', (z, x, y, signal) => {
    const place = `${z}/${x}/${y}`
    const known = early.get(place)
    early.delete(place)
    return known ?? readTile(z, x, y, signal)
  })

export const depthTiles = () =>
  tilesFrom('depth', async (z, x, y, signal) => {
    const tile = await openArchive('bathy.pmtiles').getZxy(z, x, y, signal)
    return tile?.data ?? new ArrayBuffer(0)
  })

/** Pictures of the land. */
export const pictureTiles = (name: 'relief' | 'satellite') =>
  tilesFrom(name, async (z, x, y, signal) => {
    const tile = await openArchive(`${name}.pmtiles`).getZxy(z, x, y, signal)
    return tile?.data
  })

/** Asks for the tiles of the first view while the map is still being made. Resolves when they have come. */
export async function readFirstTiles({ x, y, width, height, zoom }: View) {
  const z = Math.min(WORLD_ZOOM, Math.max(0, Math.floor(libraryZoom(zoom))))
  const tiles = 2 ** z
  const world = worldSize(zoom)
  const reach = (middle: number, length: number) => {
    const half = length / 2 + GROUND_MARGIN
    return [Math.floor((middle - half / world) * tiles), Math.floor((middle + half / world) * tiles)] as const
  }
  const [west, east] = reach(x, width)
  const [north, south] = reach(y, height)
  for (let column = west; column <= Math.min(east, west + tiles - 1); column++)
    for (let row = Math.max(0, north); row <= Math.min(south, tiles - 1); row++) {
      const place = [z, (column + tiles) % tiles, row] as const
      const tile = readTile(...place)
      tile.catch(() => {}) // the map hears of it when it asks
      early.set(place.join('/'), tile)
    }
  await Promise.allSettled(early.values())
}
