/*
 * Checks which addresses are refused, what is recorded of an opened one, and where a start link is
 * found.
 */
import { records } from './base/recorder'
import { links } from './links'

test.each([
  'javascript:alert(1)',
  ' javascript:alert(1)',
  'data:text/html,<script>alert(1)</script>',
  'file:///etc/passwd',
  'tovren://flight/TP1354',
  '//www.tovren.test',
  'https://',
  '',
])('the address %j is refused', async address => {
  await expect(links.openUrl(address)).rejects.toThrow()
})

test('web addresses open, and tokens in them stay out of the records', async () => {
  // A scheme in capitals counts as well. The keys stay in the record and only the token values are
  // emptied.
  await links.openUrl('HTTPS://www.tovren.test/page?token=secret&qz_token=secret&page=2')
  expect(records('link').at(-1)).toMatchObject({
    name: 'open',
    data: 'HTTPS://www.tovren.test/page?token=&qz_token=&page=2',
  })
})

test('a start link stands in the query, the address of the page is none', async () => {
  expect(await links.getInitialUrl()).toBeNull()
  // This changes the query without loading the page anew.
  window.history.replaceState(null, '', '?link=tovren%3A%2F%2Fflight%2FTP1354')
  expect(await links.getInitialUrl()).toBe('tovren://flight/TP1354')
})
