import { type Flight as FlightMessage, FlightSchema } from '@/api/live/flights_pb'
import { type FlightInfo, flightInfo } from '../endpoints/records/flightInfo'
import type { Services } from '../services'
import type { Flight, Ms } from '../world/types'
import { type Fields, makeMessage } from './message'

/** All about one flight, for its card; the empty message for an unknown one. */
export function flightAnswer(
  { settings, world }: Services,
  flight: Flight | undefined,
  at: Ms,
  station?: string,
): FlightMessage {
  if (!flight) return makeMessage(FlightSchema)
  const info = flightInfo(world, settings, flight, at)
  const position = world.isLive(flight, at) ? world.position(flight, at) : undefined
  const receiver = station ? world.receiver(station) : undefined
  return makeMessage(FlightSchema, {
    ...sameKeys(info),
    ...zoneKeys(info),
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

/** Fields that have the same name and meaning in the web's record. */
const shared = [
  ...([
    'acr',
    'accountry',
    'phs',
    'act',
    'acd',
    'ms',
    'cs',
    'fnic',
    'fnia',
    'la',
    'lo',
    'alt',
    'hd',
    'gs',
    'sq',
  ] as const),
  ...(['alic', 'alia', 'alna', 'aporgic', 'aporgia', 'aporgci', 'aporgla', 'aporglo', 'aporgna'] as const),
  ...(['apdstic', 'apdstia', 'apdstci', 'apdstla', 'apdstlo', 'apdstna'] as const),
  ...(['apdivic', 'apdivia', 'apdivci', 'apdivla', 'apdivlo', 'apdivna'] as const),
  ...(['aporgtznl', 'aporgtzns', 'apdsttznl', 'apdsttzns', 'apdivtznl', 'apdivtzns'] as const),
  ...(['depe', 'deps', 'tkot', 'lngt', 'arrs', 'arre', 'depdate', 'arrdate', 'duration'] as const),
  ...(['departureRelative', 'arrivalRelative', 'depterm', 'depgate', 'arrterm', 'arrgate'] as const),
  ...(['so', 'st', 'stci', 'stco', 'stconla', 'stconlo', 'ground', 'acsn', 'acff', 'route'] as const),
  ...(['status', 'bl', 'seatmaps'] as const),
]

const sameKeys = (info: FlightInfo): Fields<typeof FlightSchema> =>
  Object.fromEntries(shared.map(key => [key, info[key]]))

const zoneKeys = ({ aporgtz, apdsttz, apdivtz }: FlightInfo) => ({
  aporgtz: aporgtz?.toString(),
  apdsttz: apdsttz?.toString(),
  apdivtz: apdivtz?.toString(),
})
