/*
 * Draws altitude and speed over one shared time axis, each scaled to a vertical axis of its own.
 * The work has two memoised stages: the route becomes series and axes, then these become paths for
 * the given size, so a resize repeats only the second. The grid divides the plot evenly and does
 * not follow the steps of the axes. Grid and curves keep the same `plotPadding`, which is what
 * makes their edges meet.
 */
import { memo, useMemo } from 'react'
import Svg, { G, Line, Path } from 'react-native-svg'
import { useUnistyles } from 'react-native-unistyles'
import type { RouteSegment } from '@/api/markers/types'
import type { Units } from '@/format/unitChoice'
import { altitudeSteps, getTimelineLabels, getVerticalAxisSetup, speedSteps } from './axes'
import { type Curve, plotPadding, renderLine } from './curves'
import { routeSeries } from './series'

interface AltitudeSpeedGraphProps {
  width: number
  height: number
  route: RouteSegment[]
  live: boolean // the route's times are in seconds
  units: Pick<Units, 'altitude' | 'speed'>
}

/** The altitude and the ground speed along a route over time. */
export const AltitudeSpeedGraph = memo(function AltitudeSpeedGraph({
  width,
  height,
  route,
  live,
  units: { altitude, speed },
}: AltitudeSpeedGraphProps) {
  const { colors } = useUnistyles().theme
  const chart = useMemo(() => {
    const { altitudes, speeds } = routeSeries(route, { altitude, speed })
    // Either series can lack times that the other has: a point with a speed but altitude 0 is only
    // in `speeds`. The axis has to span both.
    const stamps = [...altitudes, ...speeds].map(([ts]) => ts)
    const labels = getTimelineLabels(stamps, live)
    // Without stamps there are no labels and the axis runs from 0 to 0; the series are then empty
    // too and give no curves.
    const time = { live, start: labels[0] ?? 0, end: labels.at(-1) ?? 0 }
    return [
      { series: altitudes, plot: { ...time, axis: getVerticalAxisSetup(altitudes, altitudeSteps) } },
      { series: speeds, plot: { ...time, axis: getVerticalAxisSetup(speeds, speedSteps) } },
    ]
  }, [route, live, altitude, speed])
  // The order is that of `chart`: altitudes first, then speeds.
  const [altitudeCurves = [], speedCurves = []] = useMemo(
    () => chart.map(({ series, plot }) => renderLine(series, { ...plot, width, height })),
    [chart, width, height],
  )

  return (
    <Svg width={width} height={height}>
      <Grid width={width} height={height} color={colors.stroke.weak} />
      <Curves color={colors.gray.$100} curves={altitudeCurves} />
      <Curves color={colors.primary.$100} curves={speedCurves} />
    </Svg>
  )
})

/**
 * A dash pattern holds for a whole path, so each bridged gap has to come as a curve of its own.
 */
const Curves = ({ curves, color }: { curves: Curve[]; color: string }) => (
  <G>
    {curves.map(({ path, isEstimated }) => (
      <Path
        key={path}
        d={path}
        fill="none"
        stroke={color}
        strokeWidth={2}
        strokeDasharray={isEstimated ? '4, 2' : undefined}
      />
    ))}
  </G>
)

function Grid({ width, height, color }: { width: number; height: number; color: string }) {
  const right = width - plotPadding
  const bottom = height - plotPadding
  const look = { stroke: color, strokeWidth: 1 }
  const dashes = '9 5'
  return (
    <G>
      {[0, 1, 2].map(index => {
        // Counted from the bottom, and the top edge gets no line: a height of 152 gives 151, 101
        // and 51.
        const y = Math.floor(bottom - ((bottom - plotPadding) * index) / 3)
        const strokeDasharray = index === 0 ? undefined : dashes
        return (
          <Line key={index} {...look} {...{ x1: plotPadding, x2: right, y1: y, y2: y, strokeDasharray }} />
        )
      })}
      {[0, 1, 2, 3, 4].map(index => {
        const x = Math.floor(plotPadding + ((right - plotPadding) * index) / 4)
        // Indexes 0 and 4 are the left and right edges and stay solid; the three between them are
        // dashed.
        const strokeDasharray = index % 4 === 0 ? undefined : dashes
        return (
          <Line key={index} {...look} {...{ x1: x, x2: x, y1: plotPadding, y2: bottom, strokeDasharray }} />
        )
      })}
    </G>
  )
}
