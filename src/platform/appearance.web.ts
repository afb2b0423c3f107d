import { themes } from './base/themes'
import type { AppearanceControl } from './capabilities'

let isWatching = false

// The styling library reads the system's scheme at every draw. A query that is read between a change and its news
// hears nothing of it, so the page would keep its old theme. Nobody reads this one.
function watchScheme() {
  if (isWatching) return
  isWatching = true
  matchMedia('(prefers-color-scheme: dark)').addEventListener('change', () => {
    if (!themes.isAdaptive()) return
    appearance.setAdaptive(false)
    appearance.setAdaptive(true)
  })
}

export const appearance: AppearanceControl = {
  ...themes,
  setAdaptive(on) {
    watchScheme()
    themes.setAdaptive(on)
    // A theme's name left on the page would go on deciding its colours.
    if (on) document.documentElement.classList.remove('light', 'dark')
  },
  setOverride(scheme) {
    document.documentElement.style.colorScheme = scheme ?? 'light dark'
  },
}
