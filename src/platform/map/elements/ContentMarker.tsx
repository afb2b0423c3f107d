/*
 * Renders its children once for each copy of the world in view, through portals into holders that
 * it owns, and hands its record with these holders to the map's contents, which place them.
 */
import { type Ref, useImperativeHandle, useLayoutEffect, useState } from 'react'
import { createPortal } from 'react-dom'
import { View } from 'react-native'
import {
  type ContentMarker as ContentRecord,
  createHolder,
  keepAsPicture,
} from '@/platform/map/content/contents'
import { createMarker, moveMarker } from '@/platform/map/markers'
import type { MarkerHandle, MarkerProps } from '@/platform/map/types'
import { useMap } from './mapContext'

export function ContentMarker({ ref, ...props }: MarkerProps & { ref?: Ref<MarkerHandle> }) {
  const { map, copies } = useMap()
  const { contents } = map
  const [marker] = useState<ContentRecord>(() => ({ ...createMarker(props), holders: [] }))
  const [boxes] = useState(() => [createHolder()])
  // Holders are kept when the count falls, so that a copy that comes back into view gets the same
  // elements again.
  while (boxes.length < copies) boxes.push(createHolder())
  const holders = boxes.slice(0, copies)

  useImperativeHandle(
    ref,
    () => ({
      // Moves the record without a React render, which suits a marker that glides.
      setCoordinates(coordinate) {
        moveMarker(marker, coordinate)
        keepAsPicture(marker)
        contents.move(marker)
      },
      redraw() {},
    }),
    [marker, contents],
  )
  // Without dependencies, so that it runs after each render and before the browser paints.
  useLayoutEffect(() => contents.update(marker, props, holders))
  useLayoutEffect(() => () => contents.delete(marker), [marker, contents])
  return holders.map(({ box }, copy) =>
    createPortal(<View style={props.style}>{props.children}</View>, box, `${copy}`),
  )
}
