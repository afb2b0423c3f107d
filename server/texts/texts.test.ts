/** @jest-environment node */
import { ago, duration, relative } from './duration'
import { clockText, dayText, shortDay, zoneAt } from './localTime'

const minute = 60_000
const noon = Date.UTC(2025, 0, 6, 12)

test.each([
  [44 * minute, '44m'],
  [93 * minute, '1h 33m'],
  [120 * minute, '2h'],
  [26 * 60 * minute + 59 * minute, '1d 2h'],
])('%d ms are "%s"', (ms, text) => expect(duration(ms)).toBe(text))

test.each([
  [44 * minute, 'Landing in 44m'],
  [39_500, 'In 40 seconds'],
  [0, 'Landed just now'],
  [-59_000, 'Landed just now'],
  [-5 * minute, 'Landed 5m ago'],
])('an event %d ms ahead is told as "%s"', (left, text) => {
  expect(relative(left, 'Landing', 'Landed')).toBe(text)
})

test('past times use one unit', () => {
  expect([9000, 60_000, 7_300_000].map(ago)).toEqual(['9 seconds ago', '1 minute ago', '2 hours ago'])
})

test.each([
  ['Europe/London', noon, 0, 'GMT', '12:00', 'Mon, 06 Jan 2025'],
  ['Europe/London', Date.UTC(2025, 6, 6, 12), 1, 'BST', '13:00', 'Sun, 06 Jul 2025'],
  ['Asia/Kathmandu', noon, 5.75, 'NPT', '17:45', 'Mon, 06 Jan 2025'],
  ['Europe/Dublin', Date.UTC(2025, 6, 6, 12), 1, 'IST', '13:00', 'Sun, 06 Jul 2025'],
  ['Pacific/Apia', noon, 13, '+13', '01:00', 'Tue, 07 Jan 2025'],
  ['America/New_York', Date.UTC(2025, 0, 6, 3), -5, 'EST', '22:00', 'Sun, 05 Jan 2025'],
])('%s at %d', (zone, at, hours, short, clock, day) => {
  expect(zoneAt(zone, at)).toMatchObject({ hours, short })
  expect([clockText(at, zone), dayText(at, zone)]).toEqual([clock, day])
})

test('the short day has two words', () => expect(shortDay(noon)).toBe('6 Jan'))
