/*
 * Holds the app's fixed names and year beside its version.
 */
import { appVersion } from '@/api/http/appVersion'

export const appInfo = {
  name: 'Tovren',
  displayName: 'Tovren',
  version: appVersion,
  company: 'Tovren',
  year: '2025',
} as const
