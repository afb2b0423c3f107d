import { addProtocol } from 'maplibre-gl'

const PROTOCOL = 'overlay'

const EMPTY_TILE = Uint8Array.from(
  atob('iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAAC0lEQVR4nGNgAAIAAAUAAXpeqz8AAAAASUVORK5CYII='),
  letter => letter.charCodeAt(0),
)

/** Marks an address for `serveOverlays`. */
export const overlayAddress = (address: string) => `${PROTOCOL}://${address}`

const PATIENCE = 3 // seconds until a lost tile is asked for again
const DAY = 86_400 // seconds; addresses change sooner than the tiles under them

async function readTile(address: string, signal: AbortSignal) {
  const response = await fetch(address, { signal })
  if (response.status >= 500) throw new Error(response.statusText)
  return response.ok ? response.arrayBuffer() : EMPTY_TILE.slice().buffer
}

/**
 * Without it the base map would stretch a coarser tile over the place of a missing one. The map asks again for tiles
 * that have expired, and for no others: so a lost one is an empty one that soon expires.
 */
export const serveOverlays = () =>
  addProtocol(PROTOCOL, async ({ url }, { signal }) => {
    try {
      const data = await readTile(url.slice(PROTOCOL.length + 3), signal)
      return { data, cacheControl: `max-age=${DAY}` }
    } catch (error) {
      if (signal.aborted) throw error
      return { data: EMPTY_TILE.slice().buffer, cacheControl: `max-age=${PATIENCE}` }
    }
  })
