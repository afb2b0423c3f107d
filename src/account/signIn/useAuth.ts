import { useState } from 'react'
import { Keyboard } from 'react-native'
import type { FormError } from '@/account/accountRequest'
import { AppError } from '@/core/AppError'
import { mmp } from '@/core/analytics/attribution'
import { logClick } from '@/core/analytics/logClick'
import { amplitudeUserProperties } from '@/core/analytics/productAnalytics'
import { clarityStartSession } from '@/core/analytics/sessionReplay'
import {
  getAccountStatus,
  type LoginValues,
  postForgot,
  postLogin,
  postRegister,
  type UserAccount,
} from '@/core/userSlice'
import { t } from '@/i18n/i18n'
import { isOffline } from '@/loading/connection'
import { analytics } from '@/platform/analytics'
import { crashReporter } from '@/platform/crashReporter'
import { network } from '@/platform/network'
import { facebookSignIn } from '@/platform/signIn'
import { dispatch, getState } from '@/store/access'
import { apple, facebook, google, type Provider } from './providers'

export interface LoginDetails {
  platform: Provider['name']
  email?: string // once the provider has told it
}

/** Leaves the user signed in, or fails with what to tell. */
async function login(values: LoginValues) {
  const answer = await new Promise<UserAccount>((resolve, reject) => {
    dispatch(postLogin(values, resolve, reject))
  }).catch(({ msg }: FormError) => {
    throw new AppError(values.referer ? `${t('login')} ${t('failedContactSupport')}` : msg)
  })

  const { uuid: installation } = getState().user
  dispatch(getAccountStatus(answer))
  if (!answer.uuid || answer.uuid === installation) return
  const { settings, user } = getState()
  crashReporter.setUserId(answer.uuid)
  mmp(answer.uuid)
  clarityStartSession(user)
  amplitudeUserProperties(user, settings)
}

interface RegisterFormValues {
  name: string
  email: string
  password: string
  confirmPassword: string
}

async function register({ confirmPassword, ...values }: RegisterFormValues) {
  const answer = await new Promise<{ msg?: string }>((resolve, reject) => {
    dispatch(postRegister({ ...values, password_confirmation: confirmPassword }, resolve, reject))
  }).catch(({ msg }: FormError) => {
    throw new AppError(msg)
  })
  analytics.logEvent('sign_up', { method: 'email' })
  facebookSignIn.logAppEvent('fb_mobile_complete_registration')
  return answer
}

function resetPassword(email: string) {
  Keyboard.dismiss()
  return new Promise<unknown>((resolve, reject) => {
    dispatch(postForgot({ email }, resolve, reject))
  })
}

/** The ways to sign in and up. Each fails with an error whose message is for the user. */
export function useAuth() {
  const [isLoggingIn, setLoggingIn] = useState(false)
  const [loginDetails, setLoginDetails] = useState<LoginDetails>()

  async function signInWith({ name: platform, ask, explain }: Provider) {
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
