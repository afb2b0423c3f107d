/*
 * Draws a map and a marker, and passes when rendering throws nothing.
 */
import { render } from '@testing-library/react'
import { MapView, Marker } from './MapView'

test('a page with a map draws without a browser that could show it', () => {
  render(
    <MapView testID="map" mapType="standard">
      <Marker coordinate={{ latitude: 1, longitude: 1 }} />
    </MapView>,
  )
})
