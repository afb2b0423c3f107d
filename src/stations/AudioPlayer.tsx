import type { LatLng } from '@/platform/capabilities'

export interface AudioPlayerProps {
  isMapReady: boolean
  master: boolean
  menuHide: boolean
  goToMap(coordinate: LatLng): void
}

/** The bar that plays a station's radio over the map. */
export function AudioPlayer(_props: AudioPlayerProps) {
  return null
}
