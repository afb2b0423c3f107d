import { setStringAsync } from 'expo-clipboard'
import { quietly } from './base/quietly'
import { record } from './base/recorder'
import type { Clipboard } from './capabilities'

export const clipboard: Clipboard = {
  setString(text) {
    record('clipboard', 'set', text)
    quietly(() => setStringAsync(text))
  },
}
