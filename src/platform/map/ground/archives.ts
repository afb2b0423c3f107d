import { addProtocol } from 'maplibre-gl'
import { FetchSource, PMTiles, Protocol, type RangeResponse } from 'pmtiles'
import { groundFile } from './files'

const TABLE = 4096 // bytes that hold the first table of each file; the library would ask for four times as many
const PATIENCE = 2000 // milliseconds between two tries

declare global {
  /** The first bytes of files by address; the page asks for them while the app's code is still on its way. */
  var groundStarts: Record<string, Promise<Response>> | undefined
}

async function takeStart(address: string): Promise<RangeResponse | undefined> {
  const request = globalThis.groundStarts?.[address]
  delete globalThis.groundStarts?.[address]
  const response = await request?.catch(() => undefined)
  if (response?.status !== 206) return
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

let protocol: Protocol | undefined

/** Opens a file of tiles. Nothing is asked for until one of them comes into view. */
export function openArchive(name: string) {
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
