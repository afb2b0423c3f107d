import { listeners } from '@/platform/base/listeners'
import type { AppStateName } from '@/platform/capabilities'

const changes = listeners<AppStateName>()
let state: AppStateName | undefined

const pageState = (): AppStateName => (document.visibilityState === 'hidden' ? 'background' : 'active')

/** Whether the page is in front: what the browser says, until a test says otherwise. */
export const appState = {
  get() {
    if (!state) {
      state = pageState()
      document.addEventListener('visibilitychange', () => appState.set(pageState()))
    }
    return state
  },
  set(next: AppStateName) {
    if (next === appState.get()) return
    state = next
    changes.emit(next)
  },
  onChange(listener: (state: AppStateName) => void) {
    appState.get()
    return changes.add(listener)
  },
}
