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
} from './flightParts'
import type { FlightRecord } from './flightRecord'
import type { FlightAnswer } from './serverFlight'

/** A flight of the live-data service. */
export const parseApiFlight = (flight: FlightAnswer): FlightRecord => ({
  ...parseCommonFields(flight),
  ...parseReport(flight),
  altitude: filled(flight.alt),
  verticalSpeed: flight.vs,
  progress: flight.pr,
  distance: flight.distance,
  delay: filled(flight.delayed),
  isDelayed: !!flight.delayed,
  isFuture: false,
  isLive: true,
  fir: filled(flight.fir),
  data: { source: flight.so === 'ESTI' ? flight.estiso : flight.so, status: positionStatus(flight) },
  aircraft: parseFullAircraft(flight),
  departure: parseDeparture(flight, flight.depa, flight.tkot),
  arrival: parseArrival(flight, flight.arra),
  origin: parseAirport(flight, 'aporg'),
  destination: parseAirport(flight, 'apdst'),
  lastFlight: parseLastFlight({}),
})
