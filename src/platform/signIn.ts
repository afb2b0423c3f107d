/*
 * Registers defaults for Apple, Google and Facebook sign-in under fixed names. Signing in rejects
 * with an error, while calls that have nothing to give back, such as signing out or logging an
 * event, simply do nothing.
 */
import { pluggable } from './base/connections'

const unavailable = async () => {
  throw new Error('This way to sign in is not available.')
}

export const appleSignIn = pluggable('appleSignIn', { isSupported: false, login: unavailable })

export const googleSignIn = pluggable('googleSignIn', {
  cancelledCode: 'SIGN_IN_CANCELLED',
  configure() {},
  hasPlayServices: unavailable,
  async signOut() {},
  signIn: unavailable,
})

export const facebookSignIn = pluggable('facebookSignIn', {
  login: unavailable,
  currentAccessToken: async () => null,
  graph: unavailable,
  logAppEvent() {},
})
