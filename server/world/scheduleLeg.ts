/*
 * Derives a timetable entry from a flown leg, copying its airports, class, duration and distance
 * and changing only its numbers and departure.
 */
import { type FlightLeg, numberOf } from './rotation'
import type { AircraftClass, Airline, Airport, FlightNumber, Leg } from './types'

/** A flight of the timetable that nobody has seen: the same connection as another one at another time. */
export class ScheduleLeg implements Leg {
  readonly kind = 'schedule'
  readonly flightNumber: FlightNumber
  readonly callsign: string
  readonly airline: Airline
  readonly origin: Airport
  readonly destination: Airport
  readonly class: AircraftClass
  readonly departure: number
  readonly duration: number
  readonly distance: number

  constructor(
    readonly number: number,
    model: FlightLeg,
  ) {
    // The model must have an airline and a destination; the assertions do not check this at run
    // time.
    this.airline = model.airline!
    this.flightNumber = numberOf(this.airline, 5000 + (number % 4000))
    this.callsign = this.flightNumber.icao
    this.origin = model.origin
    this.destination = model.destination!
    this.class = model.class
    // Moves the departure 55 to 500 minutes on, past midnight if need be: 1380 with number 100
    // gives 1485, so 45.
    this.departure = (model.departure + 55 + 5 * (number % 90)) % 1440
    this.duration = model.duration
    this.distance = model.distance
  }
}
