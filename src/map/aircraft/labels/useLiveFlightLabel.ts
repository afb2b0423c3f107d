/*
 * Chooses the corner for one label and chooses again as its aircraft moves, the map asks for an
 * update or the drawn size changes. Moves go through a throttle, which turns the latest coordinate
 * into a screen point and hands it to the shared placer. A new size is placed at once from the
 * last known point. Only a changed corner renders the label again.
 */
import { useContext, useEffect, useRef, useState } from 'react'
import type { LatLng, ScreenPoint, Size } from '@/platform/capabilities'
import { LiveFlightLabelManagerContext } from './LiveFlightLabelManager'
import type { Placement } from './labelPlacement'
import { throttle } from './throttle'

const PAUSE = 1000 // ms between two choices of a label's corner

/** The corner of one label. `moved` tells where its aircraft is now, `setSize` how large it was drawn. */
export function useLiveFlightLabel(flightId: string, coordinate: LatLng, margin: number) {
  const manager = useContext(LiveFlightLabelManagerContext)
  const [placement, setPlacement] = useState<Placement>()
  // Kept in a ref, so that a move or a new size does not render by itself, and delayed work reads
  // the newest values.
  const latest = useRef({
    coordinate,
    margin,
    point: undefined as ScreenPoint | undefined,
    size: undefined as Size | undefined,
  })
  latest.current.margin = margin

  // Made once per label: the set of updates needs the same find.request for adding and deleting.
  const [actions] = useState(() => {
    let isGone = false
    const place = () => {
      const { point, size, margin: gap } = latest.current
      // The point arrives asynchronously, perhaps after unmount; placing then would put back the
      // rectangle that removeLabel took out.
      if (point && manager && !isGone) setPlacement(manager.placer.updateLabel(flightId, point, gap, size))
    }
    const find = throttle(async () => {
      const point = await manager?.map.current?.pointForCoordinate(latest.current.coordinate)
      if (!point) return
      latest.current.point = point
      place()
    }, PAUSE)
    return {
      find,
      mount() {
        // React may run the effect again on the same actions after a cleanup.
        isGone = false
        manager?.updates.add(find.request)
        find.request()
      },
      unmount() {
        isGone = true
        find.cancel()
        manager?.updates.delete(find.request)
        manager?.placer.removeLabel(flightId)
      },
      moved(to: LatLng) {
        latest.current.coordinate = to
        find.request()
      },
      setSize(width: number, height: number) {
        const { size } = latest.current
        if (size?.width === width && size.height === height) return
        latest.current.size = { width, height }
        place()
      },
    }
  })

  useEffect(() => {
    actions.mount()
    return actions.unmount
  }, [actions])

  return { placement, position: latest.current.coordinate, setSize: actions.setSize, moved: actions.moved }
}
