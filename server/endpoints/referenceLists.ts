/*
 * Serves lists of airports, airlines and aircraft types, the details of one airport, and the
 * airports nearest to a point. Each answer is built on request from the world handed to the
 * handler. The three lists go out as a pair of version and rows, and for airlines and aircraft the
 * client can send back the version it holds to be spared the rows.
 */
import type { AirportInfoAnswer, AirportTuple } from '@/contract/airports'
import type { VersionedList } from '@/contract/values'
import { number, optional, record, text } from '../http/input'
import { empty } from '../http/reply'
import { route } from '../http/route'
import { airlineRow, airportRow, airportTypes, typeRow } from './records/airportRow'

const airportsVersion = '2025-01'
const airlinesVersion = '7'
const aircraftVersion = '3'

export const referenceListRoutes = [
  route({
    method: 'GET',
    host: 'site',
    path: '/data/airports/popular',
    // Clients read these rows by position, so the order of the columns is part of the contract. A
    // missing IATA code becomes '' to keep the later columns in place.
    answer: ({ world }): VersionedList<AirportTuple> => [
      airportsVersion,
      world.airports
        .filter(airport => !airport.unlisted)
        .map(({ city, country, iata = '', icao, lat, lon, name, size }) => [
          icao,
          iata,
          name,
          lat,
          lon,
          size,
          country,
          city,
        ]),
    ],
  }),
  route({
    method: 'GET',
    host: 'site',
    path: '/data/airlines/popular',
    query: { v: optional(text) },
    // A request with v=7 gets an empty reply; another value, or none, gets all rows. Change the
    // version whenever rows or their layout change, or clients that send it are never given the
    // new ones.
    answer: ({ query, world }) =>
      query.v === airlinesVersion ? empty() : [airlinesVersion, world.airlines.map(airlineRow)],
  }),
  route({
    method: 'GET',
    host: 'site',
    path: '/data/aircraft/popular',
    query: { v: optional(text) },
    answer: ({ query, world }) =>
      query.v === aircraftVersion ? empty() : [aircraftVersion, world.aircraftTypes.map(typeRow)],
  }),
  route({
    method: 'GET',
    host: 'data',
    path: '/airport-info',
    query: { airport: text },
    answer({ query, world }): AirportInfoAnswer | Record<string, never> {
      const airport = world.airport(query.airport)
      // An unknown airport gives an empty object instead of a not-found reply.
      if (!airport) return {}
      return {
        icao: airport.icao,
        iata: airport.iata ?? '',
        name: airport.name,
        latitude: airport.lat,
        longitude: airport.lon,
        apttype: airportTypes[airport.size],
        country_code: airport.country,
        fullName: airport.fullName,
      }
    },
  }),
  route({
    method: 'POST',
    host: 'site',
    path: '/api/nearby-airports',
    body: record({ lat: number, lng: number }),
    answer: ({ body, world }) =>
      world
        .nearestAirports({ lat: body.lat, lon: body.lng }, 10)
        .map(({ airport }) => airportRow(world, airport)),
  }),
]
