/*
 * Keeps the camera at a fixed offset from a moving aircraft while following is on. `follow` stores
 * each position and sets the camera, unless a timer holds it. `toggle` starts without an offset,
 * and a drag measures a new one from the region that `onRegionChange` stored last. Position,
 * offset and region are refs, so their updates cause no render.
 */
import { type RefObject, useEffect, useRef, useState } from 'react'
import { validate } from '@/geo/geometry'
import type { LatLng } from '@/platform/capabilities'
import type { MapHandle, Region } from '@/platform/map/types'
import { wrap } from './track'

const RECENTERING = 250 // ms
const AFTER_DRAG = 100

const noOffset = { latitude: 0, longitude: 0 }

/** Keeps an aircraft where it is on the screen. The user can drag it to another place there. */
export function useFollowing(map: RefObject<MapHandle | null>) {
  const [isFollowing, setFollowing] = useState(false)
  const aircraft = useRef<LatLng>(undefined)
  const offset = useRef(noOffset)
  const region = useRef<Region>(undefined)
  // While it runs, the camera belongs to the user or to its own way to the aircraft.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  // A call during the wait starts it anew and drops the earlier `then`. The ref must be emptied at
  // the end, as `follow` does nothing while it is set.
  function holdCamera(duration: number, then = () => {}) {
    clearTimeout(timer.current)
    timer.current = setTimeout(() => {
      timer.current = undefined
      then()
    }, duration)
  }

  return {
    isFollowing,

    toggle() {
      setFollowing(!isFollowing)
      // Without a valid position following is turned on all the same, and the camera waits for
      // `follow`.
      if (isFollowing || !validate(aircraft.current)) return
      offset.current = noOffset
      map.current?.animateCamera({ center: aircraft.current }, { duration: RECENTERING })
      // Otherwise the next position would cut the animation short.
      holdCamera(RECENTERING)
    },

    /** The aircraft has moved. */
    follow(position: LatLng) {
      // Stored even when not following, so that `toggle` knows where to go.
      aircraft.current = position
      if (!isFollowing || timer.current || !validate(position)) return
      const center = {
        latitude: position.latitude + offset.current.latitude,
        longitude: wrap(position.longitude + offset.current.longitude),
      }
      map.current?.setCamera({ center })
    },

    onPanDrag() {
      if (!isFollowing) return
      // Each drag event restarts the wait, so the offset is measured once they have ceased for 100
      // ms.
      holdCamera(AFTER_DRAG, () => {
        const { current: position } = aircraft
        const { current: center } = region
        if (!validate(position) || !validate(center)) return
        offset.current = {
          latitude: center.latitude - position.latitude,
          longitude: wrap(center.longitude - position.longitude),
        }
      })
    },

    onRegionChange(shown: Region) {
      region.current = shown
    },
  }
}
