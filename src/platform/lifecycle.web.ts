/*
 * Passes page state and back presses on from the web helpers; leaving is merely recorded.
 */
import { record } from './base/recorder'
import type { Lifecycle } from './capabilities'
import { appState } from './web/appState'
import { onBack } from './web/backButton'

export const lifecycle: Lifecycle = {
  state: appState.get,
  onStateChange: appState.onChange,
  onBack,
  exitApp: () => record('app', 'exit'),
}
