/**
 * Checks the table of font sizes for several platforms and densities. The table is filled while
 * its module loads, so every case loads the module anew with a mocked device.
 */
const nominal = [10, 12, 14, 16, 18, 20, 22, 24, 28, 32]

// On Android at density 3, 12 becomes 12 + 6 * 0.18 = 13.08, cut to 13. From 14 on the factor is
// -0.02, so 14 becomes 13.86 and is cut to 13 too.
test.each([
  ['android', 1, nominal],
  ['android', 2, nominal],
  ['ios', 2, nominal],
  ['ios', 3, [12, 14, 15, 17, 19, 22, 24, 26, 30, 35]],
  ['android', 2.625, [10, 12, 13, 15, 17, 19, 21, 23, 27, 31]],
  ['android', 3, [10, 13, 13, 15, 17, 19, 21, 23, 27, 31]],
])('font sizes on %s at density %d', (os, scale, sizes) => {
  jest.isolateModules(() => {
    // The mock has to be in place before the `require`, which reads the device at once.
    jest.doMock('@/platform/device', () => ({ device: { os, window: () => ({ scale }) } }))
    const { responsiveFontSizes } = require('./fontSizes')
    expect(nominal.map(size => responsiveFontSizes[size])).toEqual(sizes)
    expect(Object.keys(responsiveFontSizes)).toHaveLength(40)
  })
})
