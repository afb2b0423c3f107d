import {
  filled,
  parseAircraft,
  parseAircraftExtras,
  parseAirport,
  parseArrivalPlace,
  parseCommonFields,
  parseDeparturePlace,
  parseLastFlight,
  parseSquawk,
  parseStation,
  parseTimes,
  positionStatus,
  wholeNumber,
} from './flightParts'
import type { FlightRecord } from './flightRecord'
import type { ServerFlight } from './serverFlight'

/** A flight of the live-data service. */
export const parseApiFlight = (flight: ServerFlight): FlightRecord => ({
  ...parseCommonFields(flight),
  atcRoute: filled(flight.route),
  altitude: filled(flight.alt),
  groundSpeed: wholeNumber(flight.gs),
  heading: filled(flight.hd),
  verticalSpeed: flight.vs,
  latitude: filled(flight.la),
  longitude: filled(flight.lo),
  progress: flight.pr,
  distance: flight.distance,
  delay: filled(flight.delayed),
  isDelayed: !!flight.delayed,
  isFuture: false,
  isLive: true,
  squawk: parseSquawk(flight),
  fir: filled(flight.fir),
  data: {
    source: flight.so === 'ESTI' ? flight.estiso : flight.so,
    status: positionStatus(flight),
  },
  aircraft: { ...parseAircraft(flight), ...parseAircraftExtras(flight) },
  departure: {
    ...parseTimes(flight.depa, flight.tkot, flight.depe, flight.deps),
    takeOffTime: filled(flight.tkot),
    ...parseDeparturePlace(flight),
  },
  arrival: {
    ...parseTimes(flight.arra, flight.lngt, flight.arre, flight.arrs),
    landingTime: filled(flight.lngt),
    ...parseArrivalPlace(flight),
  },
  origin: parseAirport(flight, 'aporg'),
  destination: parseAirport(flight, 'apdst'),
  station: parseStation(flight),
  lastFlight: parseLastFlight(),
})
