import type { FlightRow } from '@/contract/flightRow'
import type { NoticeSettings } from '@/platform/capabilities'

/** What the notice of a followed flight says, `age` milliseconds after its record was made. */
export function describeFollowedFlight(info: object, settings: NoticeSettings, age = 0) {
  const flight = info as FlightRow
  const { texts, designator } = settings
  const pick = (iata?: string, icao?: string) => (designator === 'iata' ? iata || icao : icao || iata) || ''
  const number = pick(flight.fnia, flight.fnic || flight.cs) || texts.nA
  const origin = flight.aporgci || pick(flight.aporgia, flight.aporgic) || texts.nA || ''
  const destination = flight.apdstci || pick(flight.apdstia, flight.apdstic) || texts.nA || ''
  const route = fill(texts.routeLabel, { origin, destination })
  return {
    title: `${number} ${texts.isBeingFollowed ?? ''}`.trim(),
    message: [route, statusText(flight, settings, age)].filter(Boolean).join(' · '),
  }
}

function statusText(flight: FlightRow, { texts, keyMap }: NoticeSettings, age: number) {
  if (flight.apdivic) return (flight.ground ? texts.diverted : texts.diverting) ?? ''
  const { trans, ts = 0 } = flight.statusLabel ?? {}
  const flying = !flight.ground && (flight.progress ?? 0) > 0
  const key = trans?.replace(/^common\./, '') ?? (flying ? 'IN-FLIGHT' : '')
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
const sentence = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase()
