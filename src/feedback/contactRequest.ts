import { recordOf } from '@/api/http/bodies'
import { API_FAILED } from '@/api/http/errors'
import { httpClient } from '@/api/http/httpClient'
import { url } from '@/api/http/url'
import { t } from '@/i18n/i18n'
import { connectionProblem } from '@/loading/connection'
import { crashReporter } from '@/platform/crashReporter'

interface ContactMessage {
  full_name: string
  email: string
  subject: string
  message: string
  uuid?: string
}

/** Sends a message to the maker. The answer says why it has not arrived, and is empty when it has. */
export async function ajaxContact(message: ContactMessage): Promise<string | undefined> {
  try {
    const { status } = recordOf<{ status?: string }>(await httpClient.post(url.contact, message))
    if (status !== 'success') throw new Error(API_FAILED)
    return undefined
  } catch (error) {
    crashReporter.recordError(error)
    return t(await connectionProblem('serverError'))
  }
}
