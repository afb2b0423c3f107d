/*
 * Checks under fake timers that an object told of positions 20 seconds ahead is drawn where the
 * aircraft stands now.
 */
import { pretendedPose } from '@/platform/web/pretendedPose'
import { ARScene } from './scene'

const PASSES = 90 // seconds until the aircraft is north of the user

const aircraftAt = (seconds: number) => ({
  latitude: 0.1,
  longitude: (seconds - PASSES) * 0.002, // 430 knots
  altitude: 0,
  distance: 11_000,
})

test('an object that is told where it will be in 20 seconds stands where it is', () => {
  jest.useFakeTimers()
  pretendedPose.set({ heading: 0, pitch: 0 })
  const scene = new ARScene()
  scene.size = { width: 400, height: 800 }
  const show = jest.fn()
  scene.add('7', aircraftAt(20), show)
  const stop = scene.run()
  // The first move finds the object 14 seconds ahead. Each glide of six seconds leaves 70% of that
  // error, so fourteen glides leave under 1%.
  for (let now = 6; now <= PASSES; now += 6) {
    jest.advanceTimersByTime(6000)
    scene.move('7', aircraftAt(now + 20))
  }
  const { x } = show.mock.lastCall![0]
  stop()
  expect(Math.abs(x - 200)).toBeLessThan(5)
})
