/*
 * Signs users in and up and asks for a password reset, by way of store actions. Each form post
 * carries a resolve and reject pair, so that the caller can await the answer of its effect. A
 * provider's sign-in first collects credentials from the provider and then takes the same login
 * path as an email with a password. The hook itself keeps only the progress of a provider's
 * sign-in for the screen.
 */
import { useState } from 'react'
import { Keyboard } from 'react-native'
import type { Action } from 'redux'
import type { FormError } from '@/account/accountRequest'
import { AppError } from '@/core/AppError'
import { mmp } from '@/core/analytics/attribution'
import { logClick } from '@/core/analytics/logClick'
import { amplitudeUserProperties } from '@/core/analytics/productAnalytics'
import { clarityStartSession } from '@/core/analytics/sessionReplay'
import { getAccountStatus, type LoginValues, postForgot, postLogin, postRegister } from '@/core/userSlice'
import { t } from '@/i18n/i18n'
import { isOffline } from '@/loading/connection'
import { analytics } from '@/platform/analytics'
import { crashReporter } from '@/platform/crashReporter'
import { network } from '@/platform/network'
import { facebookSignIn } from '@/platform/signIn'
import { dispatch, getState } from '@/store/access'
import { apple, facebook, google, type Provider } from './providers'
import type { RegisterFormValues } from './RegisterForm'

export interface LoginDetails {
  platform: Provider['name']
  email?: string // once the provider has told it
}

/**
 * The order is that of a Promise executor's arguments, which send passes on as they come.
 */
type Ends<Answer> = [resolve: (answer: Answer) => void, reject: (problem: FormError) => void]

/** Sends a form. Its effect answers, or fails with what speaks against it. */
const send = <Values, Answer>(post: (values: Values, ...ends: Ends<Answer>) => Action, values: Values) =>
  new Promise<Answer>((...ends) => {
    // For a login this becomes postLogin(values, resolve, reject).
    dispatch(post(values, ...ends))
  })

/** Leaves the user signed in, or fails with what to tell. */
async function login(values: LoginValues) {
  const answer = await send(postLogin, values).catch(({ msg }: FormError) => {
    // Only a provider's values carry a referer. Such a user typed no password here, so a general
    // text replaces the server's message.
    throw new AppError(values.referer ? `${t('login')} ${t('failedContactSupport')}` : msg)
  })

  // Read before the dispatch, which may change the user in the store.
  const { uuid: installation } = getState().user
  dispatch(getAccountStatus(answer))
  // Without a uuid, or with the one already in the store, the reporting services keep the identity
  // they have.
  if (!answer.uuid || answer.uuid === installation) return
  // Read again, so that the services get the state as it is after the dispatch.
  const { settings, user } = getState()
  crashReporter.setUserId(answer.uuid)
  mmp(answer.uuid)
  clarityStartSession(user)
  amplitudeUserProperties(user, settings)
}

async function register({ confirmPassword, ...values }: RegisterFormValues) {
  const form = { ...values, password_confirmation: confirmPassword }
  const answer = await send(postRegister, form).catch(({ msg }: FormError) => {
    throw new AppError(msg)
  })
  // A refused form has thrown by now, so only accepted sign-ups are counted.
  analytics.logEvent('sign_up', { method: 'email' })
  facebookSignIn.logAppEvent('fb_mobile_complete_registration')
  return answer
}

function resetPassword(email: string) {
  Keyboard.dismiss()
  return send(postForgot, { email })
}

/** The ways to sign in and up. Each fails with an error whose message is for the user. */
export function useAuth() {
  const [isLoggingIn, setLoggingIn] = useState(false)
  const [loginDetails, setLoginDetails] = useState<LoginDetails>()

  async function signInWith({ name: platform, ask, explain }: Provider) {
    // Checked ahead of the try, so that being offline keeps its own message and leaves the
    // progress state untouched.
    if (isOffline(await network.fetch())) throw new AppError(t('noInternetConnection'))
    logClick(`register_with_${platform.toLowerCase() as Lowercase<typeof platform>}_clicked`)

    setLoggingIn(true)
    setLoginDetails({ platform })
    try {
      const values = await ask()
      setLoginDetails({ platform, email: values.email })
      await login(values)
    } catch (error) {
      setLoginDetails(undefined)
      const explained = explain(error)
      // Nothing to explain means the user gave up: the promise resolves, and nothing is recorded.
      if (!explained) return
      crashReporter.recordError(error)
      throw explained
    } finally {
      setLoggingIn(false)
    }
  }

  return {
    login,
    register,
    resetPassword,
    apple: () => signInWith(apple),
    google: () => signInWith(google),
    facebook: () => signInWith(facebook),
    isLoggingIn,
    loginDetails,
  }
}
