/*
 * Writes text to the clipboard and resolves to true only if that worked and the system does not
 * show the copy itself. A failed write is reported and gives false, not a rejection.
 */
import { setStringAsync } from 'expo-clipboard'
import { Platform } from 'react-native'
import { record } from './base/recorder'
import type { Clipboard } from './capabilities'
import { crashReporter } from './crashReporter'

const showsCopies = Platform.OS === 'android' && Platform.Version >= 33 // the system itself, from Android 13 on

export const clipboard: Clipboard = {
  async setString(text) {
    record('clipboard', 'set', text)
    try {
      return (await setStringAsync(text)) && !showsCopies
    } catch (error) {
      crashReporter.recordError(error)
      return false
    }
  },
}
