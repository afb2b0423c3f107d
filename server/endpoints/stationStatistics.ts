/*
 * Produces the message counts of a receiver for three days, today and the current month, and lists
 * the aircraft it heard last. The counts follow from a rate hashed from seed and serial and from
 * the time elapsed, so they repeat for equal inputs and grow steadily during the day.
 */
import type { HeardFlight, Packets, PacketsOfDay, StationStatistics } from '@/contract/stations'
import { utcDay, utcStamp } from '../texts/utcTime'
import { hash } from '../world/hash'
import type { Ms, Receiver, World } from '../world/types'

const day = 86_400_000
const withoutStatistics = 'EXT-0043'

const stamp = (at: Ms) => `${utcStamp(at)}+00`

/** Messages received between two moments; a busy receiver gets about 40 a second. */
function packets(world: World, { online, serial }: Receiver, from: Ms, to: Ms): Packets {
  // Between 20 and 49 a second, and a fifth of that only if online is exactly false; undefined
  // counts as connected.
  const rate = (20 + (hash(world.seed, 'packets', serial) % 30)) * (online === false ? 0.2 : 1)
  const seconds = Math.max(0, to - from) / 1000
  const count = (perSecond: number) => Math.floor(seconds * perSecond)
  const aircraft = count(rate)
  const mlat = count(rate / 300)
  const uat = serial.startsWith('TR') ? count(rate / 40) : 0
  // At a rate of 40 over 100 seconds, without uat, this is 4000 + 13 + 0 + 3600 = 7613, or 4.19
  // MB.
  const all = aircraft + mlat + uat + count(rate * 0.9)
  return {
    acft_packets: aircraft,
    mlat_packets: mlat,
    uat_packets: uat,
    rpi_packets: all,
    position_packets: count(rate * 0.8),
    rpi_bytes: `${((all * 550) / 1e6).toFixed(2)} MB`,
  }
}

function lastFlights(world: World, receiver: Receiver, now: Ms) {
  return world
    .live(now)
    .filter(({ blocked, leg }) => !blocked && leg.callsign)
    .map(flight => ({ flight, position: world.position(flight, now) }))
    .filter(({ position }) => position && !position.onGround && world.hears(receiver, position))
    .sort((a, b) => b.position!.at - a.position!.at)
    .slice(0, 20)
    .map(
      ({ flight, position }): HeardFlight => ({
        hex: flight.aircraft?.modeS ?? '',
        callsign: flight.leg.callsign!,
        data_timestamp: stamp(position!.at),
      }),
    )
}

export function stationStatistics(world: World, receiver: Receiver, now: Ms): StationStatistics {
  if (receiver.serial === withoutStatistics) return { packets: [], lastFlights: [] }
  const today = Math.floor(now / day) * day
  // A date without a time is parsed as UTC, so the month begins at midnight UTC like the days.
  const month = Date.parse(`${new Date(now).toISOString().slice(0, 7)}-01`)
  // Oldest day first. The current day ends at now instead of the next midnight, so its counts
  // equal those under day.
  return {
    packets: [2, 1, 0].map(
      (age): PacketsOfDay => ({
        date: utcDay(today - age * day),
        ...packets(world, receiver, today - age * day, Math.min(now, today - (age - 1) * day)),
      }),
    ),
    day: { ...packets(world, receiver, today, now), data_timestamp: stamp(now) },
    month: { ...packets(world, receiver, month, now), data_timestamp: stamp(now) },
    lastFlights: lastFlights(world, receiver, now),
  }
}
