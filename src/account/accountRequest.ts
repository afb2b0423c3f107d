/*
 * Sends the account requests and turns their answers into values that the sagas can act on. The
 * login, register and password forms share `postForm`, which reports a refusal or failure as a
 * record with status `error`. The account status throws on failure instead, and logout and
 * deletion pass errors on to their callers. Status requests share one `latestRequest`, so that an
 * open one can be cancelled.
 */
import { listOf, recordOf, refusalStatus } from '@/api/http/bodies'
import { API_FAILED } from '@/api/http/errors'
import { httpClient, setBearerToken } from '@/api/http/httpClient'
import { latestRequest } from '@/api/http/latestRequest'
import { upToDate } from '@/api/http/upToDate'
import { url } from '@/api/http/url'
import { serverSettings } from '@/api/settings'
import type { RefusedForm as RefusedAnswer } from '@/contract/outcomes'
import type { UserLocation } from '@/core/settingsSlice'
import type {
  LoginValues,
  NearbyAirport,
  NearbyAirportsError,
  RegisterValues,
  UserAccount,
} from '@/core/userSlice'
import { t } from '@/i18n/i18n'
import { connectionProblem } from '@/loading/connection'
import { analytics } from '@/platform/analytics'
import { crashReporter } from '@/platform/crashReporter'
import { facebookSignIn } from '@/platform/signIn'

/**
 * Both parts are optional: a refusal may name a field, while a connection failure has only a
 * message.
 */
export type FormError = Partial<Pick<RefusedAnswer, 'field' | 'msg'>>
interface RefusedForm {
  status: 'error'
  error: FormError
}
/** What the server is told about the installation when somebody signs in or up. */
interface Origin {
  referrer: string
  os: string
  locale: string
  uuid: string | false
}

/** The answer to a form, or why there is none in words for the user. */
async function postForm<Answer extends object>(
  address: string,
  values: object,
): Promise<(Answer & { status?: 'success' }) | RefusedForm> {
  try {
    const answer = recordOf<Answer & FormError & { status?: string }>(await httpClient.post(address, values))
    // Only `error` counts as a refusal; an answer with no status at all is a success.
    if (answer.status !== 'error') return answer as Answer & { status?: 'success' }
    const { field, msg } = answer
    return { status: 'error', error: { field, msg } }
  } catch (error) {
    crashReporter.recordError(error)
    return { status: 'error', error: { msg: t(await connectionProblem('errorConnectingServer')) } }
  }
}

export async function ajaxLogin(values: LoginValues & Origin) {
  const answer = await postForm<UserAccount>(url.auth.login, values)
  // A social login can create the account on the way, so a registration is logged here only when
  // the server reports a new one.
  if (answer.status !== 'error' && answer.new_account) {
    analytics.logEvent('sign_up', { method: 'social' })
    facebookSignIn.logAppEvent('fb_mobile_complete_registration')
  }
  return answer
}

export const ajaxRegister = (values: RegisterValues & Origin) =>
  postForm<{ msg?: string }>(url.auth.register, values)

export const ajaxForgot = (values: { email: string }) => postForm<object>(url.auth.forgot, values)

const latestStatus = latestRequest()

/** The account of a token; an empty record when the server does not know the token any more. */
export async function ajaxGetAccountStatus(
  token: string,
  uuid: string | false,
  locale: string,
): Promise<UserAccount> {
  // The request below carries no header of its own, so the client must have the token first.
  setBearerToken(token)
  try {
    const answer = await latestStatus(signal =>
      upToDate(() => httpClient.post(url.auth.account, { uuid, locale }, { signal })),
    )
    const account = recordOf<UserAccount & { status?: string }>(answer)
    // Caught just below, so an error record is reported and rethrown like a failed request.
    if (account.status === 'error') throw new Error(API_FAILED)
    return account
  } catch (error) {
    // An unknown token is an answer and not a failure: the empty record signs the user out. Other
    // errors are thrown, so a server that is down signs nobody out.
    if (refusalStatus(error) === 401) return {}
    crashReporter.recordError(error)
    throw new Error(t('apiAccountFailed'))
  }
}

export const cancelGetAccountStatus = latestStatus.cancel

// The token goes with these requests alone: the client may carry that of the next user by now.
const bearer = (token: string) => ({ headers: { Authorization: `Bearer ${token}` } })

export const ajaxLogout = (token: string) => httpClient.post(url.auth.logout, undefined, bearer(token))

export const ajaxDeleteAccount = (token: string) => httpClient.post(url.auth.delete, undefined, bearer(token))

export async function ajaxNearbyAirports(
  location: UserLocation,
): Promise<NearbyAirport[] | NearbyAirportsError> {
  try {
    return listOf(await httpClient.post(`${serverSettings.webApi}/api/nearby-airports`, location))
  } catch {
    // Returned and not thrown, so the caller gets either a list or this record.
    return { status: 'error', error: { msg: t('errorConnectingServer') } }
  }
}
