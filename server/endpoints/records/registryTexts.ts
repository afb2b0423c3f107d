/*
 * Makes up the registry entry of an aircraft from its type, seats, airline and first flight.
 * Registrations that do not begin with N and blocked aircraft get an empty object, which adds
 * nothing when spread into a flight record. The engine comes from a table searched by the
 * beginning of the type code, and the remaining texts follow from the class, the engines and the
 * speed.
 */
import type { RegistryTexts } from '@/contract/flightInfo'
import { utcDay } from '../../texts/utcTime'
import type { Aircraft, AircraftType } from '../../world/types'

/** Engine and its thrust in pounds, by the beginning of the type code. */
const engineModels: [type: string, model: string, thrust: string][] = [
  ['A20N', 'LEAP-1A', '27120'],
  ['A21N', 'LEAP-1A', '32160'],
  ['A31', 'CFM56-5B', '23500'],
  ['A32', 'CFM56-5B', '27000'],
  ['A332', 'CF6-80E1', '68530'],
  ['A333', 'CF6-80E1', '68530'],
  ['A33', 'Trent 7000', '72834'],
  ['A35', 'Trent XWB', '84200'],
  ['A38', 'GP7270', '74735'],
  ['B3', 'LEAP-1B', '28000'],
  ['B73', 'CFM56-7B', '26300'],
  ['B744', 'CF6-80C2', '62100'],
  ['B748', 'GENX-2B67', '66500'],
  ['B75', 'RB211-535E4', '43100'],
  ['B76', 'CF6-80C2', '60100'],
  ['B779', 'GE9X', '105000'],
  ['B77', 'GE90-115B', '115540'],
  ['B78', 'GENX-1B', '74100'],
  ['E1', 'CF34-10E', '18500'],
  ['C17', 'F117-PW-100', '40400'],
  ['C56X', 'PW545C', '4119'],
  ['GLF6', 'BR725', '16900'],
]

const engineTypes = {
  jet: 'Turbo-fan',
  turboprop: 'Turbo-prop',
  piston: 'Reciprocating',
  electric: 'Electric',
  none: 'None',
}

/** Only aircraft of the United States have them. */
export function registryTexts(aircraft: Aircraft): RegistryTexts {
  if (!aircraft.registration.startsWith('N') || aircraft.blocked) return {}
  const { type } = aircraft
  // The first match wins, so longer codes must stand before shorter ones in the table: A332 finds
  // its own row, while A339 falls through to A33. A type without a row has no model or thrust.
  const engine = engineModels.find(([code]) => type.code.startsWith(code))
  const isAirliner = type.engine === 'jet' && type.class === 'A'
  // Seats are written per cabin with bars between them, and `8|20|150` adds up to 178. For class H
  // the engine type is `Turbo-shaft` unless it is a piston, whatever the table of engine types
  // says. The certificate is dated 51 days after the first flight.
  return {
    ac_type: kindOf(type),
    num_engines: String(type.engines),
    num_seats:
      aircraft.seats && String(aircraft.seats.split('|').reduce((sum, seats) => sum + Number(seats), 0)),
    ac_weight: weightOf(type),
    ac_speed: type.cruiseSpeed ? `${type.cruiseSpeed} kts` : undefined,
    eg_model: engine?.[1],
    eg_type: type.class === 'H' && type.engine !== 'piston' ? 'Turbo-shaft' : engineTypes[type.engine],
    eg_thrust: engine?.[2],
    ac_category: 'Land',
    reg_type: aircraft.airline || isAirliner ? 'Corporation' : 'Individual',
    aw_class: 'Standard',
    aw_ops: isAirliner ? 'Transport' : 'Normal',
    cert_issue_date: utcDay(Date.parse(aircraft.firstFlight) + 51 * 86_400_000),
    reg_status: 'Valid',
  }
}

/**
 * The code for balloons is tested before the number of engines, as a balloon with none would
 * otherwise be called a glider.
 */
function kindOf({ class: kind, code, engines }: AircraftType) {
  if (kind === 'H') return 'Rotorcraft'
  if (code === 'BALL') return 'Balloon'
  if (engines === 0) return 'Glider'
  return `Fixed wing ${engines > 1 ? 'multi' : 'single'} engine`
}

function weightOf({ cruiseSpeed, engine, engines }: AircraftType) {
  // A jet with two engines counts as heavy only above 400 in cruise speed: 450 gives the top
  // class, exactly 400 the middle one.
  if (engine === 'jet' && (engines > 2 || cruiseSpeed > 400)) return 'Over 20,000 lbs'
  return engine === 'jet' || engine === 'turboprop' ? '12,500 to 19,999 lbs' : 'Up to 12,499 lbs'
}
