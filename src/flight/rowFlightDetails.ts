/*
 * Turns a flat flight row into two ends of the same shape, departure and arrival, so that callers
 * can treat both alike. Each time is picked from a local and a UTC field, and each airport code
 * follows the user's designator. The small helpers below then read the finished ends: which time
 * to show, and whether there is enough to show a route or times.
 */
import type { FlightRow } from '@/contract/flightRow'
import type { Designator } from '@/format/unitChoice'
import { formatDesignator } from '@/format/units'

/** One end of a flight. Times are texts of a clock or seconds since 1970. */
export interface FlightEnd {
  delay?: number // seconds
  actual?: string | number
  estimated?: string | number
  scheduled?: string | number
  relative?: string
  /**
   * Filled for the arrival only.
   */
  arrivalDateShort?: string
  airport: { code?: string; city?: string; timezone?: string; tzname?: string; offset?: number | string }
  /**
   * The near_ fields do not make an end known: isKnown and hasRoute ignore them.
   */
  near_city?: string
  near_state?: string
  near_country?: string
}

export interface RowFlightDetails {
  departure: FlightEnd
  arrival: FlightEnd
}

/** Both ends of a row's flight, their times in UTC where the row tells them. */
export function rowFlightDetails(flight: FlightRow, designator: Designator, inUtc = false): RowFlightDetails {
  // UTC needs both the wish and a non-empty UTC text; otherwise the local time is taken, which may
  // itself be undefined.
  const time = (local?: string, utc?: string) => (inUtc && utc) || local
  // With "iata" a missing IATA code gives way to the ICAO one, as formatDesignator prefers IATA by
  // default. With "icao" the ICAO code stands alone.
  const code = (icao?: string, iata?: string) =>
    designator === 'iata' ? formatDesignator(icao, iata).primary : icao
  // The words may stand anywhere in the status, in lower case; a row without a status counts as
  // not over. Only a flight that is over gets the near_ fields at its arrival, since until then
  // the last place seen says nothing of where it ends.
  const isOver = /landed|parked/.test(flight.status ?? '')
  return {
    departure: {
      delay: flight.depdelay,
      actual: time(flight.departure, flight.departure_utc),
      estimated: time(flight.depe, flight.depeu),
      scheduled: time(flight.deps, flight.deps_utc),
      relative: flight.departureRelative,
      airport: {
        code: code(flight.aporgic, flight.aporgia),
        city: flight.aporgci,
        timezone: inUtc ? 'UTC' : flight.aporgtzns,
        tzname: flight.aporgtznl,
        offset: flight.aporgtz,
      },
      near_city: flight.firstlaloci,
      near_state: flight.firstlalost,
      near_country: flight.firstlaloco,
    },
    arrival: {
      delay: flight.arrdelay,
      actual: time(flight.arrival, flight.arrival_utc),
      estimated: time(flight.arre, flight.arre_utc),
      scheduled: time(flight.arrs, flight.arrs_utc),
      relative: flight.arrivalRelative,
      arrivalDateShort: flight.arrdateShort,
      airport: {
        code: code(flight.apdstic, flight.apdstia),
        city: flight.apdstci,
        timezone: inUtc ? 'UTC' : flight.apdsttzns,
        tzname: flight.apdsttznl,
        offset: flight.apdsttz,
      },
      ...(isOver && {
        near_city: flight.lastlaloci,
        near_state: flight.lastlalost,
        near_country: flight.lastlaloco,
      }),
    },
  }
}

/**
 * The best time known, from fact to plan. An empty text or 0 is passed over too: actual "",
 * estimated "14:05" and scheduled "13:50" give "14:05".
 */
export const shownTime = ({ actual, estimated, scheduled }: FlightEnd) => actual || estimated || scheduled

/** Whether the end is more than a guess of where the aircraft was seen. */
export const isKnown = ({ actual, scheduled, airport }: FlightEnd) => !!(scheduled || actual || airport.code)

/**
 * One end with a scheduled time or a code is enough; actual and estimated times do not count here.
 */
export const hasRoute = ({ departure, arrival }: RowFlightDetails) =>
  [departure, arrival].some(({ scheduled, airport }) => scheduled || airport.code)

export const hasTimes = ({ departure, arrival }: RowFlightDetails) =>
  [departure, arrival].some(end => shownTime(end))
