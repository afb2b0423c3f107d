import type { TextKey } from '@/i18n/i18n'
import { isOnline } from './connection'

/** Why a search got no answer, for the user. */
export const connectionProblem = async (): Promise<TextKey> =>
  (await isOnline()) ? 'problemConnectingToServer' : 'noInternetConnection'
