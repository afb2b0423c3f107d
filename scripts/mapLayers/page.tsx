/*
 * Draws a single map over Italy in the look that the address names, as `?layer=dark` does, for
 * pictures of it.
 */
import { createRoot } from 'react-dom/client'
import { baseMap } from '../../src/map/baseMap'
import { MapView } from '../../src/platform/map/MapView'

const layer = new URLSearchParams(location.search).get('layer')!
const italy = { center: { latitude: 43, longitude: 12 }, zoom: 3.9 }

createRoot(document.getElementById('root')!).render(
  <MapView testID="map" {...baseMap(layer, 0, 'light')} initialCamera={italy} style={{ flex: 1 }} />,
)
