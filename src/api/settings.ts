import { pageOrigin } from '@/platform/pageOrigin'
import { settingsOf } from './settingsOf'

// The web build talks to the site that serves it. While it is edited another program serves it, and phones have no page.
const servedBy = __DEV__ ? undefined : pageOrigin

export const serverSettings = settingsOf(
  process.env.EXPO_PUBLIC_SITE || servedBy || 'http://www.tovren.localhost:8090',
)
