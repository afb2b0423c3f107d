import { type Flight as FlightMessage, FlightSchema } from '@/api/live/flights_pb'
import { flightInfo } from '../endpoints/records/flightInfo'
import type { Request } from '../http/route'
import type { Flight, Ms } from '../world/types'
import { makeMessage } from './message'

/** All about one flight, for its card; the empty message for an unknown one. */
export function flightAnswer(
  { language, settings, world }: Pick<Request, 'language' | 'settings' | 'world'>,
  flight: Flight | undefined,
  at: Ms,
  station?: string,
): FlightMessage {
  if (!flight) return makeMessage(FlightSchema)
  const info = flightInfo(world, settings, flight, at, language)
  const position = world.isLive(flight, at) ? world.position(flight, at) : undefined
  const receiver = station ? world.receiver(station) : undefined
  return makeMessage(FlightSchema, {
    // Most fields have the same names as in the web's record; those that have not follow.
    ...info,
    aporgtz: info.aporgtz?.toString(),
    apdsttz: info.apdsttz?.toString(),
    apdivtz: info.apdivtz?.toString(),
    fid: BigInt(info.fid),
    t: info.svd === undefined ? undefined : BigInt(info.svd),
    vs: position?.climb,
    estiso: position?.realSource,
    pr: info.progress,
    depa: info.departure,
    arra: info.arrival,
    delayed: info.delay,
    distance: info.distance && Math.round(info.distance / 1000),
    fir: info.firna && `${info.firna} (${info.firic})`,
    acffdate: flight.blocked ? undefined : flight.aircraft?.firstFlight,
    statusLabel: info.statusLabel && {
      ...info.statusLabel,
      ts: info.statusLabel.ts === undefined ? undefined : BigInt(info.statusLabel.ts),
    },
    ...(receiver && {
      st: receiver.serial,
      stci: receiver.city,
      stco: receiver.countryName,
      stconla: receiver.lat,
      stconlo: receiver.lon,
    }),
  })
}
