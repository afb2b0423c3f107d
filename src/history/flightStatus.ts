import type { FlightRecord, FlightTimes } from '@/api/parsers/flightRecord'
import type { Designator } from '@/format/unitChoice'
import { formatDesignator } from '@/format/units'
import { type TextKey, t } from '@/i18n/i18n'
import { toFirstUpperCase } from '@/i18n/inCapitals'
import type { ColorScalePath } from '@/ui/theme/colors'

/** No language has another word for it. */
export const EMERGENCY = 'Emergency'

export type StatusColor = Extract<ColorScalePath, `status.${string}`>

const isInTheAir = ({ status }: FlightRecord) => status === 'live' || status === 'in-flight'

/** The colour of a flight's status badge and text. */
export function getFlightStatusColor(flight: FlightRecord): StatusColor {
  const { status, isEmergency, isDiverted, isDelayed } = flight
  if (status === 'canceled' || isEmergency || isDiverted) return 'status.red'
  if (status === 'landed') return 'status.blue'
  if (!isInTheAir(flight)) return 'status.neutral'
  return isDelayed ? 'status.yellow' : 'status.green'
}

export function getFlightProgressColor(flight: FlightRecord): StatusColor {
  if (flight.isEmergency || flight.isDiverted) return 'status.red'
  if (!isInTheAir(flight)) return 'status.neutral'
  return flight.isDelayed ? 'status.yellow' : 'status.green'
}

export function getFlightStatusText(flight: FlightRecord, designator?: Designator): string | undefined {
  const { status, isEmergency, isDiverted, squawk, statusMeta, divertedDestination } = flight
  if (isEmergency) return squawk ? t('emergencySquawk', { code: squawk }) : EMERGENCY
  if (!isDiverted) return statusMeta?.text

  const { city, icao, iata } = divertedDestination
  const destination = [city, formatDesignator(icao, iata, designator).primary].filter(Boolean).join(' - ')
  const hasLanded = status === 'landed'
  if (!destination) return t(hasLanded ? 'diverted' : 'diverting')
  return t(hasLanded ? 'divertedTo' : 'divertingTo', { destination })
}

/** The word on the status badge of a list. */
export function getFlightStatusWord({ status }: Pick<FlightRecord, 'status'>): string {
  if (!status) return t('statusNA')
  return toFirstUpperCase(t(status === 'planned' ? 'planed' : (status as TextKey)))
}

/** The keys are those of the groups' titles, in the order in which the groups are shown. */
export interface FlightsByStatus {
  scheduled: FlightRecord[]
  live: FlightRecord[]
  past: FlightRecord[]
}

function statusGroup(flight: FlightRecord, now: number): keyof FlightsByStatus {
  if (isInTheAir(flight) || flight.isLive) return 'live'
  if (flight.isFuture) return 'scheduled'
  if (flight.status === 'landed') return 'past'
  if ((flight.departure.scheduledTimestamp ?? 0) > now) return 'scheduled'
  return (flight.arrival.scheduledTimestamp ?? 0) > now ? 'live' : 'past'
}

export function groupFlightsByStatus(flights: FlightRecord[]): FlightsByStatus {
  const now = Date.now() / 1000
  const groups: FlightsByStatus = { scheduled: [], live: [], past: [] }
  for (const flight of flights) groups[statusGroup(flight, now)].push(flight)
  return groups
}

export type BoardType = 'departures' | 'arrivals'
type FlightsByDate = Record<string, FlightRecord[]>

const timesOf = (flight: FlightRecord, type: BoardType): FlightTimes =>
  type === 'arrivals' ? flight.arrival : flight.departure

/** Flights by the day of their departure or arrival; one without a day is left out. */
function groupFlightsByDate(flights: FlightRecord[], type: BoardType = 'departures'): FlightsByDate {
  const days: FlightsByDate = {}
  for (const flight of flights) {
    const { date } = timesOf(flight, type)
    if (!date) continue
    days[date] ??= []
    days[date].push(flight)
  }
  return days
}

/** The scheduled time on the clocks of the place, where the flight's day is counted. */
function localTime(flight: FlightRecord, type: BoardType) {
  const { timezone } = type === 'arrivals' ? flight.destination : flight.origin
  const { scheduledTimestamp, orderTimestamp } = timesOf(flight, type)
  const time = scheduledTimestamp ?? orderTimestamp
  return time && time + 3600 * (Number(timezone.offset) || 0)
}

/** The days and the flights of each in the order of time. What has no time comes last in either order. */
export function groupFlightsByDateSorted(
  flights: FlightRecord[],
  order: 'asc' | 'desc',
  type: BoardType = 'departures',
): FlightsByDate {
  const direction = order === 'asc' ? 1 : -1
  const rank = (time?: number) => (time === undefined ? Number.MAX_VALUE : time * direction)
  const rankInDay = (flight: FlightRecord) => rank(timesOf(flight, type).orderTimestamp)
  // The day itself is a text in the user's language.
  const rankOfDay = (ofDay: FlightRecord[]) => Math.min(...ofDay.map(flight => rank(localTime(flight, type))))
  const days = Object.entries(groupFlightsByDate(flights, type))
    .sort(([, one], [, other]) => rankOfDay(one) - rankOfDay(other))
    .map(([day, ofDay]) => [day, ofDay.sort((one, other) => rankInDay(one) - rankInDay(other))])
  return Object.fromEntries(days)
}

/** Whether a flight belongs on the list of departed flights. It may stand on that of scheduled ones, too. */
export const isDepartedFlight = ({ status, departure }: FlightRecord) =>
  !!departure.actualTime || ['live', 'departed', 'in-flight'].includes(status ?? '')

export function isScheduledFlight({ status, departure }: FlightRecord) {
  if (!status) return false
  if (status === 'scheduled' || status === 'planned') return true
  const hasBegun = ['landed', 'departed', 'parked', 'live', 'in-flight'].includes(status)
  return !hasBegun && !!departure.scheduledTime && !departure.actualTime
}
