/*
 * Finds out who the user is and turns the account into a token that can be read back. An answer in
 * `setup.signIn` comes first; without one a dialog asks. "fail" becomes an error, while "cancel"
 * is returned like an account, so callers must tell the two apart. `makeToken` and `readToken` are
 * counterparts: the claims written by one are what the other returns.
 */
import { record } from '@/platform/base/recorder'
import type { SignInAnswer } from '@/platform/capabilities'
import { setup } from './setup'
import { openDialog } from './systemDialog'

type Provider = 'apple' | 'google' | 'facebook'

const names: Record<Provider, string> = { apple: 'Apple', google: 'Google', facebook: 'Facebook' }

/** Who the user is at a provider of accounts; the page has none to ask and takes the user's word. */
export async function askForAccount(provider: Provider): Promise<SignInAnswer> {
  const answer = setup.signIn?.[provider] ?? (await showDialog(provider))
  // Recorded before the check below, so that failed attempts show up too.
  record('signIn', provider, answer)
  if (answer === 'fail') throw new Error(`${names[provider]} did not answer.`)
  return answer
}

function showDialog(provider: Provider) {
  // A promise settles once, so a dismissal reported after a button was pressed changes nothing.
  return new Promise<SignInAnswer>(resolve => {
    const cancel = () => resolve('cancel')
    openDialog({
      role: 'dialog',
      title: `Sign in with ${names[provider]}`,
      fields: [
        { name: 'email', label: 'E-mail address', type: 'email', required: true },
        { name: 'name', label: 'Name', type: 'text' },
      ],
      buttons: [
        { text: 'Cancel', onPress: cancel },
        { text: 'Continue', submits: true, onPress: ({ email = '', name }) => resolve({ email, name }) },
      ],
      onDismiss: cancel,
    })
  })
}

interface TokenClaims {
  iss: Provider
  sub: string
  email: string
  name?: string
}

/** An unsigned JSON Web Token. The local servers accept it, no others do. */
export function makeToken(iss: Provider, { email, name }: { email: string; name?: string }) {
  // Lower-casing keeps `sub` the same however the address is typed. An empty name becomes
  // undefined, which JSON leaves out.
  const claims: TokenClaims = { iss, sub: `${iss}-${email.toLowerCase()}`, email, name: name || undefined }
  // The final dot ends the token with an empty third part, where a signature would stand.
  return [{ alg: 'none', typ: 'JWT' }, claims].map(encode).join('.').concat('.')
}

export const readToken = (token: string): TokenClaims => decode(token.split('.')[1] ?? '')

function encode(part: object) {
  // `btoa` takes only characters up to code 255, so the JSON is turned into UTF-8 bytes first: "é"
  // becomes the two bytes 195 and 169.
  const bytes = new TextEncoder().encode(JSON.stringify(part))
  const text = btoa(String.fromCharCode(...bytes))
  return text.replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '')
}

function decode(part: string) {
  // `atob` accepts text without its padding, so the dropped "=" signs need not be restored. Each
  // character is then one byte of the UTF-8 text.
  const text = atob(part.replaceAll('-', '+').replaceAll('_', '/'))
  return JSON.parse(new TextDecoder().decode(Uint8Array.from(text, letter => letter.charCodeAt(0))))
}
