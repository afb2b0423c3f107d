/*
 * Answers questions about a single receiver: its profile, range, uptime and statistics.
 * stationRoute finds the receiver by the serial in the path and passes it to one of the record
 * functions with the world and the time. Range, uptime and partner stations are drawn from hashes
 * of seed and serial, so a receiver gets the same ones on every request without anything being
 * stored. A few fixed serials select other forms of answer inside those functions.
 */
import type {
  StationAirport,
  StationInfo,
  StationListRow,
  StationRange,
  StationUptime,
  SynchronisedStation,
} from '@/contract/stations'
import type { Position } from '@/contract/values'
import { notFound } from '../http/reply'
import { route } from '../http/route'
import { zoneAt } from '../texts/localTime'
import { utcDay, utcStamp } from '../texts/utcTime'
import { hash, share } from '../world/hash'
import { distance, placeAway } from '../world/sphere'
import type { Ms, Receiver, World } from '../world/types'
import { stationRank } from './stationRanks'
import { stationStatistics } from './stationStatistics'

const hour = 3_600_000
const day = 24 * hour

/** Older receivers answer in other forms, or lack a part. */
const oldPosition = 'PGA-0001'
const keyedRange = 'PP-0001'
const withoutRange = 'EXT-0044'
/** First connected three days ago. */
const newest = 'EXT-0042'

function stationInfo(world: World, receiver: Receiver, now: Ms): StationInfo {
  const { airport, city, country, countryName, lat, lon, online, radio, range, serial } = receiver
  const rank = stationRank(world, receiver, now)
  const zone = zoneAt(airport.zone, now)
  const place = { lat, lng: lon }
  // The place appears either under location, for the serial in oldPosition, or under coords for
  // the others. If online is undefined, so is status, which differs from being offline.
  return {
    sn: serial,
    online,
    max: range.max,
    avg: range.average,
    globalRank: rank.global,
    countryRank: rank.country,
    country: countryName,
    city,
    countryCode: country,
    timezone: { offset: zone.hours, tzns: zone.short },
    coords: serial === oldPosition ? undefined : place,
    location: serial === oldPosition ? place : undefined,
    nearbyAirports: world.nearestAirports(receiver, 5).map(
      ({ airport: near, meters }): StationAirport => ({
        icao: near.icao,
        iata: near.iata,
        name: near.name,
        fullName: near.fullName,
        countryCode: near.country,
        distance: Math.round(meters),
      }),
    ),
    mlat: synchronised(world, receiver),
    audio: radio !== undefined,
    MonitoredFacility: radio ?? '',
    status: online === undefined ? undefined : online ? 'online' : 'offline',
  }
}

/** The nearest receivers that locate aircraft together with this one: none, one or three. */
function synchronised(world: World, receiver: Receiver) {
  // The remainder picks the count, so 2 stands for three partners. Each receiver draws for itself:
  // being listed by another does not mean listing it in return.
  const count = [0, 1, 3][hash(world.seed, 'synchronised', receiver.serial) % 3]
  return world.receivers
    .filter(other => other !== receiver)
    .map(other => ({ other, away: Math.round(distance(receiver, other) * 10) / 10 }))
    .sort((a, b) => a.away - b.away)
    .slice(0, count)
    .map(
      ({ away, other }): SynchronisedStation => ({
        SN: other.serial,
        distance: away,
        address: `${other.city}, ${other.countryName}`,
        country_code: other.country,
        country: other.countryName,
      }),
    )
}

/** Farthest aircraft heard in each of 36 directions. */
function stationRange(world: World, { lat, lon, range, serial }: Receiver): StationRange {
  if (serial === withoutRange) return {}
  // One value per sector of 30 degrees. The remainder makes index 36 fall back on sector 0, so the
  // last sector blends into the first without a jump.
  const reach = (index: number) => share(world.seed, 'range', serial, Math.floor(index / 3) % 12)
  // Blends the values of two neighbouring sectors: index 4 lies at 40 degrees and takes two thirds
  // of sector 1 and one third of sector 2. A part of 0 gives the average range, 1 the maximum.
  const points = Array.from({ length: 36 }, (_, index) => {
    const between = (index % 3) / 3
    const part = reach(index) * (1 - between) + reach(index + 3) * between
    return placeAway({ lat, lon }, index * 10, range.average + (range.max - range.average) * part)
  })
  if (serial === keyedRange)
    return {
      coords: Object.fromEntries(points.map((point, index) => [index, { lat: point.lat, lng: point.lon }])),
    }
  // A GeoJSON ring has to end on its first point, so 36 points make 37 positions, with longitude
  // before latitude.
  const ring = [...points, points[0]!].map((point): Position => [point.lon, point.lat])
  return { coords: { type: 'Feature', geometry: { type: 'Polygon', coordinates: [ring] } } }
}

function hourState(world: World, { online, serial }: Receiver, at: Ms, now: Ms) {
  // A receiver that is offline now shows state 2 for the last five hours, in agreement with
  // last_connected in stationUptime.
  if (at > now - 5 * hour && online === false) return 2
  // The loop steps from midnight in whole hours, so at / hour is a whole number and a past hour
  // keeps its state between requests.
  const chance = share(world.seed, 'uptime', serial, at / hour)
  return chance < 0.01 ? 0 : chance < 0.03 ? 2 : 1
}

function stationUptime(world: World, receiver: Receiver, now: Ms): StationUptime {
  // Midnight UTC six days ago, so the answer covers seven days including today.
  const start = (Math.floor(now / day) - 6) * day
  // Either 3 or 700 to 1599 days, with the first connection at 10:00 UTC of that day.
  const age = receiver.serial === newest ? 3 : 700 + (hash(world.seed, 'connected', receiver.serial) % 900)
  const connected = Math.floor(now / day) * day - age * day + 10 * hour
  const days: StationUptime['days'] = {}
  let [online, known] = [0, 0]
  for (let at = start; at <= now; at += hour) {
    const date = utcDay(at)
    days[date] ??= {}
    // Hours before the first connection are left out of the day and of the uptime, but the day
    // itself is already entered. For the newest receiver the first three days stay empty and the
    // fourth starts at hour 10.
    if (at < connected) continue
    const state = hourState(world, receiver, at, now)
    days[date][new Date(at).getUTCHours()] = state
    known += 1
    if (state === 1) online += 1
  }
  // A percentage with one decimal: 165 of 168 hours give 98.2. known is at least 63, as even the
  // newest receiver connected three days ago, so the division is never by zero.
  return {
    days,
    uptime: Math.round((online / known) * 1000) / 10,
    first_connected: utcStamp(connected),
    last_connected: utcStamp(receiver.online === false ? now - 5 * hour : now - 120_000),
  }
}

const stationRoute = <P extends string>(
  path: P,
  record: (world: World, receiver: Receiver, now: Ms) => unknown,
) =>
  route({
    method: 'GET',
    host: 'site',
    path,
    // The type of a general path does not show its parameters, hence the cast; every path given to
    // stationRoute has to contain :sn.
    answer({ now, path, world }) {
      const receiver = world.receiver((path as { sn: string }).sn)
      return receiver ? record(world, receiver, now) : notFound()
    },
  })

export const stationRoutes = [
  stationRoute('/stations/range/:sn', stationRange),
  stationRoute('/stations/getStationUptime/:sn', stationUptime),
  route({ method: 'GET', host: 'site', path: '/stations/load-more', answer: (): StationListRow[] => [] }),
  stationRoute('/stations/:sn/info', stationInfo),
  stationRoute('/stations/:sn/statistics', stationStatistics),
]
