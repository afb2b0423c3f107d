import { create } from '@bufbuild/protobuf'
import {
  AllFlightsSchema,
  CountSchema,
  type FlightQuery,
  Flights,
  LiveFidsSchema,
  LiveLocationSchema,
} from '@/api/live/flights_pb'
import { type Request, type Route, route } from '../http/route'
import { flightAnswer } from './flightAnswer'
import { grpcError, grpcRoute, grpcStatus } from './grpcWeb'
import { mapAnswer } from './mapAnswer'
import { valuesOf } from './mapQuery'
import { trailsAnswer } from './trails'

const { getFlight, getFlights, getLiveAirport, getLiveFids, getLocation, getRoute, getStatistics } =
  Flights.method

/** The flight that is meant, at the time of the playback or now. */
function asked({ fid, options }: FlightQuery, { now, world }: Request) {
  const values = valuesOf(options)
  const at = Number(values.get('t')) || now
  return { flight: world.flight(Number(fid)), at, station: values.get('station') }
}

export const liveRoutes: Route[] = [
  grpcRoute(getFlights, mapAnswer),
  grpcRoute(getFlight, (message, request) => {
    const { at, flight, station } = asked(message, request)
    return flightAnswer(request, flight, at, station)
  }),
  grpcRoute(getRoute, (message, request) => {
    const { at, flight } = asked(message, request)
    return trailsAnswer(request.world, flight, at)
  }),
  grpcRoute(getLiveFids, (_, { now, world }) =>
    create(LiveFidsSchema, { fids: world.live(now).map(({ fid }) => BigInt(fid)) }),
  ),
  grpcRoute(getLiveAirport, ({ v }, request) => {
    const isThere = [request.world.airport(v)?.icao]
    const flights = request.world
      .live(request.now)
      .filter(({ leg }) => isThere.includes(leg.origin?.icao) || isThere.includes(leg.destination?.icao))
    return create(AllFlightsSchema, {
      flights: flights.map(flight => flightAnswer(request, flight, request.now)),
    })
  }),
  grpcRoute(getLocation, ({ v }, { now, world }) => {
    const flight = world.flight(Number(v))
    const position = flight && world.position(flight, now)
    return create(
      LiveLocationSchema,
      position && { fid: BigInt(flight.fid), la: position.lat, lo: position.lon },
    )
  }),
  grpcRoute(getStatistics, (_, { now, world }) => create(CountSchema, { v: world.live(now).length })),
  route({
    method: 'POST',
    host: 'live',
    path: '/*',
    bodyKind: 'bytes',
    answer: () => grpcError(grpcStatus.unknownMethod, 'There is no such method.'),
  }),
]
