/*
 * Renders no element: a record in state stands for the marker, and the effects and the handle pass
 * its changes to the map's pictures, which draw it on a canvas.
 */
import { type Ref, useImperativeHandle, useLayoutEffect, useState } from 'react'
import type { PictureMarker as PictureRecord } from '@/platform/map/canvas/pictures'
import { createMarker, moveMarker } from '@/platform/map/markers'
import type { MarkerHandle, MarkerProps } from '@/platform/map/types'
import { useMap } from './mapContext'

export function PictureMarker({ ref, ...props }: MarkerProps & { ref?: Ref<MarkerHandle> }) {
  const { pictures } = useMap().map
  const [marker] = useState<PictureRecord>(() => createMarker(props))

  useImperativeHandle(
    ref,
    () => ({
      setCoordinates(coordinate) {
        moveMarker(marker, coordinate)
        pictures.change()
      },
      redraw() {},
      turn(rotation) {
        // Needs a copy, because `update` compares the new properties with the former ones: a
        // rotation written into the same object would go unnoticed and the looks would stay as
        // they were.
        if (rotation !== marker.props.rotation) pictures.update(marker, { ...marker.props, rotation })
      },
    }),
    [marker, pictures],
  )
  useLayoutEffect(() => pictures.update(marker, props))
  useLayoutEffect(() => () => pictures.delete(marker), [marker, pictures])
  return null
}
