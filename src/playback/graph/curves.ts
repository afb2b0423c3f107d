/*
 * Turns a series into SVG path strings for a plot of a given size. The series is thinned first,
 * then cut into runs wherever the distance between reports crosses `longestGap`, and each run
 * becomes one path. Neighbouring runs share a point, so no hole shows between them.
 */
import type { Size } from '@/platform/capabilities'
import type { Axis } from './axes'
import type { Series } from './series'

export const plotPadding = 1
const mostPairs = 300
const longestGap = 15 * 60 // seconds

export interface Curve {
  path: string
  /** Leads over a gap in the reports. */
  isEstimated: boolean
}

interface Plot extends Size {
  live: boolean // times are in seconds
  start: number
  end: number
  axis: Axis
}

function thinned(series: Series): Series {
  // Up to 300 points stay as they are; 301 give a stride of 2 and leave 151. Gaps are measured
  // afterwards, between the points that are left.
  const stride = Math.ceil(series.length / mostPairs)
  return stride > 1 ? series.filter((_, index) => index % stride === 0) : series
}

/** The series as curves that meet where reports end or begin again. */
export function renderLine(series: Series, plot: Plot): Curve[] {
  const runs: { points: Series; isEstimated: boolean }[] = []
  const pairs = thinned(series)
  pairs.slice(1).forEach((pair, index) => {
    // `slice(1)` shifts the indexes by one, so `index` is the pair before.
    const before = pairs[index]!
    const isEstimated = (pair[0] - before[0]) / (plot.live ? 1 : 1000) > longestGap
    const run = runs.at(-1)
    if (run?.isEstimated === isEstimated) run.points.push(pair)
    else runs.push({ points: [before, pair], isEstimated })
  })
  return runs.map(({ points, isEstimated }) => ({ path: getBezierLinePoints(points, plot), isEstimated }))
}

/** Leaves and reaches every point level, so that the curve never swings past a value. */
function getBezierLinePoints(series: Series, { width, height, start, end, axis }: Plot): string {
  const plotWidth = width - 2 * plotPadding
  const plotHeight = height - 2 * plotPadding
  // Lifts the values so that the axis starts at 0: from -500 to 2000, the value 1000 stands at
  // 1500 / 2500 of the height.
  const depth = Math.abs(axis.rMin)
  const points = series.map(([ts, value]) => ({
    x: Math.floor(plotPadding + ((ts - start) * plotWidth) / (end - start || 1)),
    y: Math.floor(
      plotPadding + plotHeight - (plotHeight * (Math.trunc(value) + depth)) / (axis.rMax + depth),
    ),
  }))
  const parts = points.slice(1).flatMap((to, index) => {
    const from = points[index]!
    // The two halves meet at the midpoint with the same slope, so there is no kink.
    const x = (from.x + to.x) / 2
    const y = (from.y + to.y) / 2
    return [`Q ${(x + from.x) / 2}, ${from.y}, ${x}, ${y}`, `Q ${(x + to.x) / 2}, ${to.y}, ${to.x}, ${to.y}`]
  })
  return [`M ${points[0]!.x}, ${points[0]!.y}`, ...parts].join(' ')
}
