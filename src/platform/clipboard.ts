import { setStringAsync } from 'expo-clipboard'
import { record } from './base/recorder'
import type { Clipboard } from './capabilities'
import { crashReporter } from './crashReporter'

export const clipboard: Clipboard = {
  async setString(text) {
    record('clipboard', 'set', text)
    try {
      return await setStringAsync(text)
    } catch (error) {
      crashReporter.recordError(error)
      return false
    }
  },
}
