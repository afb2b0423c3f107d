/*
 * Checks the geometry of the map together with altitude colours and unit conversions, all as plain
 * functions without a store or a screen. The tables dwell on the edges: the date line, missing or
 * unreadable input, zero, and rounding. Positions are written latitude first.
 */
import { getAltitudeColor } from '@/api/markers/altitudeColor'
import { geoUnits } from '@/format/geoUnits'
import { calculateNewPosition, convert, getBearing, validate } from '@/geo/geometry'
import {
  distance,
  getZoomFromRegion,
  inViewport,
  locationZoomToDelta,
  regionToBounds,
  zoomToAlt,
} from '@/geo/region'

const region = (latitude: number, longitude: number, latitudeDelta: number, longitudeDelta: number) => ({
  latitude,
  longitude,
  latitudeDelta,
  longitudeDelta,
})

// Numeric texts are accepted and come out as numbers. A latitude of 0 is refused like a missing
// one.
test.each([
  [12.5, 3, { latitude: 12.5, longitude: 3 }],
  ['12.5', '3', { latitude: 12.5, longitude: 3 }],
  [0, 5, false],
  ['', 5, false],
  ['n/a', 5, false],
  [5, undefined, false],
])('a position of %p, %p is %p', (latitude, longitude, point) => {
  expect(convert(latitude, longitude)).toEqual(point)
  // validate must agree with convert: it is true exactly where a point comes out.
  expect(validate({ latitude, longitude })).toBe(!!point)
})

test.each<[string, number | undefined, number | string, boolean, number[] | undefined]>([
  ['damped', 450, 90, true, [44.99998, 10.0707]],
  ['as fast as the aircraft', 450, 90, false, [44.99997, 10.0883]],
  ['due north for half a degree', 21, 0.5, true, [45.00146, 10]],
  ['nowhere at 20 knots', 20, 90, true, undefined],
  ['nowhere without a heading', 450, '', true, undefined],
  ['nowhere without a speed', undefined, 90, true, undefined],
])('an aircraft moves %s', (_, speed, heading, damping, expected) => {
  // 450 knots for 30 seconds are 3.75 nautical miles, or 0.0625 degrees of arc. Due east at
  // latitude 45 that is divided by the cosine, giving about 0.088 degrees of longitude; the damped
  // row covers some four fifths of it. The longitude is passed as text to show that it is added
  // and not joined on.
  const point = calculateNewPosition({ latitude: 45, longitude: '10' }, { speed, heading }, 30_000, damping)
  // Latitude is compared to five decimals, longitude to four. Where no movement is expected both
  // sides are undefined, so null would fail.
  expect(point && [point.latitude, point.longitude]).toEqual(
    expected?.map((value, index) => expect.closeTo(value, index ? 4 : 5)),
  )
})

test('a bearing lies between 0 and 360 degrees', () => {
  const targets = [
    [1, 0],
    [0, 1],
    [0, -1],
    [0, 0],
  ] as const
  // West comes out as 270, not -90, and a point has bearing 0 to itself.
  expect(targets.map(target => getBearing([0, 0], target))).toEqual([0, 90, 270, 0])
})

// Bounds run north, east, south, west. Half the width on each side of 175 reaches 185, which wraps
// to -175, so east may be smaller than west. A width of -10 is taken as 350, and a full circle
// gives -180 to 180 whatever its centre.
test.each([
  ['an ordinary region', region(50, 10, 4, 8), [52, 14, 48, 6]],
  ['a region across the date line', region(0, 175, 10, 20), [5, -175, -5, 165]],
  ['a negative width', region(0, 0, 10, -10), [5, 175, -5, -175]],
  ['the whole circle', region(10, 40, 90, 360), [55, 180, -35, -180]],
])('the bounds of %s', (_, area, bounds) => {
  expect(regionToBounds(area)).toEqual(bounds)
})

