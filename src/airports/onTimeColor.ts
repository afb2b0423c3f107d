import type { StatusColor } from '@/history/flightStatus'

const DAY = 24 * 60

function minutesOf(clock: string): number | undefined {
  const [, hours, minutes] = /^(\d{1,2}):(\d{2})$/.exec(clock) ?? []
  const isTime = Number(hours) < 24 && Number(minutes) < 60
  return isTime ? Number(hours) * 60 + Number(minutes) : undefined
}

/** The colour that tells whether a flight is on time. Its times stand as "HH:mm". */
export function onTimeColor(
  scheduled: string,
  estimated: string,
  statusColor: StatusColor = 'status.neutral',
): StatusColor {
  const from = minutesOf(scheduled)
  const to = minutesOf(estimated)
  if (statusColor === 'status.red' || from === undefined || to === undefined) return statusColor
  let delay = to - from
  // One of the times lies on the other side of midnight.
  if (delay > DAY / 2) delay -= DAY
  else if (delay < -DAY / 2) delay += DAY
  return delay < 5 ? 'status.green' : 'status.yellow'
}
