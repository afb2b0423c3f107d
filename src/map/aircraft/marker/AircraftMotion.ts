import { maxMarkersAnimation } from '@/api/constants/limits'
import { MARKERS_PLAYBACK_FETCH_INTERVAL, MARKERS_PLAYBACK_FETCH_TS_BUFFER } from '@/api/live/liveClient'
import type { FlightMarker, Reading } from '@/api/markers/types'
import type { Playback } from '@/api/playback/playback'
import { getPlaybackRate } from '@/api/playback/playbackClock'
import { calculateNewPosition, convert, deg2rad, validate } from '@/geo/geometry'
import { getMaxZoom } from '@/geo/region'
import type { LatLng } from '@/platform/capabilities'
import { worldSize } from '@/platform/map/geo/mercator'
import { getDiffBearing } from './bearing'
import { repeatStep } from './frames'

const FRESH = 60_000 // ms
const LOOK_AHEAD = 30_000
const PLAYBACK_GLIDE = MARKERS_PLAYBACK_FETCH_INTERVAL + MARKERS_PLAYBACK_FETCH_TS_BUFFER
const WIDEST_TURN = 140 // degrees; what lies further off the heading would move the aircraft backwards

const VISIBLE_STEP = 0.1 // points

export interface Traffic {
  count?: number // aircraft on the map
  zoom?: number
  playback?: Playback
}

/**
 * Where one aircraft is drawn: at its reported position, and from there on gliding to where it will be. A glide
 * changes nothing but this position.
 */
export class AircraftMotion {
  position: FlightMarker['coords']
  heading: Reading
  private stopGlide = () => {}

  constructor(
    private data: FlightMarker,
    private readonly traffic: () => Traffic,
    private readonly onStep: (position: LatLng) => void,
  ) {
    this.position = data.coords
    this.heading = data.info.angle
  }

  /** Takes the next report. False: the aircraft has not moved, or would move backwards, and stays as drawn. */
  report(data: FlightMarker): boolean {
    const old = this.data.coords
    // After a while out of sight it may have turned back, and playback that loops begins anew.
    const passed = data.info.fch - this.data.info.fch
    const isNext = passed < FRESH && (passed >= 0 || !this.traffic().playback?.enabled)
    this.data = data
    const { coords, info } = data
    const heading = info.angle || this.heading
    if (coords.latitude === old.latitude && coords.longitude === old.longitude) return false
    // Without a heading nothing tells backwards from forwards.
    if (isNext && heading && Number(getDiffBearing(this.position, coords, heading)) >= WIDEST_TURN)
      return false
    this.stop()
    this.position = coords
    this.heading = heading
    return true
  }

  animate() {
    const { count, playback } = this.traffic()
    const isPlaying = playback?.playing ?? false
    if (count === undefined || (count >= maxMarkersAnimation && !isPlaying)) return
    if (!isPlaying && Date.now() - this.data.info.fch >= FRESH) return

    // Playback that goes on, or changes its speed, finds the aircraft on its way.
    const start = convert(this.position.latitude, this.position.longitude)
    const target = this.target(playback)
    if (!start || !target || Number(getDiffBearing(this.position, target, this.heading)) >= WIDEST_TURN)
      return
    this.data.realPos = start
    this.data.fakePos = target
    this.glide(start, target)
  }

  stop() {
    this.stopGlide()
  }

  private target(playback?: Playback) {
    const { nextposla, nextposlo, info } = this.data
    if (playback?.playing && nextposla && nextposlo) return { latitude: nextposla, longitude: nextposlo }
    const rate = playback ? getPlaybackRate(playback) : 1
    const motion = { speed: info.speed, heading: this.heading }
    return calculateNewPosition(this.position, motion, rate * LOOK_AHEAD)
  }

  private glide(from: LatLng, to: LatLng) {
    const since = Date.now()
    const north = to.latitude - from.latitude
    const east = theShortWay(to.longitude - from.longitude)
    const length = Math.hypot(east, north / Math.cos(deg2rad(from.latitude))) // in degrees of longitude
    let isSkipped = false

    this.stop()
    this.stopGlide = repeatStep(() => {
      const { count = 0, zoom = getMaxZoom(), playback } = this.traffic()
      const isPlaying = playback?.playing ?? false
      if (isPlaying && count > maxMarkersAnimation) {
        isSkipped = !isSkipped
        if (isSkipped) return 0
      }
      const duration = isPlaying ? PLAYBACK_GLIDE : LOOK_AHEAD
      const part = Math.min(1, (Date.now() - since) / duration)
      const position = { latitude: from.latitude + north * part, longitude: from.longitude + east * part }
      if (validate(position)) {
        this.position = position
        this.onStep(position)
      }
      if (part === 1 || (playback?.enabled && !isPlaying)) return false
      return (VISIBLE_STEP / pointsAcross(length, zoom)) * duration
    })
  }
}

const pointsAcross = (degrees: number, zoom: number) => (degrees / 360) * worldSize(zoom)

// Across the 180th meridian the longitude goes on beyond 180.
const theShortWay = (east: number) => (east > 180 ? east - 360 : east < -180 ? east + 360 : east)
