/*
 * Checks that a referral link gives back the address it was built with, and that faulty links give
 * no web address and no exception.
 */
import { serverSettings } from '@/api/settings'
import { mmpBuildReferralLink, mmpParseReferralUrl } from './attribution'

test('a referral link gives its landing address back', () => {
  // The address has a ? and an & of its own, which must stay escaped or they would split the
  // link's query.
  const landing = `${serverSettings.webApi}/flight/TP1354?a=1&b=2`
  const link = mmpBuildReferralLink('install-1', landing)!
  expect(link).toMatch(/^https:\/\/link\..*\/referral\?adj_t=.*&adj_label=install-1$/)
  expect(mmpParseReferralUrl(link)).toEqual({ redirect_url: landing })
})

test.each([
  ['a malformed escape', 'tovren://x?adj_fallback=%E0%A4%A'],
  ['a malformed escape inside the address', 'tovren://x?adj_fallback=%2525%252'],
  ['a word without a value', 'plovra://replay?word'],
  ['a quote', 'tovren://x?adj_fallback=a"b'],
  ['another site', 'https://elsewhere.test/?adj_fallback=a'],
])('%s gives no address', (_, url) => {
  expect(mmpParseReferralUrl(url).redirect_url ?? '').not.toMatch(/^http/)
  expect(() => mmpParseReferralUrl(url)).not.toThrow()
})
