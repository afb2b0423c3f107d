/*
 * Turns the flat, abbreviated record of a flight into the nested parts that flight records are
 * made of: airline, airports, aircraft, times, station and position. Each parser reads the record
 * without changing it and returns a new object, and most pass their values through one helper that
 * turns empty values into undefined. The parsers for common fields and for full records combine
 * the smaller ones, while the times take the actual values as arguments because the answers name
 * them differently.
 */
import { EMERGENCY_SQUAWKS } from '@/api/constants/squawks'
import { getAirlineName } from '@/api/reference/labels'
import type { LastFlight as EarlierFlight } from '@/contract/flightInfo'
import type {
  FlightAircraft,
  FlightAirline,
  FlightAirport,
  FlightRecord,
  FlightStation,
  FlightTimes,
  LastFlight,
} from './flightRecord'
import { getAirlineSmallLogoUrl } from './logos'
import { parseApiPictures } from './pictures'
import { parseSeatMaps } from './seatMap'
import type { ServerFlight } from './serverFlight'
import { isStation } from './station'
import { parseStatus } from './status'

/** Stands where others have the code of their airline. */
export const PRIVATE_AIRLINE = '{PVT}'

/** What a server sends for "nothing" (an empty text, 0, null) is left out of the records. */
export const filled = <T>(value: T) => (value || undefined) as Exclude<T, '' | 0 | false | null> | undefined

/** A whole number that may be 0. */
export function wholeNumber(value: number | string | null | undefined) {
  // Text is read up to its first non-digit, so "450.7" gives 450, and null gives undefined. A
  // ground speed of 0 stays 0, where filled would drop it.
  const number = Number.parseInt(String(value), 10)
  return Number.isNaN(number) ? undefined : number
}

/**
 * Ids arrive as numbers or text and leave as text, so that they compare equal whatever their
 * source.
 */
const parseFid = (fid: ServerFlight['fid']) => (fid ? String(fid) : undefined)

/**
 * The callsign goes before fnic, which only steps in when cs is empty.
 */
const parseFlightNumber = ({ fnia, cs, fnic }: ServerFlight) => ({
  iata: filled(fnia),
  icao: filled(cs || fnic),
})

/**
 * Zero is a valid code here and becomes "0000", so this cannot use filled. The loose comparison
 * covers both null and undefined.
 */
function parseSquawk({ sq }: ServerFlight) {
  return sq == null || String(sq) === '' ? undefined : String(sq).padStart(4, '0')
}

/**
 * The private mark is not a real airline code, so such a flight returns early with its name alone,
 * without codes or a logo built from the mark.
 */
export function parseAirline({ alic, alia, alna }: ServerFlight): FlightAirline {
  const name = getAirlineName({ alna })
  if (alic === PRIVATE_AIRLINE) return { isPrivate: true, name }
  return {
    isPrivate: false,
    icao: filled(alic),
    iata: filled(alia),
    name,
    logoUrl: alic ? getAirlineSmallLogoUrl(alic) : undefined,
  }
}

/**
 * Coordinates and time zone are passed on as they come. A latitude or an offset of 0 is a real
 * value, which filled would remove.
 */
export const parseAirport = (flight: ServerFlight, prefix: 'aporg' | 'apdst' | 'apdiv'): FlightAirport => ({
  city: filled(flight[`${prefix}ci`]),
  name: filled(flight[`${prefix}na`]),
  iata: filled(flight[`${prefix}ia`]),
  icao: filled(flight[`${prefix}ic`]),
  coords: { latitude: flight[`${prefix}la`], longitude: flight[`${prefix}lo`] },
  timezone: {
    offset: flight[`${prefix}tz`],
    abbr: flight[`${prefix}tzns`],
    name: flight[`${prefix}tznl`],
  },
})

/**
 * The empty details object is there so that readers can look into it without a check. A missing
 * country skips the lower-casing and stays undefined.
 */
export const parseAircraft = (flight: ServerFlight): FlightAircraft => ({
  registration: filled(flight.acr),
  type: filled(flight.act),
  model: filled(flight.acd),
  serialNumber: filled(flight.acsn),
  country: filled(flight.accountry?.toLowerCase()),
  details: {},
})

