/*
 * Finds the rules for a flight by comparing texts. `nameOf` turns both a rule's filters and a
 * flight's properties into texts of the same form, and a rule fits when the flight has all of its
 * texts. The constructor files each rule under its first text alone; `rulesFor` looks up the
 * flight's texts and then checks the complete rule. The index is filled once, so rules that an
 * account gains later are found only by a new index.
 */
import type { AlertFilters } from '@/contract/alerts'
import { plainName } from '../world/flightIndex'
import type { AircraftClass, Flight } from '../world/types'
import type { Account, AlertRule } from './types'

interface UserRule {
  account: Account
  rule: AlertRule
}

const classNames: Partial<Record<AircraftClass, AlertFilters['aircraftClass']>> = {
  A: 'AIRLINE',
  B: 'BUSINESS',
  C: 'CARGO',
  G: 'GENERAL_AVIATION',
  M: 'MILITARY',
}

const nameOf = (key: string, value: string) => `${key} ${plainName(value)}`

/**
 * Keeps the texts of each flight object, so they are worked out once however many indexes ask. A
 * change to the same object afterwards goes unnoticed. The weak keys let an entry vanish with its
 * flight.
 */
const known = new WeakMap<Flight, string[]>()

/** Every filter that a flight meets, as one text each. */
function namesOf(flight: Flight): string[] {
  const found = known.get(flight)
  if (found) return found
  const { aircraft, leg } = flight
  const values: [keyof AlertFilters, string | undefined][] = [
    ['registration', aircraft?.registration],
    ['airline', leg.airline?.icao],
    ['flightNumber', leg.flightNumber?.iata],
    ['flightNumber', leg.flightNumber?.icao],
    ['flightNumber', leg.callsign],
    ['aircraftType', aircraft?.type.code],
    ['aircraftClass', classNames[leg.class] ?? 'OTHER'],
    ['originAirport', leg.origin?.icao],
    ['destinationAirport', leg.destination?.icao],
    ['airport', leg.origin?.icao],
    ['airport', leg.destination?.icao],
  ]
  const names = values.flatMap(([key, value]) => (value ? [nameOf(key, value)] : []))
  known.set(flight, names)
  return names
}

/** Finds the alert rules that a flight meets without trying them all: there are thousands of flights. */
export class RuleIndex {
  private readonly rules = new Map<string, (UserRule & { filters: string[] })[]>()

  constructor(accounts: Account[]) {
    for (const account of accounts)
      for (const rule of account.rules) {
        const filters = Object.entries(rule.filters).map(([key, value]) => nameOf(key, value))
        // One text is enough to file a rule: a flight that lacks it cannot meet the rule anyway.
        const [first = ''] = filters
        this.rules.set(first, [...(this.rules.get(first) ?? []), { account, rule, filters }])
      }
  }

  rulesFor(flight: Flight): UserRule[] {
    const names = namesOf(flight)
    // A rule for airline TAP and origin LPPT, filed under its airline, is found for a TAP flight
    // from EGLL as well; the filter then drops it, because that flight has no text for the origin
    // LPPT.
    return names
      .flatMap(name => this.rules.get(name) ?? [])
      .filter(({ filters }) => filters.every(filter => names.includes(filter)))
  }
}
