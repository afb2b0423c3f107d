import type { TextKey } from '@/i18n/i18n'
import type { NetworkState } from '@/platform/capabilities'
import { network } from '@/platform/network'

/** Only what is known counts: a device that cannot tell may well be online. */
export const isOffline = ({ type, isInternetReachable }: NetworkState) =>
  type === 'none' || isInternetReachable === false

/** Why there is no answer, for the user. With a network it is the server's problem. */
export const connectionProblem = async (
  serverProblem: TextKey = 'problemConnectingToServer',
): Promise<TextKey> => (isOffline(await network.fetch()) ? 'noInternetConnection' : serverProblem)