/** The aircraft with what only the full records of a flight tell of it. */
export const parseFullAircraft = (flight: ServerFlight): FlightAircraft => ({
  ...parseAircraft(flight),
  age: flight.bl ? undefined : filled(flight.acff),
  pictures: parseApiPictures(flight.phs ?? []),
  seatMap: flight.seatmaps ? parseSeatMaps(flight.seatmaps) : undefined,
})

// The answers name the actual times differently, and not all of them tell the take-off.
export const parseDeparture = (flight: ServerFlight, actual?: string, takeOff?: string): FlightTimes => ({
  scheduledTime: filled(flight.deps),
  estimatedTime: filled(flight.depe),
  actualTime: filled(actual),
  takeOffTime: filled(takeOff),
  time: filled(actual || takeOff || flight.depe || flight.deps),
  date: filled(flight.depdate),
  gate: filled(flight.depgate),
  terminal: filled(flight.depterm),
  status: filled(flight.departureRelative),
})

/**
 * The field "time" is the best one known: actual, then landing, then estimated, then scheduled.
 * With arre "12:10" and arrs "12:00" and nothing else, it is "12:10", while the separate fields
 * still show both.
 */
export const parseArrival = (flight: ServerFlight, actual?: string): FlightTimes => ({
  scheduledTime: filled(flight.arrs),
  estimatedTime: filled(flight.arre),
  actualTime: filled(actual),
  landingTime: filled(flight.lngt),
  time: filled(actual || flight.lngt || flight.arre || flight.arrs),
  date: filled(flight.arrdate),
  gate: filled(flight.arrgate),
  terminal: filled(flight.arrterm),
  status: filled(flight.arrivalRelative),
})

/**
 * "ESTIMATED" may stand where a station's id would be; it names no receiver, so the id is left
 * undefined.
 */
const parseStation = (flight: ServerFlight): FlightStation => ({
  id: flight.st === 'ESTIMATED' ? undefined : filled(flight.st),
  city: filled(flight.stci),
  country: filled(flight.stco),
  latitude: filled(flight.stconla),
  longitude: filled(flight.stconlo),
  isReal: isStation(flight),
})

/** The aircraft's flight before this one. Its records exist even when nothing is known of it. */
export function parseLastFlight(flight: EarlierFlight): LastFlight {
  // These records hold no coordinates or time zones, and empty objects keep the shape that other
  // airports have.
  const airport = (prefix: 'aporg' | 'apdst'): FlightAirport => ({
    city: flight[`${prefix}ci`],
    country: flight[`${prefix}co`],
    iata: flight[`${prefix}ia`],
    icao: flight[`${prefix}ic`],
    coords: {},
    timezone: {},
  })
  // The nested parts are created whatever the input, so only their fields need checking. The
  // registration is the one thing told of the aircraft, as it is the same one as in the current
  // flight.
  return {
    fid: parseFid(flight.fid),
    flightNumber: parseFlightNumber(flight),
    aircraft: { registration: filled(flight.acr), details: {} },
    arrival: { status: flight.arrivalRelative },
    destination: airport('apdst'),
    origin: airport('aporg'),
  }
}

/**
 * Without a source nothing is claimed about the position, so the status is undefined rather than
 * "actual".
 */
export function positionStatus({ so }: ServerFlight): FlightRecord['data']['status'] {
  if (!so) return undefined
  return so === 'ESTI' ? 'estimated' : 'actual'
}

/** What only the full records tell of a flight. */
export const parseReport = (flight: ServerFlight) => ({
  atcRoute: filled(flight.route),
  groundSpeed: wholeNumber(flight.gs),
  heading: filled(flight.hd),
  latitude: filled(flight.la),
  longitude: filled(flight.lo),
  squawk: parseSquawk(flight),
  station: parseStation(flight),
})

/** The fields that every answer gives in the same way. */
export const parseCommonFields = (flight: ServerFlight) => ({
  fid: parseFid(flight.fid),
  flightNumber: parseFlightNumber(flight),
  callsign: filled(flight.cs),
  modeS: filled(flight.ms),
  status: flight.status,
  statusMeta: parseStatus(flight.statusLabel),
  duration: filled(flight.duration),
  isDiverted: !!flight.apdivic,
  isBlocked: !!flight.bl,
  isEmergency: EMERGENCY_SQUAWKS.includes(Number(flight.sq)),
  isGroundVehicle: flight.acr === 'GROUND',
  airline: parseAirline(flight),
  divertedDestination: parseAirport(flight, 'apdiv'),
})
