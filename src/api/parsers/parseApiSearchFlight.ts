import type { FlightRow } from '@/contract/flightRow'
import {
  filled,
  parseAircraft,
  parseAirport,
  parseArrival,
  parseCommonFields,
  parseDeparture,
  parseLastFlight,
} from './flightParts'
import type { FlightRecord } from './flightRecord'

/** A row of a flight search or of a flight list. */
export const parseApiSearchFlight = (flight: FlightRow): FlightRecord => ({
  ...parseCommonFields(flight),
  distance: flight.distance && flight.distance / 1000,
  delay: flight.delay,
  isDelayed: !!flight.delay,
  isFuture: !!flight.isFuture,
  isLive: !!flight.live,
  data: { source: flight.so },
  aircraft: parseAircraft(flight),
  departure: {
    ...parseDeparture(flight, flight.departure, flight.tkot),
    orderTimestamp: filled(flight.mrgdepu),
    scheduledTimestamp: filled(flight.depsts),
  },
  arrival: {
    ...parseArrival(flight, flight.arrival),
    orderTimestamp: filled(flight.mrgarru),
    scheduledTimestamp: filled(flight.arrsts),
  },
  origin: { ...parseAirport(flight, 'aporg'), country: filled(flight.aporgco) },
  destination: { ...parseAirport(flight, 'apdst'), country: filled(flight.apdstco) },
  station: {},
  lastFlight: parseLastFlight({}),
})
