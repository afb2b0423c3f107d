/*
 * Checks the colour for pairs of clock times. Over midnight, 23:50 to 00:10 counts as 20 minutes
 * late and 00:10 to 23:58 as 12 early.
 */
import { onTimeColor } from './onTimeColor'

test.each([
  ['23:50', '00:10', 'status.green', 'status.yellow'],
  ['00:10', '23:58', 'status.green', 'status.green'],
  ['12:00', '12:04', 'status.neutral', 'status.green'],
  ['12:00', '12:05', 'status.neutral', 'status.yellow'],
  ['12:00', '12:00', 'status.red', 'status.red'],
  ['12:00', '--:--', 'status.blue', 'status.blue'],
] as const)('scheduled %s, estimated %s, %s: %s', (scheduled, estimated, status, color) => {
  expect(onTimeColor(scheduled, estimated, status)).toBe(color)
})
