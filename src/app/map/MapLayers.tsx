import type { RefObject } from 'react'
import { Airports } from '@/airports/Airports'
import { Runways } from '@/airports/Runways'
import { Flights } from '@/map/aircraft/Flights'
import type { SelectionSurroundings } from '@/map/aircraft/useFlightSelection'
import { AirspaceBoundaries } from '@/map/grounds/AirspaceBoundaries'
import { OpacityLayer } from '@/map/OpacityLayer'
import { QZNiteLayer } from '@/map/QZNiteLayer'
import Routes from '@/map/Routes'
import type { MapHandle } from '@/platform/map/types'
import { Station } from '@/stations/Station'
import { useSelector } from '@/store/hooks'
import { WeatherLayers } from '@/weather/WeatherLayers'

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
      <Runways />
      <Airports mapMarkerClicked={mapMarkerClicked} mapController={mapController} />
      <Flights map={map} {...surroundings} />
      <Station mapController={mapController} />
      <WeatherLayers />
      {showNite && <QZNiteLayer />}
      <OpacityLayer brightness={brightness} onPress={onPress} />
      {showATCboundaries && <AirspaceBoundaries />}
      <Routes />
    </>
  )
}
