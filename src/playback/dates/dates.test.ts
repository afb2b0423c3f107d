/*
 * Checks which days, months and years the limits leave open, and how a box changes when a day or a
 * time is picked. Date texts are compared whole, so the results hang on the minute as much as on
 * the day.
 */
import { isRange, makeBox, pickDay, pickTime } from './dateBox'
import { checkSelectMonthDisabled, getFormatted, getMonthDays, validYear } from './dates'

const limits = { minimumDate: '2026/01/30 10:00', maximumDate: '2027/01/30 10:00' }
const openDays = (text: string) =>
  getMonthDays(text, limits).flatMap(entry => (entry && !entry.disabled ? entry.day : []))

test('the month begins on its weekday, and its days end with the range at the time of day on show', () => {
  // August 2026 begins on a Saturday, so six empty entries, 0 to 5, come before day 1.
  expect(getMonthDays('2026/08/10 12:00', limits).slice(5, 8)).toMatchObject([null, { day: 1 }, { day: 2 }])
  expect(openDays('2026/01/05 10:00')).toEqual([30, 31])
  // At 09:59 the 30th falls a minute before the minimum, and only the 31st is left.
  expect(openDays('2026/01/05 09:59')).toEqual([31])
  expect(openDays('2027/01/05 10:01').at(-1)).toBe(29)
})

test('only months and years within the range can be chosen', () => {
  const open = (text: string) =>
    [...Array(12).keys()].filter(month => !checkSelectMonthDisabled(text, month, limits))
  // January stays open for its last two days. The check starts from the 1st, so the 31st does no
  // harm in shorter months.
  expect(open('2026/05/31 12:00')).toEqual([0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11])
  expect(
    checkSelectMonthDisabled('2026/05/31 12:00', 0, { ...limits, minimumDate: '2026/02/01 00:00' }),
  ).toBe(true)
  expect(open('2027/01/01 12:00')).toEqual([0])
  // 15 June 2027 lies past the maximum, which takes its place.
  expect(validYear('2026/06/15 12:00', 2027, limits)).toBe(limits.maximumDate)
  expect(validYear('2027/01/29 12:00', 2026, limits)).toBe(limits.minimumDate)
})

test('a picked day keeps the time on show, another time keeps the picked day', () => {
  // Month 5 is June, as `Date.UTC` counts months from 0.
  const box = makeBox(Date.UTC(2026, 5, 10, 14, 5))
  const picked = pickDay(box, '2026/06/03 14:05')
  expect(getFormatted(picked.value)).toBe('2026/06/03 14:05')
  // Another month alone changes nothing but the calendar.
  const later = pickTime({ ...picked, activeDate: '2026/05/10 14:05' }, 7, 0)
  expect(getFormatted(later.value)).toBe('2026/06/03 07:00')
  expect(getFormatted(pickTime(box, 7, 0).value)).toBe('2026/06/10 07:00')
})

test('a range has at least a minute', () => {
  expect([isRange(0, 60_000), isRange(0, 59_999), isRange(1, 0)]).toEqual([true, false, false])
})
