/*
 * Checks how one tile address becomes the list over which tiles are spread.
 */
import { tileAddresses } from './tileAddresses'

const urlTemplate = 'https://tiles.test/radar/{z}/{x}/{y}.png?key=1'

test('tiles are spread over the numbered hosts', () => {
  // The suffix list begins with a comma, so its first entry is empty and gives back the template's
  // own host.
  const spread = { cdnUrl: 'https://tiles.test,https://tiles{cdn}.test', cdnSuffix: ',1,2' }
  expect(tileAddresses({ urlTemplate, ...spread })).toEqual([
    urlTemplate,
    'https://tiles1.test/radar/{z}/{x}/{y}.png?key=1',
    'https://tiles2.test/radar/{z}/{x}/{y}.png?key=1',
  ])
})

test('an address elsewhere stays as it is', () => {
  expect(tileAddresses({ urlTemplate, cdnUrl: 'https://other.test,https://other{cdn}.test' })).toEqual([
    urlTemplate,
  ])
  expect(tileAddresses({ urlTemplate })).toEqual([urlTemplate])
})
