import { AppState, type AppStateStatus, BackHandler } from 'react-native'
import { guarded } from './base/guard'
import type { AppStateName, Lifecycle } from './capabilities'

const nameOf = (state: AppStateStatus): AppStateName =>
  state === 'background' || state === 'inactive' ? state : 'active'

export const lifecycle: Lifecycle = {
  state: () => nameOf(AppState.currentState),
  onStateChange(listener) {
    const subscription = AppState.addEventListener(
      'change',
      guarded(state => listener(nameOf(state))),
    )
    return () => subscription.remove()
  },
  onBack(handler) {
    const subscription = BackHandler.addEventListener('hardwareBackPress', guarded(handler))
    return () => subscription.remove()
  },
  exitApp: () => BackHandler.exitApp(),
}
