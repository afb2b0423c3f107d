/*
 * Shows and replaces the fleet of an account and suggests aircraft to add to it. The stored fleet
 * holds only what was sent for each aircraft; `fleetRow` looks up the current flight anew at each
 * request. Saving replaces the whole list, after registrations are put in one form and doubles are
 * removed.
 */
import type { RegistrationRow } from '@/contract/aircraft'
import type { FleetAircraft, FleetRecord } from '@/contract/fleet'
import type { Suggestions } from '@/contract/search'
import { flag, list, optional, type Reader, record, text, wholeNumber, withDefault } from '../http/input'
import { accountRoute } from '../http/route'
import type { Asked } from '../texts/asked'
import { refused, success } from './outcomes'
import { flightRow } from './records/flightRow'
import { registrationRow } from './records/registrationRow'
import { findAircraft } from './search'

/** The current flight of an aircraft; fewer than three keys say "No data" or "Blocked". */
function fleetRow(asked: Asked, { registration }: FleetAircraft): FleetRecord {
  const { now, world } = asked
  const aircraft = world.aircraftOf(registration)
  if (aircraft?.blocked) return { acr: registration, bl: true }
  // An aircraft that the world does not know has no flight either and ends as a row with `acr`
  // alone.
  const flight = aircraft && world.currentFlight({ registration }, now)
  // `acr` and `id` come after the spread so that they win over fields of the same name in the row.
  return flight
    ? { ...flightRow(asked, flight), acr: aircraft.registration, id: flight.fid }
    : { acr: registration }
}

/**
 * Only the registration is required.
 */
const aircraftReader = record({
  registration: text,
  faaBlocked: optional(flag),
  blocked: optional(flag),
  blockedRenewal: optional(text),
  satelliteTracking: optional(flag),
  removed: optional(flag),
  custom: optional(flag),
})

/** An empty fleet comes as an empty record. */
const fleetReader: Reader<FleetAircraft[]> = {
  // `{}` is read as `[]`. Null and undefined are passed on as they are, since `Object.keys` would
  // throw on them.
  read: (value, name) =>
    list(aircraftReader).read(value && Object.keys(value).length === 0 ? [] : value, name),
}

export const fleetRoutes = [
  accountRoute({
    method: 'GET',
    host: 'site',
    path: '/fleet-tracker/get',
    query: { batch: withDefault(wholeNumber, 0), manager: flag, t: optional(wholeNumber) },
    answer(request) {
      const { account, now, query } = request
      const { fleet } = account
      // The manager gets the stored entries, without flights.
      if (query.manager) return fleet
      // Batch 0 is the whole fleet, batch k its k-th aircraft.
      const batch = query.batch === 0 ? fleet : fleet.slice(query.batch - 1, query.batch)
      // For batch 3 the slice is (2, 3), one aircraft; a batch past the end gives an empty list. A
      // given `t` takes the place of now for the rows.
      return batch.map(aircraft => fleetRow({ ...request, now: query.t ?? now }, aircraft))
    },
  }),
  accountRoute({
    method: 'POST',
    host: 'site',
    path: '/fleet-tracker/app-save',
    body: record({ fleet: fleetReader }),
    answer({ account, accounts, body }) {
      // The stored fleet decides, not the sent one: a single `custom` aircraft in it blocks the
      // change.
      if (account.fleet.some(({ custom }) => custom)) return refused('This fleet is managed by Tovren.')
      // Done before the search for doubles, so that " ab-cde" and "AB-CDE" count as the same
      // aircraft.
      const fleet = body.fleet.map(aircraft => ({
        ...aircraft,
        registration: aircraft.registration.trim().toUpperCase(),
      }))
      // Empty registrations go, and of equal ones only the first stays, with its flags.
      account.fleet = fleet.filter(
        ({ registration }, index) =>
          registration && fleet.findIndex(other => other.registration === registration) === index,
      )
      accounts.save()
      return success
    },
  }),
  accountRoute({
    method: 'GET',
    host: 'site',
    path: '/fleet-tracker/search/:text',
    // Ten suggestions at most, in the order that `findAircraft` gives.
    answer: (request): Suggestions<RegistrationRow> => ({
      data: findAircraft(request, request.path.text)
        .slice(0, 10)
        .map(aircraft => registrationRow(request, aircraft)),
    }),
  }),
]
