/*
 * Draws an aircraft as up to three markers at one coordinate: a pulse, the picture and a ring. The
 * look decides which of them exist and how they are stacked. Between renders the parent moves and
 * turns them through the handle, without a new render of this component.
 */
import { type Ref, useImperativeHandle, useRef } from 'react'
import { View } from 'react-native'
import { firstPicture } from '@/loading/firstPicture'
import type { LatLng, ScreenPoint } from '@/platform/capabilities'
import { Marker } from '@/platform/map/MapView'
import type { MarkerHandle } from '@/platform/map/types'
import { lazyPart } from '@/ui/frames/lazyPart'
import type { AircraftLook } from './aircraftLook'

async function loadPulses() {
  // The code of the pulses is not requested until the promise of the first picture has resolved.
  await firstPicture
  return import('@/map/aircraft/pulses')
}
const pulses = {
  emergency: { Pulse: lazyPart(async () => (await loadPulses()).EmergencyPulse), size: 32 },
  mostTracked: { Pulse: lazyPart(async () => (await loadPulses()).MostTrackedPulse), size: 48 },
}

export interface DrawingHandle extends Pick<MarkerHandle, 'setCoordinates'> {
  /** False where the map cannot: then the aircraft has to be drawn anew. */
  turn(rotation: number): boolean
}

interface Props extends AircraftLook {
  ref: Ref<DrawingHandle>
  id: string
  coordinate: LatLng
  onPress(point: ScreenPoint): void
}

/**
 * Anchored at their middle, markers of different sizes share one centre, and the picture turns on
 * the spot.
 */
const center = { x: 0.5, y: 0.5 }

/** The pictures of one aircraft on the map. Moves come by the handle. */
export function AircraftDrawing({ ref, id, coordinate, onPress, ...look }: Props) {
  const pulse = useRef<MarkerHandle>(null)
  const picture = useRef<MarkerHandle>(null)
  const ring = useRef<MarkerHandle>(null)
  // The refs are read at the time of the call, so the handle can stay the same while pulse and
  // ring come and go.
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
        // Also false while there is no picture marker, so the caller must not take the turn as
        // done.
        return !!picture.current?.turn
      },
    }),
    [],
  )

  const common = { coordinate, onPress, anchor: center, flat: true }
  // An aircraft with a pulse has zIndex 8 or 9, so the pulse at 7 lies under its picture but above
  // ordinary aircraft at 6.
  const under = look.pulse && pulses[look.pulse]
  return (
    <>
      {under && (
        <Marker ref={pulse} {...common} zIndex={7} tracksViewChanges>
          {/* It has its size before its code is there: phones place a marker by that. */}
          <View style={{ width: under.size, height: under.size }}>
            <under.Pulse size={under.size} />
          </View>
        </Marker>
      )}
      <Marker
        ref={picture}
        {...common}
        identifier={`flight-${id}`}
        image={look.image}
        rotation={look.rotation}
        zIndex={look.zIndex}
        tracksViewChanges={false}
      />
      {look.ring && (
        <Marker ref={ring} {...common} image={look.ring} zIndex={look.zIndex - 1} tracksViewChanges={false} />
      )}
    </>
  )
}
