import { addProtocol } from 'maplibre-gl'

const PROTOCOL = 'overlay'

const EMPTY_TILE = Uint8Array.from(
  atob('iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAAC0lEQVR4nGNgAAIAAAUAAXpeqz8AAAAASUVORK5CYII='),
  letter => letter.charCodeAt(0),
)

/** Marks an address for `serveOverlays`. */
export const overlayAddress = (address: string) => `${PROTOCOL}://${address}`

/** Without it the base map would stretch a coarser tile over the place of a missing one. */
export const serveOverlays = () =>
  addProtocol(PROTOCOL, async ({ url }, { signal }) => {
    const response = await fetch(url.slice(PROTOCOL.length + 3), { signal }).catch(error => {
      if (signal.aborted) throw error
    })
    return { data: response?.ok ? await response.arrayBuffer() : EMPTY_TILE.slice().buffer }
  })
