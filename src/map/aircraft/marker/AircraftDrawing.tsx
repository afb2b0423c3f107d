import { type Ref, useImperativeHandle, useRef } from 'react'
import { firstPicture } from '@/loading/firstPicture'
import type { LatLng, ScreenPoint } from '@/platform/capabilities'
import { Marker } from '@/platform/map/MapView'
import type { MarkerHandle } from '@/platform/map/types'
import { lazyPart } from '@/ui/frames/lazyPart'
import type { AircraftLook } from './aircraftLook'

async function loadPulses() {
  await firstPicture
  return import('@/map/aircraft/pulses')
}
const EmergencyPulse = lazyPart(async () => (await loadPulses()).EmergencyPulse)
const MostTrackedPulse = lazyPart(async () => (await loadPulses()).MostTrackedPulse)

export interface DrawingHandle extends Pick<MarkerHandle, 'setCoordinates'> {
  /** False where the map cannot: then the aircraft has to be drawn anew. */
  turn(rotation: number): boolean
}

interface Props extends AircraftLook {
  ref: Ref<DrawingHandle>
  id: string
  coordinate: LatLng
  isNear: boolean // zoomed in: another size of pictures
  onPress(point: ScreenPoint): void
}

const center = { x: 0.5, y: 0.5 }

/** The pictures of one aircraft on the map. Moves come by the handle. */
export function AircraftDrawing({ ref, id, coordinate, isNear, onPress, ...look }: Props) {
  const pulse = useRef<MarkerHandle>(null)
  const picture = useRef<MarkerHandle>(null)
  const ring = useRef<MarkerHandle>(null)
  useImperativeHandle(
    ref,
    () => ({
      setCoordinates(to) {
        pulse.current?.setCoordinates(to)
        picture.current?.setCoordinates(to)
        ring.current?.setCoordinates(to)
      },
      turn(rotation) {
        picture.current?.turn?.(rotation)
        return !!picture.current?.turn
      },
    }),
    [],
  )

  const common = { coordinate, onPress, anchor: center, flat: true }
  // Phones do not change the size and the order of a marker that stands: a new one takes its place.
  const kind = `${isNear}-${look.zIndex}`
  return (
    <>
      {look.pulse && (
        <Marker key={`pulse-${kind}`} ref={pulse} {...common} zIndex={7} tracksViewChanges>
          {look.pulse === 'emergency' ? <EmergencyPulse size={32} /> : <MostTrackedPulse size={48} />}
        </Marker>
      )}
      <Marker
        key={`picture-${kind}`}
        ref={picture}
        {...common}
        identifier={`flight-${id}`}
        image={look.image}
        rotation={look.rotation}
        zIndex={look.zIndex}
        tracksViewChanges={false}
      />
      {look.ring && (
        <Marker
          key={`ring-${isNear}`}
          ref={ring}
          {...common}
          image={look.ring}
          zIndex={look.zIndex - 1}
          tracksViewChanges={false}
        />
      )}
    </>
  )
}
