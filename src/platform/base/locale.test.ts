/*
 * Checks how describeLocale finds language and region in a device's tag, and what stands in when
 * either is missing.
 */
import { describeLocale } from './locale'

// A given country decides the country code but not a region in the tag: en-US with PT stays en_US.
// In es-419 the digits are no two-letter region, so the likely one is used.
test.each([
  ['pt-BR', undefined, 'pt_BR', 'BR'],
  ['zh_Hans_CN', undefined, 'zh_CN', 'CN'],
  ['de', undefined, 'de_DE', 'DE'],
  ['en', 'GB', 'en_GB', 'GB'],
  ['en-US', 'PT', 'en_US', 'PT'],
  ['in-ID', undefined, 'id_ID', 'ID'],
  ['iw', undefined, 'he_IL', 'IL'],
  ['es-419', undefined, 'es_US', 'US'],
  ['', undefined, 'en_US', 'US'],
  ['C', undefined, 'en_US', 'US'],
])('the device language %s in the country %s is %s', (tag, country, localeIdentifier, countryCode) => {
  expect(describeLocale(tag, country)).toEqual({ localeIdentifier, countryCode })
})
