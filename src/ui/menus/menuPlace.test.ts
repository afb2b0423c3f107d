/*
 * Checks where menuPlace puts a 32-point button's menu in a 390 by 844 window, and how high the
 * menu may grow. Its four rows need 192 points, so the side with room for them decides.
 */
import { menuPlace } from './menuPlace'

const space = { width: 390, height: 844 }
const square = { width: 32, height: 32 }
const upwards = { transform: [{ translateY: '-100%' }] }

test.each([
  ['below its button, with the right edges in line', 'bottom-left', { x: 350, y: 8 }, { top: 41, right: 8 }],
  ['above a button at the lower edge', 'bottom-left', { x: 350, y: 700 }, { top: 699, right: 8, ...upwards }],
  ['above where that is wanted', 'top', { x: 250, y: 400 }, { top: 399, right: 108, ...upwards }],
  ['below a button at the upper edge', 'top-left', { x: 350, y: 20 }, { top: 53, right: 8 }],
  ['to the right of a button at the left edge', 'bottom-left', { x: 20, y: 8 }, { top: 41, left: 20 }],
])('a menu opens %s', (_, position, corner, place) => {
  expect(menuPlace({ ...corner, ...square }, space, position, 4)).toEqual({ ...place, maxHeight: 300 })
})

test('a menu is as high as the room that there is', () => {
  const narrow = { ...space, height: 300 }
  // The gap of 1 makes the button span 99 to 133. Below it 300 - 133 - 8 = 159 stay free, above it
  // only 91, so the menu stays below.
  expect(menuPlace({ x: 350, y: 100, ...square }, narrow, 'bottom-left', 9).maxHeight).toBe(159)
})
