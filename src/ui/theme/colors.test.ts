/*
 * Holds the colour scales, the lookup by path and the opacity conversion to fixed values. The
 * lookups run against the real light and dark colours, so a change to one of the colours listed
 * here has to be made in both places.
 */
import {
  buildColorScale,
  colorToColorScale,
  colorToHexCode,
  darkColors,
  lightColors,
  opacityToHexCode,
} from './colors'

// Each step is the base colour with two more hex digits: `$20` adds 33, which is 51 of 255, a
// fifth.
test('a scale holds its colour in fixed steps of transparency', () => {
  expect(buildColorScale('#128737', '#FCFCFC')).toEqual({
    foreground: '#FCFCFC',
    $5: '#1287370d',
    $15: '#12873726',
    $20: '#12873733',
    $40: '#12873766',
    $45: '#12873773',
    $60: '#12873799',
    $70: '#128737b2',
    $75: '#128737bf',
    $80: '#128737cc',
    $100: '#128737',
  })
})

// A path to a scale stands for its `$100`. An unknown key gives undefined instead of an error,
// whether it is the last one or the first.
test.each([
  ['primary', '#128737', '#128737'],
  ['text.weak', '#45564B', '#CED9D2'],
  ['status.neutral', '#04140A', '#FCFCFC'],
  ['cta', '#FF6600', '#FF6600'],
  ['primary.$20', '#12873733', '#12873733'],
  ['#A0A0A0', '#A0A0A0', '#A0A0A0'],
  ['status.purple', undefined, undefined],
  ['no.such.path', undefined, undefined],
])('"%s" is %s in the light theme and %s in the dark one', (path, light, dark) => {
  expect([colorToHexCode(lightColors, path), colorToHexCode(darkColors, path)]).toEqual([light, dark])
})

// `toBe` compares identity: 'status.red' leads to the very object that is `red`.
test('a path can name a scale, a literal cannot', () => {
  expect(colorToColorScale(lightColors, 'status.red')).toBe(lightColors.red)
  expect(colorToColorScale(lightColors, '#A0A0A0')).toBeUndefined()
})

// 0.9 * 255 is 229.5, cut to 229, which is e5. 0.05 gives 12.75, cut to 12 and padded to 0c.
test.each([
  [0.9, 'e5'],
  [0.05, '0c'],
  [1.7, 'ff'],
  [-0.3, '00'],
])('opacity %d is the alpha byte %s', (opacity, alpha) => {
  expect(opacityToHexCode(opacity)).toBe(alpha)
})
