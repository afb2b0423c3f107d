import { themes } from './base/themes'
import type { AppearanceControl } from './capabilities'

export const appearance: AppearanceControl = {
  ...themes,
  setAdaptive(on) {
    themes.setAdaptive(on)
    // A theme's name left on the page would go on deciding its colours.
    if (on) document.documentElement.classList.remove('light', 'dark')
  },
  setOverride(scheme) {
    document.documentElement.style.colorScheme = scheme ?? ''
  },
}
