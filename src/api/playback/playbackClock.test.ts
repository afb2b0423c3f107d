/*
 * Checks how the map's time follows from a playback record and the wall clock.
 */
import { getPlaybackTimestamp } from './playbackClock'

const now = Date.UTC(2027, 0, 1)
const day = 86_400_000
// The frozen clock lets the cases compare exact milliseconds.
beforeEach(() => jest.useFakeTimers({ now }))
afterEach(() => jest.useRealTimers())

/**
 * The rate is an index, and 2 stands for 50 times, so the 10 seconds since start make 500,000 ms
 * on the map.
 */
const running = { enabled: true, playing: true, rate: 2, t: now - day, start: now - 10_000 }

test.each([
  ['runs 50 times as fast', running, now - day + 500_000],
  ['stands while paused', { ...running, playing: false }, now - day],
  ['runs at real speed while playback is off', { ...running, enabled: false }, now - day + 10_000],
  ['stops at the present', { ...running, t: now - 1000 }, now],
  ['reaches back 365 days', { ...running, t: now - 400 * day }, now - 365 * day],
  ['begins at the earliest time', { ...running, playing: false, t: null }, now - 365 * day],
])('the clock %s', (_, playback, time) => {
  expect(getPlaybackTimestamp({}, playback)).toBe(time)
})
