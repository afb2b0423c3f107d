/*
 * Decides in two steps what a label says: first which parts are available, from the user's choice
 * and the aircraft's data, then the value of each. Parts that are not available become undefined,
 * which LabelRows leaves out.
 */
import type { MarkerInfo } from '@/api/markers/types'
import type { MapOptions } from '@/map/mapOptionsSlice'

export type LabelOptions = Pick<
  MapOptions,
  'aircraftLabelOptions' | 'showVerticalIndicator' | 'labelBackground' | 'overlapLabels'
>
type Info = Partial<MarkerInfo>

const satelliteSources = ['ADSC', 'SATE', 'ADSBSAT']
/**
 * Looks for the names anywhere inside the source, so longer sources that contain one count too. A
 * missing source counts as none.
 */
const isSatellite = (source = '') => satelliteSources.some(name => source.includes(name))

/**
 * For the source "ESTI" the answer depends on estiso instead.
 */
export const isTrackedBySatellite = ({ source, estiso }: Info) =>
  isSatellite(source) || (source === 'ESTI' && isSatellite(estiso))

/** Which parts the label of an aircraft has. Without an aircraft the user's choice alone decides. */
export function getAvailableLabelInfo(
  { aircraftLabelOptions: chosen, showVerticalIndicator }: LabelOptions,
  info?: Info,
) {
  // Without an aircraft each check passes, so the choice alone remains. With one, empty values,
  // zero and "N/A" hide their part, as does a registration equal to the flight number. The airline
  // is an exception and needs an aircraft.
  const has = (value: unknown) => !info || Boolean(value)
  const { acr, fn } = info ?? {}
  return {
    isBlocked: acr === 'BLOCKED' || fn === 'BLOCKED',
    isTrackedBySatellite: Boolean(info && isTrackedBySatellite(info)),
    isDiverted: Boolean(info?.apdivic), // no answer for the map names it so far
    airline: chosen.airlineLogo && Boolean(info?.air),
    flightNumber: chosen.fn && has(fn),
    aircraftRegistration: chosen.acr && has(acr && acr !== 'BLOCKED' && acr !== 'N/A' && acr !== fn),
    verticalSpeed: showVerticalIndicator && has(Math.abs(info?.vspeed ?? 0) > 128),
    route: chosen.route && has(!info?.ground || info.org || info.dst),
    model: chosen.act && has(info?.model && info.model !== 'N/A'),
    altitude: chosen.alt && has(info?.fal),
    speed: chosen.speed && has(info?.speed),
    departureTime: chosen.depa && has(info?.depa),
    estimatedTimeOfArrival: chosen.eta && has(info?.eta),
    distance: chosen.distance && has(info?.distance),
    remainingTimeToArrival: chosen.arrivalIn && has(info?.arrivalIn),
  }
}

/** What the label of an aircraft says. */
export function getLabelInfo(options: LabelOptions, info: MarkerInfo) {
  const has = getAvailableLabelInfo(options, info)
  // A part that is off gives undefined even when the aircraft has a value for it.
  const when = <Value>(part: boolean, value: Value) => (part ? value : undefined)
  return {
    isBlocked: has.isBlocked,
    isTrackedBySatellite: has.isTrackedBySatellite,
    isDiverted: has.isDiverted,
    showBackground: options.labelBackground,
    flightNumber: when(has.flightNumber, info.fn),
    aircraftRegistration: when(has.aircraftRegistration, info.acr),
    airline: when(has.airline, info.air),
    origin: when(has.route, info.org),
    destination: when(has.route, info.dst),
    model: when(has.model, info.model),
    altitude: when(has.altitude, info.fal || undefined),
    speed: when(has.speed, info.speed),
    verticalSpeed: when(has.verticalSpeed, info.vspeed),
    departureTime: when(has.departureTime, info.depa),
    estimatedTimeOfArrival: when(has.estimatedTimeOfArrival, info.eta),
    distance: when(has.distance, info.distance),
    remainingTimeToArrival: when(has.remainingTimeToArrival, info.arrivalIn),
  }
}
/**
 * Derived from the function, so a part added there reaches the props of the labels by itself.
 */
export type LabelInfo = ReturnType<typeof getLabelInfo>
