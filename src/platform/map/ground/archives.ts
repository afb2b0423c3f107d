import { addProtocol } from 'maplibre-gl'
import { FetchSource, PMTiles, Protocol } from 'pmtiles'
import { groundFile } from './files'

const TABLE = 4096 // bytes that hold the first table of each file; the library would ask for four times as many
const PATIENCE = 2000 // milliseconds between two tries

/** A file of tiles. Without a connection it waits for one: neither the library nor the map would ask again. */
class Archive extends FetchSource {
  override async getBytes(offset: number, length: number, signal?: AbortSignal, etag?: string) {
    for (;;) {
      try {
        return await super.getBytes(offset, offset === 0 ? TABLE : length, signal, etag)
      } catch (error) {
        if (!(error instanceof TypeError)) throw error // which is what `fetch` says of a lost connection
      }
      await new Promise(resolve => setTimeout(resolve, PATIENCE))
      signal?.throwIfAborted()
    }
  }
}

let protocol: Protocol | undefined

/** Opens a file of tiles. Nothing is asked for until one of them comes into view. */
function openArchive(name: string) {
  if (!protocol) {
    protocol = new Protocol()
    addProtocol('pmtiles', protocol.tile)
  }
  const address = groundFile(name)
  const archive = protocol.get(address) ?? new PMTiles(new Archive(address))
  protocol.add(archive)
  return { address, archive }
}

/** Where a map finds the tiles of a file. */
export const archiveTiles = (name: string) => [`pmtiles://${openArchive(name).address}/{z}/{x}/{y}`]

const JOINED = 'joined'

/**
 * Where a map finds tiles that hold the layers of several files. The map masks the edges of tiles anew for each source
 * that it draws, so one source in place of two saves a good part of its drawing.
 */
export function joinedTiles(...names: string[]) {
  addProtocol(JOINED, async ({ url }, { signal }) => {
    const [files = '', ...place] = url.slice(`${JOINED}://`.length).split('/')
    const [z, x, y] = place.map(Number) as [number, number, number]
    const tiles = await Promise.all(
      files.split('+').map(name => openArchive(name).archive.getZxy(z, x, y, signal)),
    )
    // Vector tiles are lists of layers without head or foot.
    return { data: await new Blob(tiles.flatMap(tile => tile?.data ?? [])).arrayBuffer() }
  })
  return [`${JOINED}://${names.join('+')}/{z}/{x}/{y}`]
}
