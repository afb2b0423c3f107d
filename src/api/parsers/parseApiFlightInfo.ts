/*
 * Builds the full flight record from the answer for a single flight. The shared parsers of
 * flightParts supply the base, and the fields written after each spread win, so the registry texts
 * replace the aircraft's details, and the delays and order timestamps go over the parsed times.
 * The order of spreads and fields therefore matters.
 */
import { localCountry } from '@/api/reference/countries'
import type { FlightInfo, LastSeen, RegistryTexts } from '@/contract/flightInfo'
import {
  filled,
  parseAirport,
  parseArrival,
  parseCommonFields,
  parseDeparture,
  parseFullAircraft,
  parseLastFlight,
  parseReport,
  positionStatus,
  wholeNumber,
} from './flightParts'
import type { AircraftDetails, FlightRecord } from './flightRecord'

/**
 * The delay arrives in seconds and is divided by 60 before a strict comparison: 900 gives exactly
 * 15 and is not late, 901 is. A missing delay counts as 0.
 */
const LONG_DELAY = 15 // minutes

const parseRegistry = (flight: RegistryTexts): AircraftDetails => ({
  airworthinessClass: filled(flight.aw_class),
  certificateIssueDate: filled(flight.cert_issue_date),
  category: filled(flight.ac_category),
  cruisingSpeed: filled(flight.ac_speed),
  engine: filled(flight.eg_model),
  engineThrust: filled(flight.eg_thrust),
  engineType: filled(flight.eg_type),
  numberOfEngines: filled(flight.num_engines),
  numberOfSeats: filled(flight.num_seats),
  operationType: filled(flight.aw_ops),
  registrationType: filled(flight.reg_type),
  registrationStatus: filled(flight.reg_status),
  type: filled(flight.ac_type),
  weightClass: filled(flight.ac_weight),
})

function lastActivityPlace({ aclastlaloci, aclastlalost, aclastlaloco }: LastSeen) {
  // The country decides whether there is a place at all; a city alone gives undefined. Empty parts
  // are filtered out before joining, so "Brest" and "France" without a middle part read "Brest,
  // France".
  if (!aclastlaloco) return undefined
  return [aclastlaloci, aclastlalost, localCountry(aclastlaloco)].filter(Boolean).join(', ')
}

function flightRegion({ firna, firic }: FlightInfo) {
  // The code is required and the name is optional: a name without a code gives undefined, and a
  // code without a name stands alone.
  if (!firic) return undefined
  return firna ? `${firna} (${firic})` : firic
}

/**
 * Rebuilds the time zone with its abbreviation and name, so origin and destination carry no offset
 * in this record.
 */
const withoutOffset = ({ timezone, ...airport }: ReturnType<typeof parseAirport>) => ({
  ...airport,
  timezone: { abbr: timezone.abbr, name: timezone.name },
})

/** The full record of a flight, with its aircraft and the flight before. */
export const parseAPiFlightInfo = (flight: FlightInfo): FlightRecord => ({
  ...parseCommonFields(flight),
  ...parseReport(flight),
  altitude: wholeNumber(flight.alt),
  progress: flight.progress,
  distance: flight.distance && flight.distance / 1000,
  delay: filled(flight.delay),
  isDelayed: (flight.arrdelay ?? 0) / 60 > LONG_DELAY,
  isFuture: !!flight.isFuture,
  isLive: !!flight.live,
  fir: flightRegion(flight),
  updatedAt: flight.svd,
  data: { source: flight.so === 'ESTI' ? undefined : flight.so, status: positionStatus(flight) },
  aircraft: {
    ...parseFullAircraft(flight),
    details: parseRegistry(flight),
    lastActivity: filled(flight.aclastlalotRelative),
    lastActivityLive: flight.acstatus === 'live',
    lastActivityLocation: lastActivityPlace(flight),
  },
  departure: {
    ...parseDeparture(flight, flight.departure),
    delay: filled(flight.depdelay),
    orderTimestamp: filled(flight.mrgdepu),
  },
  arrival: {
    ...parseArrival(flight, flight.arrival),
    delay: filled(flight.arrdelay),
    orderTimestamp: filled(flight.mrgarru),
  },
  origin: withoutOffset(parseAirport(flight, 'aporg')),
  destination: withoutOffset(parseAirport(flight, 'apdst')),
  lastFlight: parseLastFlight(flight.lastFlight ?? {}),
})
