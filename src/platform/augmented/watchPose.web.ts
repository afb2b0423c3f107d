/*
 * Turns the browser's orientation events into camera poses, unless a pretended pose is set, which
 * then takes their place. Both sources pass through one function that ends the wait for a first
 * reading.
 */
import type { AREvents, Unsubscribe } from '@/platform/capabilities'
import { pretendedPose } from '@/platform/web/pretendedPose'
import { cameraPose, type Pose } from './placing'

type Accuracy = AREvents['accuracy']['accuracy']
type Reading = DeviceOrientationEvent & { webkitCompassHeading?: number }

const PATIENCE = 1500

export function watchPose(
  onPose: (pose: Pose) => void,
  onAccuracy: (accuracy: Accuracy) => void,
): Unsubscribe {
  const noReading = setTimeout(onAccuracy, PATIENCE, 'None')

  function take(pose: Pose) {
    clearTimeout(noReading)
    onAccuracy('High') // browsers grade no compass
    onPose(pose)
  }

  function read({ alpha, beta, gamma, absolute, webkitCompassHeading }: Reading) {
    // The compass heading counts clockwise, alpha counterclockwise: 90 becomes 270.
    const turn = webkitCompassHeading === undefined ? alpha : 360 - webkitCompassHeading
    const knowsNorth = absolute || webkitCompassHeading !== undefined
    // Without a known north the angles start from an arbitrary direction and would give a wrong
    // heading.
    if (pretendedPose.get() || !knowsNorth || turn === null || beta === null || gamma === null) return
    take(cameraPose(turn, beta, gamma))
  }

  const stopPretended = pretendedPose.onChange(pose => pose && take(pose))
  const pretended = pretendedPose.get()
  // onChange tells of later changes, so a pose that is already set is taken here. The timer must
  // exist by then, as take clears it.
  if (pretended) take(pretended)
  askForSensors()
  window.addEventListener('deviceorientationabsolute', read)
  window.addEventListener('deviceorientation', read)
  return () => {
    clearTimeout(noReading)
    stopPretended()
    window.removeEventListener('deviceorientationabsolute', read)
    window.removeEventListener('deviceorientation', read)
  }
}

// One family of browsers wants to be asked first.
function askForSensors() {
  const events = window.DeviceOrientationEvent as { requestPermission?(): Promise<unknown> } | undefined
  events?.requestPermission?.().catch(() => {})
}
