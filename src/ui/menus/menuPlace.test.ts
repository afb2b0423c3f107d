import { menuPlace } from './menuPlace'

const space = { width: 390, height: 844, inset: 0 }
const square = { width: 32, height: 32 }

test.each([
  ['below its trigger, with the right edges in line', 'bottom-left', { x: 350, y: 8 }, { top: 40, right: 8 }],
  [
    'above a trigger with more room above than beside it',
    'top',
    { x: 20, y: 600 },
    { bottom: 244, left: 20 },
  ],
  [
    'to the left when there is room beside the trigger',
    'top',
    { x: 20, y: 300 },
    { bottom: 544, right: 338 },
  ],
])('a menu opens %s', (_, position, corner, place) => {
  expect(menuPlace({ ...corner, ...square }, space, position)).toEqual(place)
})

test('a menu leaves out what the system keeps of the window', () => {
  const trigger = { x: 350, y: 32, ...square }
  expect(menuPlace(trigger, { ...space, inset: 24 }, 'bottom-left')).toEqual({ top: 40, right: 8 })
})
