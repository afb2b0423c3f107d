/*
 * Signs users in on the web by asking for an account and wrapping the answer in a token. A string
 * in place of an account counts as a cancellation: Apple and Google throw an error with a code,
 * Facebook returns `isCancelled`. Apple's known users are kept in storage and outlive the page,
 * while Facebook's token lives in this module until the next login or reload.
 */
import { pluggable } from './base/connections'
import { record } from './base/recorder'
import { device } from './device'
import { storage } from './storage'
import { askForAccount, makeToken, readToken } from './web/account'

const CANCELLED = 'SIGN_IN_CANCELLED'
const KNOWN_TO_APPLE = 'apple-sign-ins'

const cancelled = (code: string) => Object.assign(new Error('The sign-in was cancelled.'), { code })

export const appleSignIn = pluggable('appleSignIn', {
  isSupported: device.os === 'ios',
  async login() {
    const account = await askForAccount('apple')
    if (typeof account === 'string') throw cancelled('1001')
    const identityToken = makeToken('apple', account)
    const user = readToken(identityToken).sub
    // Who the user is comes along with the first sign-in only.
    const known: string[] = JSON.parse((await storage.getItem(KNOWN_TO_APPLE)) ?? '[]')
    // `user` comes from the provider and the lower-cased e-mail address, so the same address in
    // other capitals is still known and gets no name or e-mail here.
    if (known.includes(user)) return { user, identityToken }
    await storage.setItem(KNOWN_TO_APPLE, JSON.stringify([...known, user]))
    // The last word becomes the family name: "Anna Maria Berg" gives "Anna Maria" and "Berg".
    // "Anna" alone leaves `familyName` undefined, and a missing name leaves both undefined.
    const [, givenName, familyName] = account.name?.match(/^(.*?)(?:\s+(\S+))?$/) ?? []
    return { user, identityToken, email: account.email, fullName: { givenName, familyName } }
  },
})

export const googleSignIn = pluggable('googleSignIn', {
  cancelledCode: CANCELLED,
  configure() {},
  async hasPlayServices() {},
  async signOut() {},
  async signIn() {
    const account = await askForAccount('google')
    if (typeof account === 'string') throw cancelled(CANCELLED)
    return { type: 'success', data: { idToken: makeToken('google', account), user: account } }
  },
})

let accessToken: string | null = null

export const facebookSignIn = pluggable('facebookSignIn', {
  async login() {
    const account = await askForAccount('facebook')
    // A cancelled login also drops the token of an earlier one.
    accessToken = typeof account === 'string' ? null : makeToken('facebook', account)
    return { isCancelled: !accessToken }
  },
  currentAccessToken: async () => accessToken,
  async graph(_path, token) {
    const { name, email } = readToken(token)
    return { name, email }
  },
  logAppEvent: name => record('analytics', name),
})
