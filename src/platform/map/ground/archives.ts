import { decompressSync } from 'fflate'
import { addProtocol } from 'maplibre-gl'
import { FetchSource, PMTiles, SharedPromiseCache, type Source } from 'pmtiles'
import { groundFile } from './files'
import { takeFirstBytes } from './firstBytes'

const TABLE = 4096 // bytes that hold the first table of each file; the library would ask for four times as many
const PATIENCE = 2000 // milliseconds between two tries
const MOST_TABLES = 100 // that are remembered of each file

/**
 * A file of tiles. Without a connection it waits for one: neither the library nor the map would ask again. No answer has
 * a tag, since a file never changes under its name.
 */
class Archive implements Source {
  private start = new ArrayBuffer(0) // holds further tables of some files

  constructor(private readonly address: string) {}

  getKey() {
    return this.address
  }

  async getBytes(offset: number, length: number, signal?: AbortSignal) {
    if (offset === 0) {
      const first = await takeFirstBytes(this.address)
      this.start = (await first?.arrayBuffer()) ?? (await this.read(0, TABLE, signal))
      return { data: this.start }
    }
    const isKnown = offset + length <= this.start.byteLength
    return {
      data: isKnown ? this.start.slice(offset, offset + length) : await this.read(offset, length, signal),
    }
  }

  private async read(offset: number, length: number, signal?: AbortSignal) {
    // Pieces of one address would come one after the other: browsers let only one request at a time fill a file.
    const source = new FetchSource(`${this.address}?from=${offset}`)
    for (;;) {
      try {
        return (await source.getBytes(offset, length, signal)).data
      } catch (error) {
        if (!(error instanceof TypeError)) throw error // which is what `fetch` says of a lost connection
      }
      await new Promise(resolve => setTimeout(resolve, PATIENCE))
      signal?.throwIfAborted()
    }
  }
}

// The browser's own way to unpack takes several turns, each of which waits until the page is idle.
const unpackTable = async (table: ArrayBuffer) => decompressSync(new Uint8Array(table)).slice().buffer

const archives = new Map<string, PMTiles>()

/** Opens a file of tiles. Nothing is asked for until one of them is wanted. */
export function openArchive(name: string) {
  let archive = archives.get(name)
  if (!archive) {
    const tables = new SharedPromiseCache(MOST_TABLES, true, unpackTable)
    archive = new PMTiles(new Archive(groundFile(name)), tables)
    archives.set(name, archive)
  }
  return archive
}

type Tile = ArrayBuffer | undefined
type ReadTile = (z: number, x: number, y: number, signal: AbortSignal) => Promise<Tile>

/** Where a map finds the tiles that `read` gives. */
export function tilesFrom(name: string, read: ReadTile) {
  addProtocol(name, async ({ url }, { signal }) => {
    const [z, x, y] = url.slice(`${name}://`.length).split('/').map(Number) as [number, number, number]
    return { data: await read(z, x, y, signal) }
  })
  return [`${name}://{z}/{x}/{y}`]
}
