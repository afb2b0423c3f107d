import { t } from '@/i18n/i18n'
import { network } from '@/platform/network'

export async function isOnline() {
  const { type, isInternetReachable } = await network.fetch()
  return type !== 'none' && isInternetReachable === true
}

/** What to tell the user when a request got no answer. */
export const connectionProblem = async () =>
  t((await isOnline()) ? 'errorConnectingServer' : 'noInternetConnection')
