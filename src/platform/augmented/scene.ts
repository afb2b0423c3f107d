/*
 * Draws the objects around the user into the camera's picture, once a frame. Sensor callbacks and
 * calls from outside only store state (the pose, and a glide for each object); the frame loop
 * turns that state into points, picks the object nearest the middle and tells of changes. The
 * listeners belong to the module, so a subscriber needs no scene.
 */
import { listeners } from '@/platform/base/listeners'
import type { AREvents, ARSource, ScreenPoint, Size } from '@/platform/capabilities'
import { directionTo, type Place, type Pose, placeInPicture } from './placing'
import { watchPose } from './watchPose'

const GLIDE = 20_000 // ms: as far ahead as objects are told of, so that each stands where it is now
const FOCUS = 8 // degrees from the middle
const CALM = 0.25 // share of the way that the picture follows the phone in one frame

const events = {
  'ar-selected': listeners<AREvents['ar-selected']>(),
  'ar-clicked': listeners<AREvents['ar-clicked']>(),
  accuracy: listeners<AREvents['accuracy']>(),
  heading: listeners<AREvents['heading']>(),
}

export const arEvents: ARSource = { on: (event, listener) => events[event].add(listener as never) }

export function emitAR<K extends keyof AREvents>(event: K, payload: AREvents[K]) {
  events[event].emit(payload as never)
}

interface Target extends Place {
  distance: number // metres
}

interface SceneObject {
  from: Target
  to: Target
  start: number
  show(point: ScreenPoint | null, isSelected: boolean): void
}

/** The objects around the user, and where they stand in the camera's picture. */
export class ARScene {
  size: Size = { width: 0, height: 0 }
  user: Place = { latitude: 0, longitude: 0, altitude: 0 }

  private readonly objects = new Map<string, SceneObject>()
  private pose?: Pose
  private shownPose?: Pose
  private selected = ''
  private accuracy?: string
  /**
   * No rounded heading equals -1, so the first one is told.
   */
  private heading = { value: -1, at: 0 }

  run() {
    const stopPose = watchPose(
      pose => {
        this.pose = pose
      },
      accuracy => {
        // Pose sources may repeat the same grade with each reading; only a change goes out.
        if (accuracy === this.accuracy) return
        this.accuracy = accuracy
        emitAR('accuracy', { accuracy })
      },
    )
    const next = () => {
      this.draw(Date.now())
      frame = requestAnimationFrame(next)
    }
    // What is drawn together with the scene listens by then.
    let frame = requestAnimationFrame(next)
    return () => {
      stopPose()
      cancelAnimationFrame(frame)
    }
  }

  add(fid: string, target: Target, show: SceneObject['show']) {
    this.objects.set(fid, { from: target, to: target, start: 0, show })
    return () => {
      // If the object was selected, the next frame finds another one or none and tells so.
      this.objects.delete(fid)
    }
  }

  move(fid: string, target: Target) {
    const object = this.objects.get(fid)
    // Being given the same target again must not restart the glide, or the object would fall
    // behind.
    if (!object || object.to === target) return
    const now = Date.now()
    // The new glide begins where the old one has got to, so the object doesn't jump.
    Object.assign(object, { from: between(object, now), to: target, start: now })
  }

  private tellHeading({ heading }: Pose, now: number) {
    // 359.6 rounds to 360, which the remainder turns into 0.
    const value = Math.round(heading) % 360
    // A change within 100 ms of the last one isn't lost: a later frame compares again.
    if (value === this.heading.value || now - this.heading.at < 100) return
    this.heading = { value, at: now }
    emitAR('heading', { heading: value })
  }

  private draw(now: number) {
    if (!this.pose) return
    this.tellHeading(this.pose, now)
    this.shownPose = follow(this.shownPose ?? this.pose, this.pose)
    // Starting from the limit itself leaves out whatever stands 8 degrees or more from the middle;
    // an empty fid then means that nothing is selected.
    let nearest = { fid: '', angle: FOCUS }
    for (const [fid, object] of this.objects) {
      const place = between(object, now)
      const direction = directionTo(this.user, place, place.distance)
      const placed = placeInPicture(direction, this.shownPose, this.size)
      // This still uses the selection of the frame before; a new one shows from the next frame on.
      object.show(placed, fid === this.selected)
      if (placed && placed.angle < nearest.angle) nearest = { fid, angle: placed.angle }
    }
    if (nearest.fid === this.selected) return
    this.selected = nearest.fid
    emitAR('ar-selected', { selected: nearest.fid })
  }
}

function between({ from, to, start }: SceneObject, now: number): Target {
  // Ten seconds into a glide the share is 0.5. Without a further move the object stops at its
  // target.
  const share = Math.min((now - start) / GLIDE, 1)
  const mix = (key: keyof Target) => from[key] + (to[key] - from[key]) * share
  return {
    latitude: mix('latitude'),
    longitude: mix('longitude'),
    altitude: mix('altitude'),
    distance: mix('distance'),
  }
}

// The compass trembles: the picture follows it in small steps, the short way round.
function follow(shown: Pose, pose: Pose): Pose {
  // Adding 540 keeps the sum positive before the remainder. From 350 to 10 degrees the turn is 20,
  // not -340, and the picture goes a quarter of it, to 355.
  const turn = ((pose.heading - shown.heading + 540) % 360) - 180
  return {
    heading: (shown.heading + turn * CALM + 360) % 360,
    pitch: shown.pitch + (pose.pitch - shown.pitch) * CALM,
  }
}
