/*
 * Checks how uptimeDays reads the hours of a day under way, at several times and with or without a
 * first connection.
 */
import { uptimeDays } from './uptime'

const signs = { noData: '?', online: '+', offline: '-', before: '.', empty: ' ' }
const date = '2025-01-06'

test.each([
  ['10:06', undefined, '+++++++++', '+++++++++-', 9], // silence counts once the hour is over
  ['10:00', undefined, '+++++++++', '+++++++++', 9],
  ['09:59', undefined, '++++++?+-', '++++++?+-', 8],
  ['09:59', '05:30', '      +++', '......+++', 8],
  ['09:59', '05:30', '    +', '....+.---', 8],
])('at %s, connected at %s, the hours told as "%s" read "%s"', (time, since, told, expected, end) => {
  // The place of a sign in "?+-" is the number the server would send: 0, 1 or 2. A space gives -1,
  // which stands for no known status.
  const hours = Object.fromEntries([...told].map((sign, hour) => [hour, '?+-'.indexOf(sign)]))
  const uptime = {
    days: { '2025-01-05': {}, [date]: hours },
    first_connected: since && `${date} ${since}:00`,
  }
  const days = uptimeDays(uptime, Date.parse(`${date}T${time}:00Z`))
  expect(
    days[1]!.hours
      .map(status => signs[status])
      .join('')
      .trimEnd(),
  ).toBe(expected)
  // The earlier day has no told hours and still ends at 23.
  expect(days.map(day => day.end)).toEqual([23, end])
})
