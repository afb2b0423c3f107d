import { AppState, type AppStateStatus, BackHandler } from 'react-native'
import { guarded } from './base/guard'
import type { AppStateName, Lifecycle } from './capabilities'

const nameOf = (state: AppStateStatus): AppStateName =>
  state === 'background' || state === 'inactive' ? state : 'active'

const REST = 250 // ms

// An iPhone runs the app on in the background while its radio plays. Its frames would come one right after the other
// there, until the system ends the app for its use of the processor.
const nextFrame = globalThis.requestAnimationFrame
globalThis.requestAnimationFrame = draw => {
  if (AppState.currentState !== 'background') return nextFrame(draw)
  return Number(setTimeout(() => draw(performance.now()), REST))
}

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
