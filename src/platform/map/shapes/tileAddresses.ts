import { addProtocol } from 'maplibre-gl'
import type { UrlTileProps } from '../types'

const PROTOCOL = 'overlay'

/** The address patterns over which the tiles are spread: tile (x + y) takes the pattern of that number. */
export function tileAddresses({ urlTemplate, cdnUrl = '', cdnSuffix = '' }: UrlTileProps) {
  const [base, spread] = cdnUrl.split(',')
  if (!base || !spread || !urlTemplate.startsWith(base)) return [urlTemplate]
  const path = urlTemplate.slice(base.length)
  return cdnSuffix.split(',').map(suffix => spread.replace('{cdn}', suffix) + path)
}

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
