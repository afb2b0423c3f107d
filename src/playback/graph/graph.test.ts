/*
 * Follows a graph from the route to its paths: axes and time marks, the readings taken from route
 * points, then the curves. Each stage gets small input of its own, so a failure points to one
 * stage.
 */
import { destinationColor, trackColor } from '@/api/markers/routeColors'
import type { RoutePoint } from '@/api/markers/types'
import { altitudeSteps, getTimelineLabels, getVerticalAxisSetup, speedSteps } from './axes'
import { renderLine } from './curves'
import { routeSeries, type Series } from './series'

/**
 * The indexes serve as times, one second apart in a live plot, so no gap arises.
 */
const seriesOf = (...values: number[]): Series => values.map((value, index) => [index, value])

// Below the sea the range is 1092.5: a step of 200 would reach only 1000 in five steps, so 500 is
// taken and the axis starts at -500.
test.each([
  ['altitudes of an airliner', [1200, 35_000], altitudeSteps, [0, 50_000, 10_000]],
  ['its speeds', [140, 480], speedSteps, [0, 500, 100]],
  ['altitudes below the sea', [-50, 1000], altitudeSteps, [-500, 2000, 500]],
])('the axis of %s', (_, values, steps, [rMin, rMax, rStep]) => {
  expect(getVerticalAxisSetup(seriesOf(...values), steps)).toEqual({ rMin, rMax, rStep })
})

const clock = (time: string) => Date.parse(`2025-01-06T${time}Z`)
test.each([
  ['a replay', '20:13:20', '22:23:20', false, ['20:00:00', 6, '22:30:00']],
  ['a live route', '22:13:20', '22:17:30', true, ['22:12:00', 7, '22:18:00']],
] as const)('the time axis of %s', (_, from, to, live, [first, count, last]) => {
  // `clock` gives milliseconds; a live route has its stamps and marks in seconds.
  const unit = live ? 1000 : 1
  const labels = getTimelineLabels([clock(from) / unit, clock(to) / unit], live)
  expect([labels[0], labels.length, labels.at(-1)]).toEqual([clock(first) / unit, count, clock(last) / unit])
})

const units = { altitude: 'ft', speed: 'kts' } as const
const piece = (color: string, ...points: Partial<RoutePoint>[]) => ({
  color,
  colors: [],
  coords: points.map(point => ({ latitude: 0, longitude: 0, ...point })),
})

test('a missing reading is taken from its neighbours, standing still is not drawn', () => {
  // The third point is far enough from both ends to borrow 400 from the fourth. The first is too
  // near the start and gets no altitude. The fifth repeats a time and the last has none, so both
  // are dropped.
  const track = piece(
    trackColor,
    { ts: 1, alt: '', speed: 10 },
    { ts: 2, alt: 0, speed: 0 },
    { ts: 3, alt: '', speed: 30 },
    { ts: 4, alt: 400, speed: 40 },
    { ts: 4, alt: 500, speed: 50 },
    { alt: 600 },
  )
  // Left out for its colour alone, as its times and altitudes are complete.
  const toDestination = piece(destinationColor, { ts: 5, alt: 700 }, { ts: 6, alt: 800 })
  expect(routeSeries([track, toDestination], units)).toEqual({
    altitudes: [
      [3, 400],
      [4, 400],
    ],
    speeds: [
      [1, 10],
      [3, 30],
      [4, 40],
    ],
  })
})

const axis = { rMin: 0, rMax: 100, rStep: 20 }
/**
 * The padding leaves 100 by 100 points, so x is 1 + time / 100 and y is 101 - value.
 */
const plot = { live: true, width: 102, height: 102, start: 0, end: 10_000, axis }

test('a gap in the reports is bridged by a curve of its own', () => {
  const curves = renderLine(
    [
      [0, 0],
      [600, 50],
      [3600, 50],
      [4000, 100],
    ],
    plot,
  )
  // From 600 to 3600 is 3000 seconds, above the limit of 900; the other distances are 600 and 400.
  expect(curves.map(({ isEstimated }) => isEstimated)).toEqual([false, true, false])
  expect(curves[0]!.path).toBe('M 1, 101 Q 2.5, 101, 4, 76 Q 5.5, 51, 7, 51')
  expect(curves[1]!.path).toMatch(/^M 7, 51 .* 37, 51$/)
})

test('a long series is thinned', () => {
  // Each point after the first adds two `Q` parts: n points split into 2n - 1 pieces, and half of
  // that plus 0.5 is n again.
  const points = (count: number) =>
    renderLine(seriesOf(...Array(count).fill(1)), plot)[0]!.path.split('Q').length / 2 + 0.5
  expect([points(300), points(301), points(900)]).toEqual([300, 151, 300])
})
