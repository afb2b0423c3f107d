/*
 * Builds the record that a server starts from when it has no accounts file yet, and again at a
 * reset without one. Fleets, rules and inbox are partly picked from the given world, and dates
 * follow its clock, so they fit the flights that it has. The helper user fills each account's gaps
 * through newAccount, and the fixed lists further down are shared between accounts and calls. For
 * that reason firstAccounts copies every account at the end, where it also hands out the final
 * ids.
 */
import type { FilterPreset, FilterSet } from '@/contract/filterSets'
import { utcDay } from '../texts/utcTime'
import type { World } from '../world/types'
import { type FlightEvent, makeAlert, type StoredAlert } from './alertTexts'
import { newAccount } from './newAccount'
import { hashPasswordWith } from './passwords'
import type { Account, AlertRule, Remembered, StoredBookmark } from './types'

/**
 * All the first users share it, as they share one hash.
 */
const password = 'flyhigh1'
const hour = 3_600_000

/**
 * Kept across calls, so that a reset need not hash again. The password is fixed, so the hash
 * cannot become outdated.
 */
let passwordHash: string | undefined

/** The users that every new server knows: one for each thing that the app has to show. */
export function firstAccounts(world: World): Remembered {
  passwordHash ??= hashPasswordWith(password, 'tovren')
  const accounts = [
    user('Ana Reis', 'ana@tovren.test', {
      memberSince: '2021-03-04',
      fleet: [
        {
          registration: 'CS-TNX',
          faaBlocked: false,
          blocked: false,
          satelliteTracking: true,
          removed: false,
        },
        {
          registration: 'CS-TUA',
          faaBlocked: false,
          blocked: false,
          satelliteTracking: false,
          removed: false,
        },
        {
          registration: 'G-BLKD',
          faaBlocked: true,
          blocked: true,
          blockedRenewal: `${new Date(world.clock.now()).getUTCFullYear()}-12-31`,
          removed: false,
        },
        {
          registration: 'CS-NONE',
          faaBlocked: false,
          blocked: false,
          satelliteTracking: false,
          removed: false,
        },
      ],
      bookmarks: anasBookmarks,
      presets: presets.slice(0, 2),
      rules: anasRules,
      inbox: firstInbox(world),
      missed: { [utcDay(world.clock.now() - 24 * hour)]: 3 },
    }),
    user('Alex Morgan', 'admin@tovren.test', {
      fleet: fleetOf(world, 'DLH', 3).map(aircraft => ({ ...aircraft, custom: true })),
    }),
    user('Kim Larsen', 'kim@debug.tovren.test', {}),
    user('Olga Weber', 'owner@tovren.test', {
      ownerToken: 'qz-owner-1',
      stations: [{ serial: 'TR1001' }, { serial: 'TR1042' }, { serial: 'EXT-0042', isNew: true }],
    }),
    user('Femi Okoro', 'full@tovren.test', {
      presets,
      rules: manyRules(world),
      fleet: fleetOf(world, 'BAW', 10),
    }),
    user('Lena Vogt', 'lena@tovren.test', {
      locale: 'de',
      designator: 'icao',
      fleet: fleetOf(world, 'SWR', 3).map((aircraft, index) => ({ ...aircraft, removed: index === 2 })),
    }),
    user('Noor Haddad', 'new@tovren.test', {}),
  ]
  // Ids follow the order of the list, from u-1001 for the first to u-1007 for the seventh; a user
  // inserted in between shifts those after it. nextId continues with 1101, so lastId must stay
  // above every number given out here.
  return {
    // Copied, since users change what they own.
    accounts: accounts.map((account, index) => ({ ...structuredClone(account), uuid: `u-${1001 + index}` })),
    messages: [],
    lastId: 1100,
  }
}

/**
 * What `more` holds comes last and wins, as with Ana's memberSince. The empty uuid is replaced in
 * firstAccounts, which must also have set passwordHash before it calls this.
 */
const user = (name: string, email: string, more: Partial<Account>) =>
  newAccount({ name, email, passwordHash, uuid: '', memberSince: '2022-09-12', ...more })

/**
 * Takes the first matches in the world's own order, and fewer than `count` when the airline has
 * fewer aircraft. Only the registration is kept.
 */
const fleetOf = ({ aircraft }: World, airline: string, count: number) =>
  aircraft
    .filter(each => each.airline?.icao === airline)
    .slice(0, count)
    .map(({ registration }) => ({ registration }))

/**
 * A station is stored in two shapes, as plain text in 20 and as an object with `sn` in 21, so
 * whatever reads bookmarks has to cope with both.
 */
const anasBookmarks: StoredBookmark[] = [
  { id: 17, type: 'airport', params: 'LPPT', label: 'LPPT' },
  { id: 18, type: 'registration', params: 'CS-TNX', label: 'CS-TNX' },
  { id: 19, type: 'airline', params: 'TAP', label: 'TAP Air Portugal' },
  { id: 20, type: 'station', params: 'EXT-0042', label: 'EXT-0042' },
  { id: 21, type: 'station', params: { sn: 'EXT-0007' }, label: 'EXT-0007' },
  // Closed since it was saved: nothing is known of it any more.
  { id: 22, type: 'airport', params: 'LPAX', label: 'Old airfield' },
  { id: 23, type: 'map', params: { center: [-9.14, 38.72], zoom: 9 }, label: 'Home' },
]

