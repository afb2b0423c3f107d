import { AppError } from '@/core/AppError'
import { serviceKeys } from '@/core/analytics/serviceKeys'
import type { LoginValues } from '@/core/userSlice'
import { t } from '@/i18n/i18n'
import { withColon } from '@/i18n/withColon'
import { appleSignIn, facebookSignIn, googleSignIn } from '@/platform/signIn'

export interface Provider {
  name: 'Apple' | 'Google' | 'Facebook'
  /** Lets the user sign in there. The token takes the place of a password. */
  ask(): Promise<LoginValues>
  /** What to tell the user of a failure; nothing where the user has just changed their mind. */
  explain(error: unknown): AppError | undefined
}

const explainConnection = (error: unknown) => new AppError(error, t('errorConnectingServer'))

/** The servers check the token; here it only tells whom it is for. */
function emailOf(identityToken: string): string {
  const [, claims = ''] = identityToken.split('.')
  return JSON.parse(atob(claims.replaceAll('-', '+').replaceAll('_', '/'))).email
}

export const apple: Provider = {
  name: 'Apple',
  async ask() {
    const { email, fullName, identityToken, user } = await appleSignIn.login(['email', 'fullName'])
    const values = { password: identityToken, referer: 'apple' } as const
    // Apple tells who the user is the first time only.
    if (!email) return { ...values, email: emailOf(identityToken) }
    const name = [fullName?.givenName, fullName?.familyName].filter(Boolean).join(' ')
    return { ...values, email, name: name || undefined, apple_token: user }
  },
  explain(error) {
    const { code, message } = error as { code?: string; message?: string }
    return new AppError(code === '1001' ? t('appleSignInCanceled') : `Error: ${message}`)
  },
}

export const google: Provider = {
  name: 'Google',
  async ask() {
    googleSignIn.configure({ offlineAccess: false, webClientId: serviceKeys.googleSignIn })
    await googleSignIn.hasPlayServices()
    await googleSignIn.signOut() // so that the user can choose an account each time
    const { type, data } = await googleSignIn.signIn()
    if (type !== 'success' || !data?.user) throw new AppError(t('couldntGetGoogleAcct'))
    const { email, name } = data.user
    return { email, name, password: data.idToken, referer: 'google' }
  },
  explain(error) {
    const isCancelled = (error as { code?: string }).code === googleSignIn.cancelledCode
    return isCancelled ? undefined : explainConnection(error)
  },
}

async function getFacebookData(accessToken: string) {
  try {
    return await facebookSignIn.graph('/me', accessToken, 'name, email')
  } catch (error) {
    throw new Error(`${withColon(t('errorFetchingData'))} ${(error as Error).message}`)
  }
}

export const facebook: Provider = {
  name: 'Facebook',
  async ask() {
    const { isCancelled } = await facebookSignIn.login(['public_profile', 'email'])
    const accessToken = isCancelled ? null : await facebookSignIn.currentAccessToken()
    const { email, name } = accessToken ? await getFacebookData(accessToken) : {}
    if (!accessToken || !email) throw new AppError(t('errorFetchingData'))
    return { email, name, password: accessToken, referer: 'facebook' }
  },
  explain: explainConnection,
}
