import type { MarkerInfo } from '@/api/markers/types'
import { getDimensions } from '@/ui/screen'
import { getAvailableLabelInfo, type LabelOptions } from './aircraft/labels/labelParts'

const MOST_LABELS = 250

/** Roughly how large a label is before it was ever drawn; of a typical aircraft when none is given. */
export function getApproximateLabelDimensions(options: LabelOptions, info?: MarkerInfo) {
  const has = getAvailableLabelInfo(options, info)
  const hasTitle = has.flightNumber || has.aircraftRegistration

  const rows = [
    has.route,
    has.model || (has.aircraftRegistration && has.flightNumber),
    has.speed || has.altitude,
    has.departureTime,
    has.estimatedTimeOfArrival,
    has.distance,
    has.remainingTimeToArrival,
  ]
  let height = (hasTitle || has.verticalSpeed ? 20 : 10) + 10 * rows.filter(Boolean).length
  if (has.airline) height = Math.max(height, 25)
  if (has.isTrackedBySatellite) height += 10

  const widths = [
    (hasTitle ? 40 : 0) + (has.verticalSpeed ? 15 : 0),
    has.route && 60,
    (has.model || has.speed) && 30,
    (has.altitude || has.departureTime || has.estimatedTimeOfArrival || has.isDiverted) && 40,
    has.remainingTimeToArrival && 50,
    has.flightNumber && has.aircraftRegistration && has.model && 60,
    has.speed && has.altitude && 70,
  ]
  const width = 10 + (has.airline ? 20 : 0) + Math.max(...widths.map(Number))
  return { width: has.isTrackedBySatellite ? Math.max(width, 93) : width, height }
}

/** With this many aircraft on the map, labels are no longer drawn: they would cover half of the window. */
export function getMaxVisibleLabels(options: LabelOptions) {
  const window = getDimensions()
  const label = getApproximateLabelDimensions(options)
  const fitting = Math.round((window.width * window.height) / 2 / (label.width * label.height))
  return Math.floor(Math.min(fitting, MOST_LABELS) / 10) * 10
}
