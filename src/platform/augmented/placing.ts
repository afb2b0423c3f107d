import type { LatLng, ScreenPoint, Size } from '@/platform/capabilities'

/** Where a phone looks: degrees clockwise from north, and degrees above the horizon. */
export interface Pose {
  heading: number
  pitch: number
}

export interface Place extends LatLng {
  altitude: number // metres
}

const EARTH_RADIUS = 6_371_000
const FIELD_OF_VIEW = 53 // across the shorter side of the picture

const radians = (degrees: number) => (degrees * Math.PI) / 180
const degrees = (angle: number) => (angle * 180) / Math.PI

/** In which direction an object stands, `distance` metres away. */
export function directionTo(from: Place, to: Place, distance: number): Pose {
  const [latitude, target] = [radians(from.latitude), radians(to.latitude)]
  const east = radians(to.longitude - from.longitude)
  const heading = Math.atan2(
    Math.sin(east) * Math.cos(target),
    Math.cos(latitude) * Math.sin(target) - Math.sin(latitude) * Math.cos(target) * Math.cos(east),
  )
  const drop = distance ** 2 / (2 * EARTH_RADIUS) // how far the ground has curved away
  const pitch = Math.atan2(to.altitude - from.altitude - drop, Math.max(distance, 1))
  return { heading: (degrees(heading) + 360) % 360, pitch: degrees(pitch) }
}

/** The point of the picture where a direction shows, and its angle from the middle; null behind the user. */
export function placeInPicture(direction: Pose, camera: Pose, { width, height }: Size) {
  const turn = radians(direction.heading - camera.heading)
  const [elevation, tilt] = [radians(direction.pitch), radians(camera.pitch)]
  const right = Math.cos(elevation) * Math.sin(turn)
  const ahead = Math.cos(elevation) * Math.cos(turn)
  const forward = ahead * Math.cos(tilt) + Math.sin(elevation) * Math.sin(tilt)
  const up = Math.sin(elevation) * Math.cos(tilt) - ahead * Math.sin(tilt)
  if (forward < 0.05) return null
  const focus = Math.min(width, height) / 2 / Math.tan(radians(FIELD_OF_VIEW / 2))
  const point: ScreenPoint = {
    x: width / 2 + (focus * right) / forward,
    y: height / 2 - (focus * up) / forward,
  }
  return { ...point, angle: degrees(Math.acos(Math.min(forward, 1))) }
}

/** Where the camera on the back looks, from the turns of the phone about its axes (all in degrees). */
export function cameraPose(alpha: number, beta: number, gamma: number): Pose {
  const [a, b, c] = [radians(alpha), radians(beta), radians(gamma)]
  const east = -Math.cos(a) * Math.sin(c) - Math.sin(a) * Math.sin(b) * Math.cos(c)
  const north = -Math.sin(a) * Math.sin(c) + Math.cos(a) * Math.sin(b) * Math.cos(c)
  const up = -Math.cos(b) * Math.cos(c)
  return { heading: (degrees(Math.atan2(east, north)) + 360) % 360, pitch: degrees(Math.asin(up)) }
}
