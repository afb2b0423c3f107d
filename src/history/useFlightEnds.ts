import type { FlightRecord } from '@/api/parsers/flightRecord'
import { useUnits } from '@/core/useUnits'

/** Where a flight leaves and lands and when, for the rows of lists. */
export function useFlightEnds({ origin, destination, departure, arrival }: FlightRecord) {
  const { designator } = useUnits()
  return {
    originCity: origin.city,
    originAirport: designator(origin.icao, origin.iata),
    departureTime: departure.time,
    destinationCity: destination.city,
    destinationAirport: designator(destination.icao, destination.iata),
    arrivalTime: arrival.time,
  }
}
