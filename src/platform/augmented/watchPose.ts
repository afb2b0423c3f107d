/*
 * Turns the phone's motion readings into poses of the back camera and corrects them to true north.
 * Motion alone triggers a pose; the compass supplies the accuracy and the declination, which takes
 * effect with the next motion reading.
 */
import { type LocationHeadingObject, watchHeadingAsync } from 'expo-location'
import { DeviceMotion } from 'expo-sensors'
import type { AREvents, Unsubscribe } from '@/platform/capabilities'
import { device } from '@/platform/device'
import { lifecycle } from '@/platform/lifecycle'
import { cameraPose, type Pose } from './placing'

type Accuracy = AREvents['accuracy']['accuracy']

const PATIENCE = 1500
const grades: Accuracy[] = ['Unreliable', 'Low', 'Medium', 'High']
const degrees = (radians: number) => (radians * 180) / Math.PI
// iOS measures the turn about the upright axis from north, all others from east.
const northOffset = device.os === 'ios' ? 90 : 0

let isKeptQuiet = false

/** Android's sensors wake with every return to the app, also when nobody listens any more. */
function keepSensorsQuiet() {
  if (isKeptQuiet || device.os !== 'android') return
  isKeptQuiet = true
  lifecycle.onStateChange(state => {
    if (state !== 'active' || DeviceMotion.hasListeners()) return
    DeviceMotion.addListener(() => {}).remove() // its end stops them
  })
}

export function watchPose(
  onPose: (pose: Pose) => void,
  onAccuracy: (accuracy: Accuracy) => void,
): Unsubscribe {
  keepSensorsQuiet()
  let declination = 0
  // The first rotation cancels this; a compass reading does not.
  const noReading = setTimeout(onAccuracy, PATIENCE, 'None')

  DeviceMotion.setUpdateInterval(33)
  const motion = DeviceMotion.addListener(({ rotation }) => {
    if (!rotation) return
    clearTimeout(noReading)
    const { alpha, beta, gamma } = rotation
    const pose = cameraPose(degrees(alpha) + northOffset, degrees(beta), degrees(gamma))
    onPose({ ...pose, heading: (pose.heading + declination + 360) % 360 })
  })

  const compass = watchHeadingAsync(({ trueHeading, magHeading, accuracy }: LocationHeadingObject) => {
    // A negative true heading means that it is unknown, so the last declination stays. True 1 and
    // magnetic 359 give -358, which the remainder above turns into 2 degrees.
    if (trueHeading >= 0) declination = trueHeading - magHeading
    onAccuracy(grades[accuracy] ?? 'Unknown')
  }).catch(() => null)

  return () => {
    clearTimeout(noReading)
    motion.remove()
    // The compass starts asynchronously: a stop that comes earlier still removes the subscription
    // once it exists. After a failed start there is none.
    compass.then(subscription => subscription?.remove())
  }
}
