import type { FlightRow } from '@/contract/flightRow'
import type { NoticeSettings } from '@/platform/capabilities'

/**
 * What the notice of a followed flight says, `age` milliseconds after its record was made. One that may stay as it is
 * for long tells when something happens in place of how soon.
 */
export function describeFollowedFlight(
  info: object,
  settings: Omit<NoticeSettings, 'token'>,
  age = 0,
  isLasting = false,
) {
  const flight = info as FlightRow
  const { texts, designator } = settings
  const status = (isLasting && clockText(flight, texts, age)) || statusText(flight, settings, age)
  const pick = (iata?: string, icao?: string) => (designator === 'iata' ? iata || icao : icao || iata) || ''
  const number = pick(flight.fnia, flight.fnic || flight.cs) || texts.nA
  const origin = flight.aporgci || pick(flight.aporgia, flight.aporgic) || texts.nA || ''
  const destination = flight.apdstci || pick(flight.apdstia, flight.apdstic) || texts.nA || ''
  const route = fill(texts.routeLabel, { origin, destination })
  return {
    title: `${number} ${texts.isBeingFollowed ?? ''}`.trim(),
    message: [route, status].filter(Boolean).join(' · '),
  }
}

const keyOf = ({ statusLabel }: FlightRow) => statusLabel?.trans?.replace(/^common\./, '')

// Which text names the event of a status.
const events: Record<string, string> = {
  EST_DEPART_IN_time: 'estimatedDeparture',
  EST_DEPART_time_AGO: 'estimatedDeparture',
  EST_ARRIVAL_IN_time: 'estimatedArrival',
  EST_ARRIVAL_time_AGO: 'estimatedArrival',
  SCHEDULED_IN_time: 'scheduled',
  SCHEDULED_time_AGO: 'scheduled',
  PLANNED_IN_time: 'PLANNED',
  PLANNED_time_AGO: 'PLANNED',
  DEPARTED_time_AGO: 'departed',
  LANDING_IN_time: 'estimatedArrival',
  LANDING_LATE_IN_time: 'LANDING_LATE',
  LANDED_time_AGO: 'LANDED',
}

/** "Estimated arrival 14:32" */
function clockText(flight: FlightRow, texts: NoticeSettings['texts'], age: number) {
  const event = texts[events[keyOf(flight) ?? ''] ?? '']
  const { ts } = flight.statusLabel ?? {}
  if (flight.apdivic || !event || ts === undefined) return undefined
  return `${event === event.toUpperCase() ? sentence(event) : capitalized(event)} ${clockTime(Date.now() - age + ts * 1000)}`
}

// The phones' engine keeps to the time zone in which the app has started, which may be that of the departure. What the
// system formats is up to date.
const clockTime = (time: number) =>
  new Intl.DateTimeFormat('en-GB', { hour: '2-digit', minute: '2-digit' }).format(time)

function statusText(
  flight: FlightRow,
  { texts, keyMap }: Pick<NoticeSettings, 'texts' | 'keyMap'>,
  age: number,
) {
  if (flight.apdivic) return (flight.ground ? texts.diverted : texts.diverting) ?? ''
  const { ts = 0 } = flight.statusLabel ?? {}
  const flying = !flight.ground && (flight.progress ?? 0) > 0
  const key = keyOf(flight) ?? (flying ? 'IN-FLIGHT' : '')
  const seconds = ts - age / 1000
  const text = texts[(seconds < 0 && keyMap[key]) || key] ?? texts.unknownStatus
  return sentence(fill(text, { time: duration(Math.abs(seconds)) }))
}

const fill = (text = '', values: Record<string, string>) =>
  text.replace(/\{\{(\w+)\}\}/g, (placeholder, name) => values[name] ?? placeholder)

function duration(seconds: number) {
  if (seconds < 60) return `${Math.floor(seconds)}s`
  const minutes = Math.floor(seconds / 60)
  return minutes < 60 ? `${minutes}m` : `${Math.floor(minutes / 60)}h ${minutes % 60}m`
}

// Status texts come in capitals.
const sentence = (text: string) => capitalized(text.toLowerCase())
const capitalized = (text: string) => text.charAt(0).toUpperCase() + text.slice(1)
