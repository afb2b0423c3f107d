// Loaded before everything else: other modules use these when they load.
import { serverSettings } from '@/api/settings'
import { buildConfig } from '@/platform/buildConfig'
import { services } from '@/platform/services'

services.configure({
  platformEvents: serverSettings.platformEvents,
  remoteConfig: serverSettings.remoteConfig,
})

const silence = () => undefined
if (buildConfig.get('DISABLE_CONSOLE_LOG') === 'true') console.log = silence
if (buildConfig.get('DISABLE_CONSOLE_DEBUG') === 'true') console.debug = silence
