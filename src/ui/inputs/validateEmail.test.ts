/*
 * Runs `validateEmail` over a table of texts that it must accept and one of texts that it must
 * refuse, with a test for each row.
 */
import { validateEmail } from './validateEmail'

test.each([
  'ada@example.org',
  'ADA.Lovelace+maps@Mail.Example.ORG',
  "o'hara_{1}@a-b.c1",
  '"a\\ b"@example.org',
  'ada@[192.168.0.255]',
  'ada@[1.2.3.x-1:a\\ b]',
])('%s is an address', text => {
  expect(validateEmail(text)).toBe(true)
})

// The name prints the text as JSON (`%j`), which makes the empty text and the line break visible.
test.each([
  '',
  'ada',
  '@example.org',
  'ada@@example.org',
  ' ada@example.org',
  'ada@example.org\n',
  'ada@example',
  'ada@-example.org',
  'ada@example-.org',
  'ada@example..org',
  '.ada@example.org',
  'ada.@example.org',
  'a..b@example.org',
  '"a b"@example.org',
  'adä@example.org',
  'ada@exämple.org',
  'ada@[192.168.0.256]',
  'ada@[192.168.00.1]',
  `ada@[1.2.3.x:${'\\a'.repeat(40)}`, // must not take forever either
])('%j is none', text => {
  expect(validateEmail(text)).toBe(false)
})
