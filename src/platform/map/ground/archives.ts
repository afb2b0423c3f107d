import { addProtocol } from 'maplibre-gl'
import { FetchSource, PMTiles, type RangeResponse } from 'pmtiles'
import { groundFile } from './files'
import { takeFirstBytes } from './firstBytes'

const TABLE = 4096 // bytes that hold the first table of each file; the library would ask for four times as many
const PATIENCE = 2000 // milliseconds between two tries

async function takeStart(address: string): Promise<RangeResponse | undefined> {
  const response = await takeFirstBytes(address)
  if (!response) return
  const etag = response.headers.get('Etag') ?? undefined
  return { data: await response.arrayBuffer(), etag: etag?.startsWith('W/') ? undefined : etag }
}

/** A file of tiles. Without a connection it waits for one: neither the library nor the map would ask again. */
class Archive extends FetchSource {
  private start?: RangeResponse // holds further tables of some files

  override async getBytes(offset: number, length: number, signal?: AbortSignal, etag?: string) {
    if (offset === 0) {
      this.start = (await takeStart(this.getKey())) ?? (await this.read(0, TABLE, signal, etag))
      return this.start
    }
    const { start } = this
    if (!start || offset + length > start.data.byteLength) return this.read(offset, length, signal, etag)
    return { ...start, data: start.data.slice(offset, offset + length) }
  }

  private async read(offset: number, length: number, signal?: AbortSignal, etag?: string) {
    for (;;) {
      try {
        return await super.getBytes(offset, length, signal, etag)
      } catch (error) {
        if (!(error instanceof TypeError)) throw error // which is what `fetch` says of a lost connection
      }
      await new Promise(resolve => setTimeout(resolve, PATIENCE))
      signal?.throwIfAborted()
    }
  }
}

const archives = new Map<string, PMTiles>()

/** Opens a file of tiles. Nothing is asked for until one of them is wanted. */
export function openArchive(name: string) {
  const archive = archives.get(name) ?? new PMTiles(new Archive(groundFile(name)))
  archives.set(name, archive)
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
