/*
 * Stacks the drawn layers of the map: the lazily loaded ones once there is ground, then the
 * aircraft, then the layer for brightness, which also gets onPress. The selection's surroundings
 * go unchanged to both OtherLayers and Flights.
 */
import type { RefObject } from 'react'
import { Flights } from '@/map/aircraft/Flights'
import type { SelectionSurroundings } from '@/map/aircraft/useFlightSelection'
import { OpacityLayer } from '@/map/OpacityLayer'
import type { MapHandle } from '@/platform/map/types'
import { useSelector } from '@/store/hooks'
import { lazyPart } from '@/ui/frames/lazyPart'
import { MapPart } from './MapPart'

/**
 * The import runs only when lazyPart calls this function, and the named export has to be picked
 * from the module it yields.
 */
const OtherLayers = lazyPart(async () => (await import('./OtherLayers')).OtherLayers)

interface MapLayersProps extends SelectionSurroundings {
  map: RefObject<MapHandle | null>
  hasGround: boolean // which comes first, with the aircraft
  onPress(): void
}

/** Everything drawn on the map. */
export function MapLayers({ map, hasGround, onPress, ...surroundings }: MapLayersProps) {
  const brightness = useSelector(state => state.mapOptions.brightness)
  return (
    <>
      {hasGround && <OtherLayers {...surroundings} />}
      <MapPart subject={state => state.mapMarkers.data}>
        <Flights map={map} {...surroundings} />
      </MapPart>
      <OpacityLayer brightness={brightness} onPress={onPress} />
    </>
  )
}
