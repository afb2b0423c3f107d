/*
 * Checks the geometry of the AR view in three steps: from a phone's rotation to the camera's
 * direction, from two positions to the direction between them, and from both directions to a point
 * in the picture.
 */
import { cameraPose, directionTo, placeInPicture } from './placing'

const picture = { width: 400, height: 800 }

// The edge at 26.5 degrees sets the scale: 200 / tan 26.5° is about 401 pixels. An object 20
// degrees above the centre thus lies 401 × tan 20°, about 146 pixels, higher: 400 − 146 = 254.
test.each([
  ['in the middle', { heading: 90, pitch: 10 }, 10, [200, 400, 0]],
  ['half the field of view aside, at the edge', { heading: 116.5, pitch: 0 }, 0, [400, 400, 26.5]],
  ['above', { heading: 90, pitch: 30 }, 10, [200, 254, 20]],
  ['behind the user', { heading: 250, pitch: 0 }, 0, null],
])('an object %s', (_, direction, pitch, expected) => {
  const placed = placeInPicture(direction, { heading: 90, pitch }, picture)
  // Rounds to halves, so that 26.5 survives.
  expect(placed && [placed.x, placed.y, placed.angle].map(value => Math.round(value * 2) / 2)).toEqual(
    expected,
  )
})

// The earth's curve counts: 10,000 m up at 111,195 m, one degree away, would be 5.1 degrees on
// flat ground, and half a degree less is 4.6.
test.each([
  ['east', { latitude: 0, longitude: 1, altitude: 10_000 }, 111_195, 90, 4.6],
  ['north over the 180th meridian', { latitude: 0.1, longitude: -359.999, altitude: 0 }, 11_119, 0.6, -0.05],
])('the direction of an object in the %s', (_, object, distance, heading, pitch) => {
  const direction = directionTo({ latitude: 0, longitude: 0, altitude: 0 }, object, distance)
  expect(direction.heading).toBeCloseTo(heading, 0)
  expect(direction.pitch).toBeCloseTo(pitch, 0)
})

// Alpha grows counterclockwise, so 270 means east, a heading of 90.
test.each([
  ['upright, facing north', [0, 90, 0], { heading: 0, pitch: 0 }],
  ['upright, facing east', [270, 90, 0], { heading: 90, pitch: 0 }],
  ['tilted back by 30 degrees', [0, 120, 0], { heading: 0, pitch: 30 }],
  ['upright on its side, facing north', [90, 0, -90], { heading: 0, pitch: 0 }],
])('a phone %s', (_, [alpha = 0, beta = 0, gamma = 0], pose) => {
  const { heading, pitch } = cameraPose(alpha, beta, gamma)
  // The cosine treats 0 and 360 degrees as the same heading.
  expect(Math.cos(((heading - pose.heading) * Math.PI) / 180)).toBeCloseTo(1)
  expect(pitch).toBeCloseTo(pose.pitch)
})
