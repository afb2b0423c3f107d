/*
 * Turns the app's camera calls into moves of a MapLibre map. Each call reads the current view,
 * works out a centre and zoom that suit the free area, and hands them on as an ease or a jump.
 * Timed moves are remembered while they run, so that a resize wrapped in throughResize can aim
 * them again.
 */
import type { Map as GlMap } from 'maplibre-gl'
import type { Size } from '@/platform/capabilities'
import { device } from '@/platform/device'
import { altitudeOfZoom, cameraForRegion, centerBeside, fitPoints, freeArea } from './geo/camera'
import { coordinateOf, isCoordinate, type Place, placeOf } from './geo/mercator'
import type { View } from './geo/view'
import type { Camera, EdgePadding, MapHandle } from './types'
import { allowedZoom, libraryZoom, zoomOfCamera } from './zooms'

const DURATION = 500 // ms

type CameraCalls = Pick<
  MapHandle,
  'animateCamera' | 'setCamera' | 'getCamera' | 'animateToRegion' | 'fitToCoordinates'
>

/** The camera calls of a map; `readView` answers where the camera stands now. */
export function cameraCalls(map: GlMap, readView: () => View) {
  let underway: { aim(duration: number): void; end: number } | undefined
  map.on('moveend', () => {
    underway = undefined
  })

  // Where a move ends depends on the map's size: with another one, it is aimed anew for the rest of its time.
  function start(aim: (duration: number) => void, duration: number) {
    // Aiming comes first: a new move ends the one before, and the moveend of that one would wipe a
    // record made earlier.
    aim(duration)
    underway = duration > 0 ? { aim, end: performance.now() + duration } : undefined
  }
  function throughResize(resize: () => void) {
    // Kept aside because the resize may itself end the move and clear the record. A move of 500 ms
    // that is resized after 200 goes on for 300; one whose time is up jumps to its end.
    const move = underway
    resize()
    if (move) start(move.aim, Math.max(0, move.end - performance.now()))
  }

  function move(target: { center?: Place; zoom?: number; heading?: number }, duration: number) {
    const { center, zoom, heading } = target
    const options = {
      ...(center && { center: toLngLat(center) }),
      ...(zoom !== undefined && { zoom: libraryZoom(zoom) }),
      ...(heading !== undefined && { bearing: heading }),
    }
    // Marked essential, the move is still animated for people who ask their system for less
    // motion.
    if (duration > 0) map.easeTo({ ...options, duration, essential: true })
    else map.jumpTo(options)
  }

  // The zoom that the map will really take: padding moves the centre by a share of it.
  const takenZoom = (zoom: number, { height }: Size) => allowedZoom(libraryZoom(zoom), height, map) + 1

  function go(camera: Partial<Camera>, duration: number, padding?: EdgePadding) {
    const view = readView()
    // An invalid centre is dropped, while zoom and heading still apply.
    const center = isCoordinate(camera.center) ? camera.center : undefined
    const wanted = zoomOfCamera(camera, (center ?? coordinateOf(view)).latitude, view.height)
    const zoom = wanted === undefined ? undefined : takenZoom(wanted, view)
    const heading = camera.heading ?? view.heading
    const area = freeArea(view, padding, device.window().scale)
    const place = center && centerBeside(placeOf(center), zoom ?? view.zoom, heading, view, area)
    // The heading goes on as given, so a missing one leaves the map's turn alone; the current
    // heading served only to place the centre.
    move({ center: place, zoom, heading: camera.heading }, duration)
  }

  const calls: CameraCalls = {
    animateCamera: (camera, { duration = DURATION, edgePadding } = {}) =>
      start(left => go(camera, left, edgePadding), duration),
    // A jump is over at once, so there is nothing to remember for a resize.
    setCamera: (camera, { edgePadding } = {}) => go(camera, 0, edgePadding),

    async getCamera() {
      const view = readView()
      const center = coordinateOf(view)
      const altitude = altitudeOfZoom(view.zoom, center.latitude, view.height)
      return { center, zoom: view.zoom, altitude, heading: view.heading, pitch: 0 }
    },

    animateToRegion: (region, duration = DURATION) =>
      start(left => {
        const { center, zoom } = cameraForRegion(region, readView())
        // One NaN or infinite part spoils the sum, and the map then stays where it is.
        if (Number.isFinite(center.x + center.y + zoom)) move({ center, zoom }, left)
      }, duration),

    fitToCoordinates: (points, { edgePadding, leastPadding = edgePadding, animated = true } = {}) =>
      start(
        left => {
          // Read at each aiming, so a repeat after a resize fits the points to the new size.
          const view = readView()
          const [area, widest] = [edgePadding, leastPadding].map(padding =>
            freeArea(view, padding, device.window().scale),
          )
          const fit = fitPoints(points, area!, takenZoom(0, view), widest)
          if (!fit) return
          const { zoom } = fit
          // A fit may come without a zoom; the current one then stays.
          const center = centerBeside(fit.center, zoom ?? view.zoom, view.heading, view, fit.area)
          move({ center, zoom }, left)
        },
        animated ? DURATION : 0,
      ),
  }
  return { calls, throughResize }
}

/**
 * MapLibre wants the longitude first.
 */
function toLngLat(place: Place): [number, number] {
  const { latitude, longitude } = coordinateOf(place)
  return [longitude, latitude]
}
