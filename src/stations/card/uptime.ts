/*
 * Loads a station's uptime and turns it into 24 statuses for each day. A told hour keeps its
 * status, and the others are worked out from the time of connection and the clock, all in UTC.
 */
import { httpClient } from '@/api/http/httpClient'
import { url } from '@/api/http/url'
import type { StationUptime } from '@/contract/stations'

export async function ajaxStationUptime(sn: string): Promise<StationUptime> {
  const { data } = await httpClient.get<Partial<StationUptime>>(url.station.uptime + encodeURIComponent(sn), {
    params: { isMobile: true },
  })
  const { days, ...others } = data
  // Days are the one part that uptimeDays cannot do without.
  if (!days) throw new Error('No uptime')
  return { days, ...others }
}

export type HourStatus = 'noData' | 'online' | 'offline' | 'before' | 'empty'

const MINUTE = 60_000
const HOUR = 60 * MINUTE
const told: Record<string, HourStatus> = { 0: 'noData', 1: 'online', 2: 'offline' }
/**
 * "2025-01-06 05:30:00" becomes "2025-01-06T05:30:00Z". Without the Z it would be read as local
 * time.
 */
const utc = (stamp: string) => Date.parse(`${stamp.replace(' ', 'T')}Z`)

/** The hours of each day. After the last known one a day that is under way ends with a rounded edge. */
export function uptimeDays({ days, first_connected, last_connected }: StationUptime, now: number) {
  const stamp = first_connected || last_connected
  // Without a stamp no hour lies before the connection.
  const connected = stamp ? utc(stamp) : Number.NEGATIVE_INFINITY
  const dates = Object.keys(days)
  return dates.map((date, index) => {
    const midnight = utc(`${date} 00:00:00`)
    const minutesSince = (hour: number) => Math.floor((now - midnight - hour * HOUR) / MINUTE)

    function statusOf(hour: number): HourStatus {
      const status = told[String(days[date]![hour])]
      if (status) return status
      if (midnight + hour * HOUR < connected) return 'before'
      // Counted from the start of the hour, with five minutes of grace after its end. At 10:06
      // hour 9 began 66 minutes ago and is offline; at 10:00 it is 60 and still empty.
      return minutesSince(hour) > 65 ? 'offline' : 'empty'
    }
    const hours = Array.from({ length: 24 }, (_, hour) => statusOf(hour))
    const isUnderWay = index === dates.length - 1
    // Finds the first recent hour with an empty one after it. At 09:59 hour 8 began 119 minutes
    // ago and hour 9 is empty, so the row ends at 8. Hour 23 has no next one, which counts as
    // empty.
    const last = hours.findIndex(
      (_, hour) => minutesSince(hour) < 120 && (hours[hour + 1] ?? 'empty') === 'empty',
    )
    const end = isUnderWay && last !== -1 ? last : 23
    return { date, hours, end }
  })
}
