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

/** Where a map finds the tiles of a file. The file is first asked for when one of them comes into view. */
export function archiveTiles(name: string) {
  if (!protocol) {
    protocol = new Protocol()
    addProtocol('pmtiles', protocol.tile)
  }
  const address = groundFile(name)
  if (!protocol.get(address)) protocol.add(new PMTiles(new Archive(address)))
  return [`pmtiles://${address}/{z}/{x}/{y}`]
}
