/*
 * Sets the global dayjs locale for each case, so that dateText takes its default language from
 * there, and sets it back to "en" for the tests that follow.
 */
import dayjs from 'dayjs'
import { dateText } from './dateText'
import './locale'

test.each([
  ['en', 'Jun 10, 2026', 'Wednesday, 10 June'],
  ['de', '10. Juni 2026', 'Mittwoch, 10. Juni'],
  ['ru', '10 июн. 2026 г.', 'среда, 10 июня'],
  ['ja', '2026年6月10日', '6月10日水曜日'],
])('dates in "%s" stand as the language writes them', (language, date, day) => {
  dayjs.locale(language)
  const late = dayjs.utc('2026-06-10T23:30:00Z') // already the next day further east
  expect([dateText(late, 'MMM D, YYYY'), dateText(late, 'dddd, D MMMM')]).toEqual([date, day])
  dayjs.locale('en')
})
