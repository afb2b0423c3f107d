/*
 * Flies single aircraft on a fake clock and checks where they are drawn. The motion reads the
 * traffic anew at each step, so a test can change the playback object in mid-flight. Steps arrive
 * through onStep, while report is checked by its answer and the position it leaves.
 */
import type { FlightMarker } from '@/api/markers/types'
import { makePlayback } from '@/api/playback/playback'
import { AircraftMotion, type Traffic } from './AircraftMotion'

const SECOND = 1000
/**
 * Heading 90 is due east, so that a glide shows almost wholly in the longitude, and the report is
 * fresh by default.
 */
const aircraft = (info: Partial<FlightMarker['info']> = {}, latitude = 50, longitude = 10) =>
  ({
    id: '1',
    coords: { latitude, longitude },
    info: { angle: 90, speed: 450, fch: Date.now(), ...info },
    fakePos: false,
  }) as FlightMarker

function fly(data: FlightMarker, traffic: Traffic = { count: 10 }) {
  const onStep = jest.fn()
  const motion = new AircraftMotion(data, () => traffic, onStep)
  motion.animate()
  return { motion, onStep, longitude: () => Number(motion.position.longitude) }
}

beforeEach(() => jest.useFakeTimers())

test('an aircraft glides along its heading for 30 seconds, damped to stay behind the real one', () => {
  const { longitude, onStep } = fly(aircraft())
  jest.advanceTimersByTime(15 * SECOND)
  const halfway = longitude() - 10
  jest.advanceTimersByTime(30 * SECOND)
  const whole = longitude() - 10
  expect(whole).toBeCloseTo(2 * halfway, 3)
  // 450 knots are 833.4 km/h, damped by 0.8 about 667 km/h; 30 seconds are 1/120 of an hour, which
  // makes about 5.6 km. The left side turns degrees of longitude at 50 degrees north into km.
  expect(whole * 111.2 * Math.cos((50 * Math.PI) / 180)).toBeCloseTo((450 * 1.852 * 0.8) / 120, 1)
  const steps = onStep.mock.calls.length
  jest.advanceTimersByTime(10 * SECOND)
  expect(onStep).toHaveBeenCalledTimes(steps)
})

test('an aircraft seen from afar steps only as often as it moves visibly', () => {
  const steps = (zoom: number) => {
    const { onStep, motion, longitude } = fly(aircraft(), { count: 10, zoom })
    jest.advanceTimersByTime(10 * SECOND)
    motion.stop()
    // stop() only takes the step out. The timer or frame already ordered belongs to the scheduler
    // that both runs share, and gets its turn here.
    jest.runOnlyPendingTimers()
    return { count: onStep.mock.calls.length, way: longitude() - 10 }
  }
  const [far, near] = [steps(4), steps(16)]
  // A pause is at most 200 ms, which makes about 50 steps in 10 seconds even when nothing moves
  // visibly.
  expect(far.count).toBeLessThan(60)
  expect(near.count).toBeGreaterThan(500)
  expect(far.way).toBeCloseTo(near.way, 3)
})

// The rows are built before the fake clock starts, which can only make the first report older than
// its 61 seconds.
test.each<[string, Partial<FlightMarker['info']>, Traffic]>([
  ['an old position', { fch: Date.now() - 61 * SECOND }, { count: 10 }],
  ['a slow aircraft', { speed: 20 }, { count: 10 }],
  ['too many aircraft', {}, { count: 200 }],
  ['a map that does not count them', {}, {}],
])('%s does not glide', (_, info, traffic) => {
  // A glide takes its first step within animate(), so no time has to pass before this check.
  expect(fly(aircraft(info), traffic).onStep).not.toHaveBeenCalled()
})

test('playback glides to the next recorded position, over the 180th meridian the short way', () => {
  // -179.9 - 179.9 = -359.8 becomes +0.2, so the longitude runs on towards 180.1. A report time of
  // 0 does not matter while playback plays.
  const data = { ...aircraft({ fch: 0 }, 50, 179.9), nextposla: 50, nextposlo: -179.9 }
  const playback = { ...makePlayback(0), enabled: true, playing: true }
  const { longitude, motion } = fly(data, { count: 150, playback })
  jest.advanceTimersByTime(5.5 * SECOND)
  expect(longitude()).toBeCloseTo(180, 1)
  playback.playing = false
  jest.advanceTimersByTime(SECOND)
  const paused = longitude()
  jest.advanceTimersByTime(5 * SECOND)
  expect(longitude()).toBe(paused)
  playback.playing = true
  // The new glide starts from the position as drawn, and its first step covers no way yet.
  motion.animate()
  expect(longitude()).toBe(paused)
})

test('a report never moves an aircraft backwards, but always one whose heading is unknown', () => {
  const { motion } = fly(aircraft())
  expect(motion.report(aircraft({}, 50, 9.9))).toBe(false)
  expect(motion.position.longitude).toBe(10)
  expect(motion.report(aircraft({}, 50, 10.2))).toBe(true)
  expect(motion.position.longitude).toBe(10.2)

  // An empty heading would count as 0, north, and the way south as 180 degrees off it; the check
  // must be left out instead.
  const northbound = fly(aircraft({ angle: '' })).motion
  expect(northbound.report(aircraft({ angle: '' }, 49, 10))).toBe(true)
})

test('an aircraft that was out of sight for a minute may have turned back', () => {
  const { motion } = fly(aircraft())
  const later = (seconds: number) => ({ fch: Date.now() + seconds * SECOND })
  expect(motion.report(aircraft(later(59), 50, 9.9))).toBe(false)
  // A refused report still becomes the one to compare with: 119 - 59 = 60 seconds, just no longer
  // under the limit.
  expect(motion.report(aircraft(later(119), 50, 9.8))).toBe(true)
})

test('playback that begins anew takes the aircraft back', () => {
  const { motion } = fly(aircraft({ fch: 2 }), { playback: { ...makePlayback(0), enabled: true } })
  expect(motion.report(aircraft({ fch: 3 }, 50, 9.9))).toBe(false)
  // Time runs back from 3 to 1, which with playback enabled lifts the check for backward moves.
  expect(motion.report(aircraft({ fch: 1 }, 50, 9.8))).toBe(true)
})
