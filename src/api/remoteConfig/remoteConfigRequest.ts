import { httpClient } from '@/api/http/httpClient'
import { url } from '@/api/http/url'
import type { RemoteConfigAnswer } from '@/contract/outcomes'
import { t } from '@/i18n/i18n'

/** The configuration that the web site keeps; a failure is a record with its text. */
export async function ajaxRemoteConfig(): Promise<unknown> {
  try {
    const { data } = await httpClient.get<RemoteConfigAnswer>(url.remoteConfig)
    return data.status === 'success' ? data.config : undefined
  } catch {
    return { status: 'error', error: { msg: `${t('errorConnectingServer')} #2` } }
  }
}
