/*
 * Decides whether one flight meets the filters of an alert. `meetsFilters` looks up a check for
 * each filter key in `checks` and needs all of them to hold, so an alert without filters fits
 * every flight, and a key without a check fits none.
 */
import type { AircraftClass, Flight } from '../world/types'
import type { AlertFilters } from './types'

const classNames: Partial<Record<AircraftClass, AlertFilters['aircraftClass']>> = {
  A: 'AIRLINE',
  B: 'BUSINESS',
  C: 'CARGO',
  G: 'GENERAL_AVIATION',
  M: 'MILITARY',
}

/**
 * Makes the spelling irrelevant: "cs-tnx" and "CS TNX" both become "CSTNX". A missing name stays
 * undefined.
 */
const plain = (name: string | undefined) => name?.replace(/[\s-]/g, '').toUpperCase()

type Check = (flight: Flight, wanted: string) => boolean

/**
 * The `Record` type demands a check for every key of `AlertFilters`, so a new filter does not
 * compile until it has one here.
 */
const checks: Record<keyof AlertFilters, Check> = {
  registration: ({ aircraft }, wanted) => plain(aircraft?.registration) === plain(wanted),
  airline: ({ leg }, wanted) => leg.airline?.icao === wanted,
  flightNumber: ({ leg }, wanted) =>
    [leg.flightNumber?.iata, leg.flightNumber?.icao, leg.callsign].some(
      name => name && plain(name) === plain(wanted),
    ),
  aircraftType: ({ aircraft }, wanted) => aircraft?.type.code === wanted,
  // A class that `classNames` does not list counts as OTHER, so such flights can still be asked
  // for.
  aircraftClass: ({ leg }, wanted) => (classNames[leg.class] ?? 'OTHER') === wanted,
  originAirport: ({ leg }, wanted) => leg.origin?.icao === wanted,
  destinationAirport: ({ leg }, wanted) => leg.destination?.icao === wanted,
  airport: ({ leg }, wanted) => leg.origin?.icao === wanted || leg.destination?.icao === wanted,
}

/** Whether a flight meets all filters of an alert. */
export const meetsFilters = (flight: Flight, filters: AlertFilters) =>
  Object.entries(filters).every(([key, wanted]) => checks[key as keyof AlertFilters]?.(flight, wanted))
