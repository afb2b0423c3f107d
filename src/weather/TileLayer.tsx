import { useSyncExternalStore } from 'react'
import type { WeatherLayerId, WeatherOption } from '@/map/mapOptionsSlice'
import { UrlTile } from '@/platform/map/MapView'
import { createTileUrlFunction, getCdnSuffix, getCdnUrl } from './tileRequests'
import { catalogChanges, tileLayerIds } from './weatherLayerCatalog'

/** The tiles of a layer, once its address is known; they follow the address as it changes. */
export function TileLayer({ id, opacity, altitude }: WeatherOption & { id: WeatherLayerId }) {
  const address = useSyncExternalStore(catalogChanges.listen, () =>
    createTileUrlFunction(id, altitude === undefined ? {} : { altitude }),
  )
  if (!address) return null
  return (
    <UrlTile
      urlTemplate={address}
      cdnUrl={getCdnUrl()}
      cdnSuffix={getCdnSuffix()}
      flipY
      opacity={Number(opacity) || 0.5}
      // Under everything else, and in the order of the catalogue, whichever came first.
      zIndex={-2 + tileLayerIds.indexOf(id) / 100}
    />
  )
}