// The view runs from 165 over the date line to -175, so a plain comparison of west and east would
// miss both 172 and -178.
test.each([
  [172, true],
  [-178, true],
  [0, false],
])('a view across the date line shows longitude %d: %p', (longitude, inside) => {
  expect(inViewport(region(0, 175, 10, 20), 1, longitude)).toBe(inside)
})

test('zoom levels', () => {
  // The whole world across 256 points is zoom 1, not 0.
  expect(getZoomFromRegion(region(0, 0, 90, 360), 256)).toBe(1)
  expect(getZoomFromRegion(region(49, -4, 12, 17.0922), 411)).toBe(6)
  // Zoom 3 spans 360 / 2 ** 3 = 45 degrees of longitude; the latitude span keeps the region's
  // ratio of 5 to 10 and becomes 22.5.
  expect(locationZoomToDelta(region(0, 0, 5, 10), [1, 2, 3])).toEqual(region(1, 2, 22.5, 45))
  // Too small, negative and missing zooms share the greatest height.
  expect([0.3, -4, 12.5, 25, undefined].map(zoomToAlt)).toEqual([52e6, 52e6, 40e3, 100, 52e6])
})

test('equal points are no distance apart', () => {
  // Rounding differs with the latitude, so many are tried. A formula with an arccosine may get an
  // argument just above 1 and return NaN, which toBeCloseTo rejects.
  for (let latitude = -80; latitude < 90; latitude += 7.3) {
    expect(distance(latitude, 12.34, latitude, 12.34)).toBeCloseTo(0, 3)
  }
})

// Heights below the scale, unreadable text and undefined all give red, while an empty text gives
// black.
test.each([
  [-500, '#ff0000'],
  [5000, '#ff4d00'],
  ['25000', '#7fff00'],
  [35000.9, '#00e51a'],
  [60000, '#0000ff'],
  ['n/a', '#ff0000'],
  [undefined, '#ff0000'],
  ['', '#000000'],
])('the colour of %p feet is %s', (altitude, color) => {
  expect(getAltitudeColor(altitude)).toBe(color)
})

const user = { distance: 'NM' } as const
// 1.005 * 100 falls just short of 100.5 in floating point, so "1.01" proves that the rounding
// shifts the decimal digits instead. Halves go up, towards zero for -2.5, and 1e-7 covers numbers
// that are written with an exponent.
test.each<[unknown, unknown]>([
  [geoUnits.round(1.005, 2), '1.01'],
  [geoUnits.round(-2.5), '-2'],
  [geoUnits.round(1e-7, 2), '0.00'],
  [geoUnits.knotsToKmh(450), '833'],
  [geoUnits.feetPerMinuteToUnit(-600, 'm/s'), '-3.05'],
  [geoUnits.feetPerMinuteToUnit(0, 'm/s'), 0],
  [geoUnits.convertDistance({ orgValue: 12, orgUnit: 'km', units: user }), '6 NM'],
  [geoUnits.convertDistance({ orgValue: 0, orgUnit: 'km', units: user }), '0 NM'],
  [
    geoUnits.convertDistance({ orgValue: 5, orgUnit: 'NM', units: { distance: 'km' }, decimals: 1 }),
    '9.3 km',
  ],
  [geoUnits.convertDistance({ orgValue: 5, orgUnit: 'mi', units: { distance: 'km' } }), '5 mi'],
  [geoUnits.convertDistance({ orgValue: undefined, orgUnit: 'mi', units: user }), undefined],
  [geoUnits.latDecimalToDegree(-33.8688), `S 33° 52' 07"`],
  [geoUnits.lngDecimalToDegree(10.1), `E 010° 06' 00"`],
  [geoUnits.lngDecimalToDegree(0), `000° 00' 00"`],
])('converted value %#: %p', (actual, expected) => {
  // toBe also tells a text from a number: the vertical speed of 0 has to stay a number.
  expect(actual).toBe(expected)
})
