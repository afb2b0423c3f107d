/*
 * Checks which valid time of a layer is chosen, and when the choice moves on, under a fake clock.
 * The tests set the meta of the shared catalogue entry for wind, let updateSelectedDateTime
 * choose, and read the result through shownTime.
 */
import { clearSelectedDateTimeTimeout, shownTime, updateSelectedDateTime } from './validTimes'
import { weatherLayerCatalog } from './weatherLayerCatalog'

const at = (hour: string) => `2026-06-10T${hour}:00Z`
beforeEach(() => jest.useFakeTimers())
// A choice that has a successor leaves a timer, which would reach into the next test.
afterEach(() => clearSelectedDateTimeTimeout('wind'))

test.each([
  ['before all', '05:00', '06:00'],
  ['nearer to the one before', '07:00', '06:00'],
  ['as far from both', '07:30', '06:00'],
  ['nearer to the one after', '08:00', '09:00'],
  ['after all', '20:00', '12:00'],
])('the valid time nearest to now is shown: %s', (_, now, shown) => {
  jest.setSystemTime(new Date(at(now)))
  weatherLayerCatalog.wind.meta = { valid_times: [at('06:00'), at('09:00'), at('12:00')] }
  updateSelectedDateTime('wind')
  expect(shownTime('wind')).toBe(at(shown))
})

test('the time moves on by itself until the last one', () => {
  jest.setSystemTime(new Date(at('07:00')))
  weatherLayerCatalog.wind.meta = { valid_times: [at('06:00'), at('09:00'), at('12:00')] }
  updateSelectedDateTime('wind')
  // The timer waits from 06:00 to 09:00, three hours, so it fires at 10:00, where 09:00 is
  // nearest.
  jest.advanceTimersByTime(3 * 3_600_000)
  expect(shownTime('wind')).toBe(at('09:00'))
  jest.advanceTimersByTime(3 * 3_600_000)
  expect(shownTime('wind')).toBe(at('12:00'))
  expect(jest.getTimerCount()).toBe(0)
})

test('a layer without valid times shows the time of its product, one with an empty list none', () => {
  weatherLayerCatalog.wind.meta = { time: at('06:00') }
  updateSelectedDateTime('wind')
  expect(shownTime('wind')).toBe(at('06:00'))
  // Math.min of nothing is Infinity, so the index becomes -1.
  weatherLayerCatalog.wind.meta.valid_times = []
  updateSelectedDateTime('wind')
  expect(shownTime('wind')).toBeUndefined()
})
