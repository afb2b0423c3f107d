/*
 * Builds the message for a flight's card from the same record that the web gets. `flightInfo`
 * supplies that record; fields of equal name are copied by a list, others are renamed or
 * converted, and climb and source come from the position in the world. `makeMessage` then turns
 * the whole into a message of the schema.
 */
import { type Flight as FlightMessage, FlightSchema } from '@/api/live/flights_pb'
import type { FlightInfo } from '@/contract/flightInfo'
import { flightInfo } from '../endpoints/records/flightInfo'
import type { Request } from '../http/route'
import type { Flight } from '../world/types'
import { makeMessage } from './message'

/** What the web's record tells under the same names. */
const sameNames = [
  ...(['fnia', 'fnic', 'cs', 'alic', 'alia', 'alna', 'acr', 'act', 'acd', 'acsn', 'acff'] as const),
  ...(['accountry', 'ms', 'phs', 'seatmaps', 'bl', 'status', 'so', 'sq', 'duration', 'route'] as const),
  ...(['la', 'lo', 'alt', 'gs', 'hd', 'st', 'stci', 'stco', 'stconla', 'stconlo'] as const),
  ...(['deps', 'depe', 'tkot', 'depdate', 'departureRelative', 'depgate', 'depterm'] as const),
  ...(['arrs', 'arre', 'lngt', 'arrdate', 'arrivalRelative', 'arrgate', 'arrterm'] as const),
  ...(['aporgic', 'aporgia', 'aporgna', 'aporgci', 'aporgla', 'aporglo', 'aporgtzns', 'aporgtznl'] as const),
  ...(['apdstic', 'apdstia', 'apdstna', 'apdstci', 'apdstla', 'apdstlo', 'apdsttzns', 'apdsttznl'] as const),
  ...(['apdivic', 'apdivia', 'apdivna', 'apdivci', 'apdivla', 'apdivlo', 'apdivtzns', 'apdivtznl'] as const),
] satisfies (keyof FlightInfo & keyof FlightMessage)[]

/** All about one flight, for its card; the empty message for an unknown one. */
export function flightAnswer(
  asked: Pick<Request, 'language' | 'now' | 'settings' | 'world'>,
  flight: Flight | undefined,
  station?: string,
): FlightMessage {
  if (!flight) return makeMessage(FlightSchema)
  const { now, world } = asked
  const info = flightInfo(asked, flight)
  // Only a live flight gets a position; for any other, `vs` and `estiso` are left undefined.
  const position = world.isLive(flight, now) ? world.position(flight, now) : undefined
  // An unknown station is treated like none: the receiver's fields are then not overwritten below.
  const receiver = station ? world.receiver(station) : undefined
  // The order counts, as later keys replace earlier ones: `st` and its companions are first copied
  // from the record, then overwritten by the receiver that was asked for. `BigInt` throws on
  // undefined, so optional times are checked before they are converted. A distance of 5,540,400 is
  // sent as 5540, and a missing one stays undefined.
  return makeMessage(FlightSchema, {
    ...Object.fromEntries(sameNames.map(name => [name, info[name]])),
    ground: info.ground === true,
    aporgtz: info.aporgtz?.toString(),
    apdsttz: info.apdsttz?.toString(),
    apdivtz: info.apdivtz?.toString(),
    fid: BigInt(flight.fid),
    t: info.svd === undefined ? undefined : BigInt(info.svd),
    vs: position?.climb,
    estiso: position?.realSource,
    pr: info.progress,
    depa: info.departure,
    // From here on the app takes the flight for ended.
    arra: world.phase(flight, now) === 'landed' ? info.arrival : undefined,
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
