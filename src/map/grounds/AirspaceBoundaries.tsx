import type { FeatureCollection } from 'geojson'
import { useEffect, useState } from 'react'
import { GeoJson } from '@/platform/map/MapView'
import { loadFirBoundaries } from './firBoundaries'

/** Outlines of the flight information regions, over everything else. */
export function AirspaceBoundaries() {
  const [boundaries, setBoundaries] = useState<FeatureCollection>()
  useEffect(() => {
    // What did not arrive is asked for again when the layer is next switched on.
    loadFirBoundaries().then(setBoundaries, () => {})
  }, [])
  return boundaries && <GeoJson geojson={boundaries} strokeColor="#a1f51c" zIndex={999} />
}
