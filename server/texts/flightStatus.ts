import type { StatusLabel, StatusWord } from '@/contract/flightRow'
import type { Airport, Flight, FlightTimes, Ms } from '../world/types'
import type { Asked } from './asked'
import { duration, relative } from './duration'
import { type Language, say, type TextKey } from './language'

interface FlightStatus {
  status: StatusWord
  live: boolean
  isFuture: boolean
  statusLabel: StatusLabel
}

const grey = '#7a8580'
const yellow = '#d89b00'
const green = '#3f9c35'
const blue = '#2f6fb0'
const red = '#c62828'

/** Delays up to a quarter of an hour count as on time. */
export const lateFrom = 900
const isLate = (seconds = 0) => seconds > lateFrom

/** Airport to which a flight was turned away, known from take-off on. */
export const diversionOf = (flight: Flight, at: Ms): Airport | undefined =>
  at >= flight.real.takeOff && !flight.canceled ? flight.diversion : undefined

/** Its time has come, and nobody has heard of it: it may have flown or not. */
const isUnheard = ({ leg, scheduled }: Flight, at: Ms) => leg.kind === 'schedule' && at >= scheduled.departure

/** How a flight stands at a moment: the same words and colours in every list, record and message. */
export function flightStatus(asked: Asked, flight: Flight): FlightStatus {
  const state = describe(asked, flight)
  if (diversionOf(flight, asked.now)) state.statusLabel.bg = red
  return state
}

function describe({ language, now, world }: Asked, flight: Flight): FlightStatus {
  const times = world.times(flight, now)
  const phase = world.phase(flight, now)
  const live = world.isLive(flight, now)
  const state = (status: StatusWord, bg: string, key: TextKey, event?: Ms): FlightStatus => ({
    status,
    live,
    isFuture: phase === 'scheduled' && key !== 'SCHEDULED_time_AGO',
    statusLabel: label(bg, key, language, event === undefined ? undefined : event - now),
  })

  if (phase === 'canceled') return state('canceled', red, 'CANCELLED')
  if (isUnheard(flight, now)) return state('scheduled', grey, 'SCHEDULED_time_AGO', times.scheduledDeparture)
  switch (phase) {
    case 'scheduled':
      return beforeDeparture(times, now, state)
    case 'taxi-out':
      return state('departed', green, 'DEPARTED_time_AGO', flight.real.departure)
    case 'airborne': {
      const source = world.position(flight, now)?.source
      const status = source === 'ESTI' || source === 'OCEA' ? 'in-flight' : 'live'
      if (!flight.leg.destination) return state(status, green, 'LIVE')
      return isLate(times.arrivalDelay)
        ? state(status, yellow, 'LANDING_LATE_IN_time', flight.real.landing)
        : state(status, green, 'LANDING_IN_time', flight.real.landing)
    }
    default:
      return state('landed', blue, 'LANDED_time_AGO', flight.real.landing)
  }
}

type MakeState = (status: StatusWord, bg: string, key: TextKey, event?: Ms) => FlightStatus

function beforeDeparture(times: FlightTimes, at: Ms, state: MakeState) {
  if (times.scheduledDeparture - at > 86_400_000)
    return state('planned', grey, 'PLANNED_IN_time', times.scheduledDeparture)
  if (isLate(times.departureDelay) && times.estimatedDeparture !== undefined)
    return state('scheduled', yellow, 'EST_DEPART_IN_time', times.estimatedDeparture)
  return state('scheduled', grey, 'SCHEDULED_IN_time', times.estimatedDeparture ?? times.scheduledDeparture)
}

function label(bg: string, key: TextKey, language: Language, left?: Ms): StatusLabel {
  const shown: StatusLabel = { trans: `common.${key}`, bg, label: '#ffffff' }
  if (left === undefined) return { text: say(language, key), ...shown }
  // What lies ahead is at least a minute away.
  const time = duration(key.endsWith('AGO') ? left : Math.max(left, 60_000), language)
  return { text: say(language, key, { time }), ...shown, ts: Math.round(left / 1000) }
}

/** "Departed 1h 33m ago"; missing for a flight that has no origin, does not take place or was never heard of. */
export function departureText({ language, now, world }: Asked, flight: Flight) {
  if (flight.canceled || !flight.leg.origin || isUnheard(flight, now)) return undefined
  const times = world.times(flight, now)
  const event = times.departure ?? times.estimatedDeparture ?? times.scheduledDeparture
  return relative(
    event - now,
    { ahead: 'EST_DEPART_IN_time', now: 'departed', past: 'DEPARTED_time_AGO' },
    language,
  )
}

/** "Landing in 44m", "Landed 5m ago"; missing as above. */
export function arrivalText({ language, now, world }: Asked, flight: Flight) {
  if (flight.canceled || !flight.leg.destination || isUnheard(flight, now)) return undefined
  const estimated = world.times(flight, now).estimatedArrival !== undefined
  const event = estimated || now >= flight.real.takeOff ? flight.real.landing : flight.scheduled.arrival
  return relative(event - now, { ahead: 'LANDING_IN_time', now: 'landed', past: 'LANDED_time_AGO' }, language)
}
