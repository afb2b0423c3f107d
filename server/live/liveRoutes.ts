/*
 * Connects the methods of the flight service with the functions that answer them. Methods about
 * one flight first resolve the flight and the time through a shared helper, while the others read
 * the world at the present time. The last entry takes the path of any method and answers with an
 * error in the form that gRPC clients understand.
 */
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
import { languageOf } from '../texts/language'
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
  // A missing, unreadable or zero time becomes now, and a later one is cut to now: with now at
  // 1000, 400 stays 400 and 5000 becomes 1000.
  const at = Math.min(Number(values.get('t')) || now, now)
  return { flight: world.flight(Number(fid)), at, values }
}

export const liveRoutes: Route[] = [
  grpcRoute(getFlights, mapAnswer),
  grpcRoute(getFlight, (message, request) => {
    const { at, flight, values } = asked(message, request)
    const language = languageOf(values.get('locale'))
    // The time of the request is replaced as well, so that everything in the answer is worked out
    // for the moment of the playback.
    return flightAnswer({ ...request, language, now: at }, flight, values.get('station'))
  }),
  grpcRoute(getRoute, (message, request) => {
    const { at, flight } = asked(message, request)
    return trailsAnswer(request.world, flight, at)
  }),
  grpcRoute(getLiveFids, (_, { now, world }) =>
    create(LiveFidsSchema, { fids: world.live(now).map(({ fid }) => BigInt(fid)) }),
  ),
  grpcRoute(getLiveAirport, ({ v }, request) => {
    const { now, world } = request
    const airport = world.airport(v)
    // Airports are compared as objects, which relies on legs holding the same object that the
    // world returns for a code. An unknown code gives an empty list.
    const flights = airport
      ? world.live(now).filter(({ leg }) => leg.origin === airport || leg.destination === airport)
      : []
    return create(AllFlightsSchema, { flights: flights.map(flight => flightAnswer(request, flight)) })
  }),
  grpcRoute(getLocation, ({ v }, { now, world }) => {
    const flight = world.flight(Number(v))
    // An unknown flight or one without a position leaves this undefined, and the answer is then an
    // empty message, not an error.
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
