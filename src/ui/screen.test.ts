/*
 * Checks how the width of the page column follows from the window and the kind of device. The
 * window's size lives in the module and stays from one test to the next, so the first test must
 * run before setDimensions is called.
 */
import { getDimensions, getWindowWidth, isModeSplitView, setDimensions } from './screen'

const mockScreen = { isTablet: false, width: 0, height: 0 }
jest.mock('@/platform/device', () => ({
  device: {
    os: 'android',
    // A getter puts off reading mockScreen, which has no value yet when the import of screen runs
    // this factory.
    get isTablet() {
      return mockScreen.isTablet
    },
    screen: () => mockScreen,
  },
}))

test('the page column is 400 wide until the window is known', () => {
  Object.assign(mockScreen, { width: 800, height: 600 })
  // An undefined width is neither below 650 nor below 800, which leaves the fixed 400.
  expect(isModeSplitView()).toBe(400)
})

test.each([
  ['phone, upright', false, 390, 844, 0, 390],
  ['phone, lying', false, 844, 390, 400, 400],
  ['small phone, lying', false, 700, 390, 350, 350],
  ['square phone', false, 700, 700, 350, 350],
  ['tablet, upright', true, 768, 1024, 384, 384],
  ['tablet, lying', true, 1024, 768, 400, 400],
  ['tablet with a narrow window', true, 600, 1024, 0, 600],
  ['tablet with a window of 650', true, 650, 1024, 325, 325],
  ['tablet with a window of 799', true, 799, 1024, 399.5, 399.5],
  ['tablet with a window of 800', true, 800, 1024, 400, 400],
])('%s', (_, isTablet, width, height, column, pageWidth) => {
  Object.assign(mockScreen, { isTablet, width, height })
  setDimensions({ width, height })
  expect([isModeSplitView(), getWindowWidth()]).toEqual([column, pageWidth])
})

test('a later size keeps the density', () => {
  setDimensions({ width: 390, height: 844, scale: 3 })
  setDimensions({ width: 500, height: 300 })
  expect(getDimensions()).toEqual({ width: 500, height: 300, scale: 3 })
})
