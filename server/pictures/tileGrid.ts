import type { Place } from '../world/types'

export const tileSize = 256
/** Fields are read at every fourth point, the edges included: neighbours share theirs and fit together. */
const step = 4
const corners = tileSize / step + 1

export interface Tile {
  z: number
  x: number
  /** Row from the north. */
  y: number
}

/** Place of a point of the tile; 0, 0 is its north-western corner. */
export function placeAt({ x, y, z }: Tile, right: number, down: number): Place {
  const size = 2 ** z
  const north = Math.PI * (1 - (2 * (y + down / tileSize)) / size)
  return {
    lon: ((x + right / tileSize) / size) * 360 - 180,
    lat: (Math.atan(Math.sinh(north)) * 180) / Math.PI,
  }
}

/** Where a place lies on the tile or beside it. */
export function pointOf({ x, y, z }: Tile, { lat, lon }: Place): [right: number, down: number] {
  const size = 2 ** z * tileSize
  const north = Math.asinh(Math.tan((lat * Math.PI) / 180)) / Math.PI
  return [((lon + 180) / 360) * size - x * tileSize, ((1 - north) / 2) * size - y * tileSize]
}

/** Values of a field for every pixel of a tile. */
export function readField(tile: Tile, field: (place: Place) => number): Float32Array {
  const known = new Float32Array(corners * corners)
  for (let row = 0; row < corners; row++)
    for (let column = 0; column < corners; column++)
      known[row * corners + column] = field(placeAt(tile, column * step, row * step))
  const values = new Float32Array(tileSize * tileSize)
  for (let y = 0; y < tileSize; y++) {
    const row = Math.floor(y / step) * corners
    const v = (y % step) / step
    for (let x = 0; x < tileSize; x++) {
      const at = row + Math.floor(x / step)
      const u = (x % step) / step
      const top = known[at]! * (1 - u) + known[at + 1]! * u
      const bottom = known[at + corners]! * (1 - u) + known[at + corners + 1]! * u
      values[y * tileSize + x] = top * (1 - v) + bottom * v
    }
  }
  return values
}
