/*
 * Puts airports, runways, the station, weather, routes and two optional layers on the map. Most of
 * them stand in a MapPart of their own, so that one which fails leaves the others drawn, and is
 * tried again when the state named as its subject changes. The two optional layers follow their
 * switches in the map options.
 */
import { Airports } from '@/airports/Airports'
import { Runways } from '@/airports/Runways'
import { selectMapMode } from '@/core/settingsSlice'
import type { SelectionSurroundings } from '@/map/aircraft/useFlightSelection'
import { AirspaceBoundaries } from '@/map/grounds/AirspaceBoundaries'
import { MapRoutes } from '@/map/MapRoutes'
import { showLiveMap } from '@/map/mapMode'
import { QZNiteLayer } from '@/map/QZNiteLayer'
import { Station } from '@/stations/Station'
import { useSelector } from '@/store/hooks'
import { WeatherLayers } from '@/weather/WeatherLayers'
import { MapPart } from './MapPart'

type OtherLayersProps = Pick<SelectionSurroundings, 'mapController' | 'mapMarkerClicked'>

/** What is drawn on the map besides the aircraft, and after the first of them. */
export function OtherLayers({ mapController, mapMarkerClicked }: OtherLayersProps) {
  const showNite = useSelector(state => state.mapOptions.showNite)
  const showATCboundaries = useSelector(state => state.mapOptions.showATCboundaries)
  // Only the station has a close: if it cannot be drawn, the map goes back to live mode and the
  // controls return. Airports take all of mapCards as subject, so a change to any card tries them
  // again.
  return (
    <>
      <MapPart subject={state => state.runways.data}>
        <Runways />
      </MapPart>
      <MapPart subject={state => state.mapCards}>
        <Airports mapMarkerClicked={mapMarkerClicked} mapController={mapController} />
      </MapPart>
      <MapPart subject={selectMapMode} close={showLiveMap}>
        <Station mapController={mapController} />
      </MapPart>
      <MapPart subject={state => state.mapOptions.weather}>
        <WeatherLayers />
      </MapPart>
      {showNite && <QZNiteLayer />}
      {showATCboundaries && <AirspaceBoundaries />}
      <MapPart subject={state => state.mapRoutes}>
        <MapRoutes />
      </MapPart>
    </>
  )
}
