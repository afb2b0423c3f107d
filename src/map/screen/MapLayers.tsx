/*
 * Puts together the contents of the map and passes each layer what it needs to react to presses.
 * The selection's surroundings go whole to the flights, while airports and the station get only
 * the parts they use. The night layer and the boundaries are mounted only while their map options
 * are on.
 */
import type { RefObject } from 'react'
import { Flights } from '@/map/aircraft/Flights'
import type { SelectionSurroundings } from '@/map/aircraft/useFlightSelection'
import Routes from '@/map/trails/Routes'
import { Airports } from '@/mapLayers/Airports'
import { firBoundaries } from '@/mapLayers/firBoundaries'
import { OpacityLayer } from '@/mapLayers/OpacityLayer'
import { QZNiteLayer } from '@/mapLayers/QZNiteLayer'
import { Runways } from '@/mapLayers/Runways'
import { Station } from '@/mapLayers/Station'
import { WeatherLayers } from '@/mapLayers/WeatherLayers'
import { GeoJson } from '@/platform/map/MapView'
import type { MapHandle } from '@/platform/map/types'
import { useSelector } from '@/store/hooks'

interface MapLayersProps extends SelectionSurroundings {
  map: RefObject<MapHandle | null>
  onPress(): void
}

/** Everything drawn on the map. */
export function MapLayers({ map, onPress, ...surroundings }: MapLayersProps) {
  // These two are read out for the other layers but stay in `surroundings`, so `Flights` receives
  // them as well.
  const { mapController, mapMarkerClicked } = surroundings
  // A change of any of these options in the store renders the layers again.
  const { brightness, showNite, showATCboundaries } = useSelector(state => state.mapOptions)
  return (
    <>
      <Runways />
      <Airports mapMarkerClicked={mapMarkerClicked} mapController={mapController} />
      <Flights map={map} {...surroundings} />
      <Station mapController={mapController} />
      <WeatherLayers />
      {showNite && <QZNiteLayer />}
      <OpacityLayer brightness={brightness} onPress={onPress} />
      {showATCboundaries && (
        <GeoJson geojson={firBoundaries} strokeColor="#a1f51c" fillColor="#a1f51c15" zIndex={999} />
      )}
      <Routes />
    </>
  )
}
