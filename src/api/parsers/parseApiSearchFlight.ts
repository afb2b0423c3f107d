import {
  filled,
  parseAircraft,
  parseAirport,
  parseArrivalPlace,
  parseCommonFields,
  parseDeparturePlace,
  parseLastFlight,
  parseTimes,
} from './flightParts'
import type { FlightRecord } from './flightRecord'
import type { ServerFlight } from './serverFlight'

/** A row of a flight search or of a flight list. */
export const parseApiSearchFlight = (flight: ServerFlight): FlightRecord => ({
  ...parseCommonFields(flight),
  distance: flight.distance,
  delay: flight.delay,
  isDelayed: !!flight.delay,
  isFuture: !!flight.isFuture,
  isLive: !!flight.live,
  data: { source: flight.so },
  aircraft: parseAircraft(flight),
  departure: {
    ...parseTimes(flight.departure, flight.tkot, flight.depe, flight.deps),
    takeOffTime: filled(flight.tkot),
    ...parseDeparturePlace(flight),
    orderTimestamp: filled(flight.mrgdepu),
    scheduledTimestamp: filled(flight.depsts),
  },
  arrival: {
    ...parseTimes(flight.arrival, flight.lngt, flight.arre, flight.arrs),
    landingTime: filled(flight.lngt),
    ...parseArrivalPlace(flight),
    orderTimestamp: filled(flight.mrgarru),
    scheduledTimestamp: filled(flight.arrsts),
  },
  origin: { ...parseAirport(flight, 'aporg'), country: filled(flight.aporgco) },
  destination: { ...parseAirport(flight, 'apdst'), country: filled(flight.apdstco) },
  station: {},
  lastFlight: parseLastFlight(),
})
