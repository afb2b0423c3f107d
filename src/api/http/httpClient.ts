import { device } from '@/platform/device'
import { http } from '@/platform/http'
import { appVersion } from './appVersion'

/** The client of every request to the app's own servers. */
export const httpClient = http.create({
  'App-Version': appVersion[device.os],
  'App-Build': device.buildNumber,
})

/** Requests carry the token of the signed-in account; without one they must not carry a former user's. */
export function setBearerToken(token: string | undefined) {
  const { common } = httpClient.defaults.headers
  if (token) common.Authorization = `Bearer ${token}`
  else delete common.Authorization
}
