import { useLoading } from '@/loading/useLoading'
import { GeoJson } from '@/platform/map/MapView'
import { loadFirBoundaries } from './firBoundaries'

/** Outlines of the flight information regions, over everything else. */
export function AirspaceBoundaries() {
  const { answer: boundaries } = useLoading(loadFirBoundaries)
  return boundaries && <GeoJson geojson={boundaries} strokeColor="#a1f51c" zIndex={999} />
}
