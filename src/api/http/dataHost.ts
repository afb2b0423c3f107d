import type { HttpOptions } from '@/platform/capabilities'
import { httpClient } from './httpClient'
import { url } from './url'

/** What servers know an account by. */
export interface Credentials {
  token?: string
  qz_token?: string // station owners only
}

/** What requests of a station owner carry besides their parameters; nothing for everybody else. */
export const stationOwnerFields = ({ qz_token, token }: Credentials) =>
  qz_token ? { qz_token, app_token: true as const, token } : undefined

interface Lookup {
  address: string
  suffix?: string // of the plain form, whose address names what is looked for
  params?: Record<string, unknown>
  ownerParams?: Record<string, unknown> // what a station owner sends in place of the suffix
}

/** Asks the data host: station owners post their parameters with their credentials, others get the address. */
export function lookUp<Body>(
  { address, suffix = '', params, ownerParams = params }: Lookup,
  account: Credentials,
  options?: HttpOptions,
) {
  const headers = url.origin
  const owner = stationOwnerFields(account)
  return owner
    ? httpClient.post<Body>(
        address,
        { params: { ...ownerParams, ...owner } },
        { ...options, headers, withCredentials: true },
      )
    : httpClient.get<Body>(address + suffix, { ...options, headers, params })
}
