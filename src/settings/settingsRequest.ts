/*
 * Sends changed settings to the server, both by way of the changing wrapper.
 */
import { httpClient, setBearerToken } from '@/api/http/httpClient'
import { changing } from '@/api/http/upToDate'
import { url } from '@/api/http/url'
import type { Outcome } from '@/contract/outcomes'

export function ajaxUpdateLocale(locale: string, token: string) {
  // Set before the post, as the token is not in this body, unlike in ajaxSetUserSetting.
  setBearerToken(token)
  return changing(httpClient.post(url.auth.updateLocale, { locale }))
}

/** Whether the server has taken the value over. */
export async function ajaxSetUserSetting(setting: string, value: unknown, token: string): Promise<boolean> {
  const request = httpClient.post<Outcome>(url.auth.setUserSetting, { setting, value, token })
  const { data } = await changing(request)
  // An answer without data counts as false; a failed request rejects instead.
  return data?.status === 'success'
}
