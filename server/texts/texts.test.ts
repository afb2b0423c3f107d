/** @jest-environment node */
import { age, ago, duration, relative } from './duration'
import type { Language } from './language'
import { clockText, dayText, shortDay, zoneAt } from './localTime'

const minute = 60_000
/**
 * Date.UTC counts months from 0, so this is Monday, 6 January 2025, 12:00 UTC.
 */
const noon = Date.UTC(2025, 0, 6, 12)

// For 26 h 59 min the parts are 1 day, 26 % 24 = 2 hours and no minutes, since a full day sets
// these to 0; the hour is not rounded up. For 0 only the last part is kept, which gives "0m".
test.each<[number, Language, string]>([
  [0, 'en', '0m'],
  [44 * minute, 'en', '44m'],
  [93 * minute, 'en', '1h 33m'],
  [120 * minute, 'en', '2h'],
  [26 * 60 * minute + 59 * minute, 'en', '1d 2h'],
  [93 * minute, 'ja', '1時間 33分'],
])('%d ms are in "%s" "%s"', (ms, language, text) => expect(duration(ms, language)).toBe(text))

// 39.5 seconds round up to 40, exactly 0 takes the text for now, and five minutes past is beyond
// the full minute from which the past text applies.
test.each<[number, Language, string]>([
  [44 * minute, 'en', 'Landing in 44m'],
  [39_500, 'en', 'In 40 seconds'],
  [0, 'en', 'Landed'],
  [-5 * minute, 'en', 'Landed 5m ago'],
  [44 * minute, 'de', 'Landet in 44m'],
  [-5 * minute, 'fr', 'Atterri il y a 5m'],
])('an event %d ms ahead is told in "%s" as "%s"', (left, language, text) => {
  const texts = { ahead: 'LANDING_IN_time', now: 'landed', past: 'LANDED_time_AGO' } as const
  expect(relative(left, texts, language)).toBe(text)
})

test('past times and ages use one unit, whose word fits its number', () => {
  const texts = [9000, 60_000, 7_300_000].map(past => ago(past, 'en'))
  expect(texts).toEqual(['9 seconds ago', '1 minute ago', '2 hours ago'])
  // Russian has different word forms after 1, 5 and 21. The ages come to 1, 60 and 252 whole
  // months, and from 12 months on they are told in years.
  expect(['2024-12-01', '2020-01-01', '2004-01-01'].map(day => age(Date.parse(day), noon, 'ru'))).toEqual([
    '1 месяц',
    '5 лет',
    '21 год',
  ])
})

// Two rows cross midnight: 12:00 plus 13 hours is 01:00 on Tuesday in Apia, and 03:00 minus 5
// hours is 22:00 on Sunday in New York.
test.each([
  ['Europe/London', noon, 0, 'GMT', '12:00', 'Mon, 06 Jan 2025'],
  ['Europe/London', Date.UTC(2025, 6, 6, 12), 1, 'BST', '13:00', 'Sun, 06 Jul 2025'],
  ['Asia/Kathmandu', noon, 5.75, 'NPT', '17:45', 'Mon, 06 Jan 2025'],
  ['Europe/Dublin', Date.UTC(2025, 6, 6, 12), 1, 'IST', '13:00', 'Sun, 06 Jul 2025'],
  ['Pacific/Apia', noon, 13, '+13', '01:00', 'Tue, 07 Jan 2025'],
  ['America/New_York', Date.UTC(2025, 0, 6, 3), -5, 'EST', '22:00', 'Sun, 05 Jan 2025'],
])('%s at %d', (zone, at, hours, short, clock, day) => {
  expect(zoneAt(zone, at)).toMatchObject({ hours, short })
  expect([clockText(at, zone), dayText(at, zone, 'en')]).toEqual([clock, day])
})

test('days stand as the language writes them', () => {
  const days = (['en', 'es', 'ko'] as const).map(language => shortDay(noon, 'UTC', language))
  expect([...days, dayText(noon, 'UTC', 'de')]).toEqual(['6 Jan', '6 ene', '1월 6일', 'Mo., 6. Jan. 2025'])
})