/**
 * The order matters: Ana gets the first two, while Femi gets the whole list.
 */
const namedFilters: [name: string, filters: FilterPreset][] = [
  ['Heavies', [{ 'aircraft-model': 'A388,B748' }, { 'altitude-from': 10_000 }]],
  ['Late or diverted', [{ delayed: true }, { diverted: true }]],
  ['Cargo', [{ 'aircraft-classes': ['C'] }]],
  ['Lisbon', [{ airport: 'LIS' }]],
  ['TAP', [{ airline: 'TAP' }]],
  ['Helicopters', [{ 'aircraft-classes': ['H'] }]],
  ['Emergencies', [{ squawk: '7500,7600,7700' }]],
  ['Low and slow', [{ 'altitude-to': 5000 }, { 'speed-to': 200 }]],
  ['Long haul', [{ 'duration-from': 8 }]],
  ['Lisbon to London', [{ route: 'LIS-LHR' }]],
]
/**
 * Ids follow the position, from 31 for "Heavies" to 40 for "Lisbon to London". A new entry belongs
 * at the end if the others are to keep theirs.
 */
const presets = namedFilters.map(([name, filters], index): FilterSet => ({ id: 31 + index, name, filters }))

/**
 * The empty eventTypes ask for every event, so a rule meant for a few has to name them.
 */
const rule = (id: string, more: Partial<AlertRule>): AlertRule => ({
  id,
  eventTypes: [],
  filters: {},
  parameters: {},
  sendEmail: false,
  singleUse: false,
  ...more,
})

/**
 * Each rule with UPDATED sets the values of one limit only, so just that limit can set it off:
 * minutes in r-51, nautical miles in r-52, an area in r-53. The squawk codes of r-51 hold back
 * emergencies other than 7600.
 */
const anasRules: AlertRule[] = [
  rule('r-51', {
    eventTypes: ['LANDED', 'SQUAWK_CHANGED', 'UPDATED'],
    filters: { airline: 'TAP', destinationAirport: 'EGLL' },
    parameters: { squawkCodes: [7600], minutesToDestination: 30 },
    sendEmail: true,
  }),
  rule('r-52', {
    eventTypes: ['UPDATED'],
    filters: { registration: 'CS-TNX' },
    parameters: { distanceToDestination: 50 },
  }),
  rule('r-53', {
    eventTypes: ['UPDATED'],
    filters: { aircraftClass: 'MILITARY' },
    parameters: { latitude1: 39.2, longitude1: -9.6, latitude2: 38.3, longitude2: -8.6 },
  }),
]

/** As many rules as an account can have. */
const manyRules = ({ airports }: World) =>
  airports
    .filter(({ size }) => size === 'l')
    .slice(0, 100)
    .map(({ icao }, index) =>
      rule(`r-${201 + index}`, { eventTypes: ['DIVERTED'], filters: { destinationAirport: icao } }),
    )

/** Six alerts of different kinds from the last hours. */
function firstInbox(world: World): StoredAlert[] {
  const now = world.clock.now()
  // Only flights that have already arrived, so that no alert in the inbox lies in the future.
  const landed = world
    .flights({ airline: 'TAP' }, now - 12 * hour, now)
    .filter(({ canceled, real }) => !canceled && real.arrival < now)
  // The minutes are fixed and counted back from the real landing. They do not follow the flight's
  // own takeoff, which may have been at another time.
  const events: [event: FlightEvent, minutesBeforeLanding: number][] = [
    [{ type: 'TAKEOFF' }, 90],
    [{ type: 'DEPARTURE_TIME_CHANGE' }, 160],
    [{ type: 'SQUAWK_CHANGED', squawk: 7600 }, 40],
    [{ type: 'UPDATED', limit: 'minutes' }, 30],
    [{ type: 'LANDING' }, 10],
    [{ type: 'LANDED' }, 0],
  ]
  // Sorted by time at the end, oldest first, because Accounts.receive appends new alerts and cuts
  // old ones off the front.
  return events
    .flatMap(([event, minutes], index) => {
      // Spreads the events evenly over the flights. With 3 flights the six events take 0, 0, 1, 1,
      // 2, 2; with none the lookup gives undefined and the event is left out.
      const flight = landed[Math.floor((index / events.length) * landed.length)]
      const at = flight && flight.real.landing - minutes * 60_000
      // The limit is passed for every event, but makeAlert keeps it only for the one about
      // minutes.
      return flight ? [makeAlert(flight, event, at!, { minutesToDestination: 30 })] : []
    })
    .sort((a, b) => (a.event_timestamp < b.event_timestamp ? -1 : 1))
}
