import { Marker } from 'react-native-maps'
import type { LatLng } from '@/platform/capabilities'
import { wrapLongitude } from '@/platform/map/geo/mercator'

/** Aircraft glide on beyond the 180th meridian, where Apple's map knows no places. */
export const onGlobe = ({ latitude, longitude }: LatLng): LatLng => ({
  latitude,
  longitude: wrapLongitude(longitude),
})

export class NativeMarker extends Marker {
  override setCoordinates(coordinate: LatLng) {
    super.setCoordinates(onGlobe(coordinate))
  }
}
