import type { RefObject } from 'react'
import { Airports } from '@/airports/Airports'
import { Runways } from '@/airports/Runways'
import { selectMapMode } from '@/core/settingsSlice'
import { Flights } from '@/map/aircraft/Flights'
import type { SelectionSurroundings } from '@/map/aircraft/useFlightSelection'
import { AirspaceBoundaries } from '@/map/grounds/AirspaceBoundaries'
import { MapRoutes } from '@/map/MapRoutes'
import { showLiveMap } from '@/map/mapMode'
import { OpacityLayer } from '@/map/OpacityLayer'
import { QZNiteLayer } from '@/map/QZNiteLayer'
import type { MapHandle } from '@/platform/map/types'
import { Station } from '@/stations/Station'
import { useSelector } from '@/store/hooks'
import { WeatherLayers } from '@/weather/WeatherLayers'
import { MapPart } from './MapPart'

interface MapLayersProps extends SelectionSurroundings {
  map: RefObject<MapHandle | null>
  onPress(): void
}

/** Everything drawn on the map. */
export function MapLayers({ map, onPress, ...surroundings }: MapLayersProps) {
  const { mapController, mapMarkerClicked } = surroundings
  const { brightness, showNite, showATCboundaries } = useSelector(state => state.mapOptions)
  return (
    <>
      <MapPart subject={state => state.runways.data}>
        <Runways />
      </MapPart>
      <MapPart subject={state => state.mapCards}>
        <Airports mapMarkerClicked={mapMarkerClicked} mapController={mapController} />
      </MapPart>
      <MapPart subject={state => state.mapMarkers.data}>
        <Flights map={map} {...surroundings} />
      </MapPart>
      <MapPart subject={selectMapMode} close={showLiveMap}>
        <Station mapController={mapController} />
      </MapPart>
      <MapPart subject={state => state.mapOptions.weather}>
        <WeatherLayers />
      </MapPart>
      {showNite && <QZNiteLayer />}
      <OpacityLayer brightness={brightness} onPress={onPress} />
      {showATCboundaries && <AirspaceBoundaries />}
      <MapPart subject={state => state.mapRoutes}>
        <MapRoutes />
      </MapPart>
    </>
  )
}
