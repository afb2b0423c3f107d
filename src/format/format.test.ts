/*
 * Pins the exact texts that the formatters give, units and rounding included. Most tests are
 * tables whose rows hold an input or a finished result beside what is expected. The texts are the
 * English ones, so the tests also depend on the language that the test setup yields.
 */
import { formatHeading, formatNumber, formatSeconds } from './numbers'
import { formattedOffset } from './offset'
import type { Units } from './unitChoice'
import { formatAltitude, formatDesignator, formatDistance, formatSpeed, formatVerticalSpeed } from './units'
import {
  renderCloudBase,
  renderPressure,
  renderTemp,
  renderVisibility,
  renderWindDirection,
  renderWindSpeed,
} from './weather'

// The results are worked out while the table is built, so a formatter that throws fails the whole
// file and not just its row. Missing values, zeros and limits stand beside ordinary ones: 1000
// stays a number because only larger values are shortened.
test.each([
  [formatAltitude(100), '100 ft'],
  [formatAltitude(100, 'm', undefined, 2), '30.00 m'],
  [formatAltitude(0), '0 ft'],
  [formatAltitude(undefined, 'ft', '-'), '- ft'],
  [formatAltitude(undefined), undefined],
  [formatDistance(100, 'NM'), '54.00 NM'],
  [formatDistance(12.3456, 'km', undefined, 0), '12 km'],
  [formatSpeed(450, 'km/h'), '833 km/h'],
  [formatVerticalSpeed(-600, 'm'), '-3.05 m/s'],
  [formatVerticalSpeed(0, 'm'), '0 m/s'],
  [formatHeading(5), '005°'],
  [formatHeading(359.6), '360°'],
  [formatHeading(0), undefined],
  [formatNumber(1500), '1.5k'],
  [formatNumber(1000), 1000],
  [[45, 150, 3600, 90_000, 2_592_000, 31_536_000].map(formatSeconds).join(), '45s,2m,1h 0m,1d,1m,1y'],
])('formatted value %#: %p', (actual, expected) => {
  expect(actual).toBe(expected)
})

// An empty code counts as missing: with "icao" the last row falls back to XY101, which then is not
// repeated as the secondary.
test.each([
  ['XYZ101', 'XY101', 'iata', 'XY101', 'XYZ101'],
  ['XYZ101', undefined, 'iata', 'XYZ101', undefined],
  ['XYZ101', 'XY101', 'icao', 'XYZ101', 'XY101'],
  ['', 'XY101', 'icao', 'XY101', undefined],
] as const)('of %p and %p by %s the first is %s', (icao, iata, designator, primary, secondary) => {
  expect(formatDesignator(icao, iata, designator)).toEqual({ primary, secondary })
})

/**
 * The cast covers the settings left out, latlng and designator, which no weather renderer reads.
 */
const metric = { temperature: 'celsius', distance: 'km', speed: 'km/h', altitude: 'm' } as Units
const american = { temperature: 'fahrenheit', distance: 'NM', speed: 'mph', altitude: 'ft' } as Units
// Each row gives one value and its text in both sets of units. 0 must be shown, a text such as
// "--" keeps its place before the unit, and null stays null.
test.each([
  ['temp', renderTemp, 20, '20°C', '68°F'],
  ['pressure', renderPressure, 1013, '1013 hPa', '30 inHg'],
  ['long view', renderVisibility, 10, '16.1 km', '8.69 NM'],
  ['short view', renderVisibility, '0.5', '800 m', '0.43 NM'],
  ['no view', renderVisibility, '--', '-- km', '-- NM'],
  ['wind', renderWindSpeed, 10, '19 km/h', '12 mph'],
  ['clouds', renderCloudBase, 2500, '762 m', '2500 ft'],
  ['calm', renderWindDirection, 0, '000°', '000°'],
  ['variable wind', renderWindDirection, 'VRB', 'VRB°', 'VRB°'],
  ['nothing', renderTemp, null, null, null],
])('weather: %s', (_, render, value, inMetric, inAmerican) => {
  // Wind direction takes no units, so the second argument is simply ignored there.
  expect([render(value, metric), render(value, american)]).toEqual([inMetric, inAmerican])
})

test('offsets from UTC', () => {
  // At -0.5 the whole hours are 0, so the minus has to come from the offset itself.
  expect([5.5, -3.5, -0.5, 0].map(formattedOffset)).toEqual([
    'UTC+05:30',
    'UTC-03:30',
    'UTC-00:30',
    'UTC+00:00',
  ])
})
