import type { Series } from './series'

const timeSteps = [60, 300, 600, 900, 1800, 3600, 7200, 14_400, 18_000, 36_000] // seconds
export const altitudeSteps = [50, 100, 200, 500, 1000, 2000, 2500, 5000, 10_000, 15_000]
export const speedSteps = [1, 2, 2.5, 5, 10, 20, 25, 50, 100, 200, 250, 300, 500]

const stepsOnAxis = 6

export interface Axis {
  rMin: number
  rMax: number
  rStep: number
}

/** The smallest step that divides the range into so many parts; a strict one also reaches its end one step early. */
function getOptimalStep(range: number, count: number, steps: number[], strict = false): number {
  const largest = steps.at(-1)!
  const step = steps.find(candidate => candidate >= range / count) ?? largest
  if (!strict || step * (count - 1) >= range) return step
  return steps.find(candidate => candidate > step) ?? largest
}

const valuesOf = (series: Series) => series.map(([, value]) => value)
const getMin = (series: Series) => (series.length ? Math.min(...valuesOf(series)) : 0)
const getMax = (series: Series) => (series.length ? Math.max(...valuesOf(series)) : 0) || 1

/** Where the values have to reach, with a little room above them. */
function calcScaler(lowest: number, highest: number): number {
  const room = lowest >= 0 ? (highest - lowest) * 0.01 : (highest + lowest) * 0.15
  return highest + room || 1
}

export function getVerticalAxisSetup(series: Series, steps: number[]): Axis {
  const lowest = getMin(series)
  const axisMin = Math.min(lowest, 0)
  const range = calcScaler(lowest, getMax(series)) + axisMin
  const rStep = getOptimalStep(range, stepsOnAxis, steps, true)
  const rMin = Math.floor(axisMin / rStep) * rStep
  return { rMin, rMax: rMin + (stepsOnAxis - 1) * rStep, rStep }
}

function roundingStep(span: number): number {
  if (span < 300) return 120
  if (span < 1800) return 300
  if (span < 3600) return 600
  if (span < 14_400) return 1800
  return span < 18_000 ? 3600 : 7200
}

/** The marks of the time axis, in the unit of the time stamps: seconds for a live route, else milliseconds. */
export function getTimelineLabels(stamps: number[], live: boolean): number[] {
  if (!stamps.length) return []
  const unit = live ? 1 : 1000
  const first = Math.floor(Math.min(...stamps) / unit)
  const last = Math.ceil(Math.max(...stamps) / unit)
  const rounding = roundingStep(last - first)
  const start = Math.floor(first / rounding) * rounding
  const end = Math.ceil(last / rounding) * rounding
  const step = getOptimalStep(end - start, stepsOnAxis, timeSteps)
  const count = Math.min(Math.ceil((last - start) / step), stepsOnAxis)
  return Array.from({ length: count + 1 }, (_, index) => (start + index * step) * unit)
}
