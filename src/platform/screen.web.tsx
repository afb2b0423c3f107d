import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake'
import { useEffect } from 'react'
import { record } from './base/recorder'
import type { ScreenControl, StatusBarProps } from './capabilities'
import { appState } from './web/appState'

const ignore = () => {}
let stayAwake: (() => void) | undefined
let statusBar: Partial<StatusBarProps> = {}

// Pages have no status bar: what the app wants of it is only written down.
function changeStatusBar(change: Partial<StatusBarProps>) {
  const next = { ...statusBar, ...change }
  if (JSON.stringify(next) === JSON.stringify(statusBar)) return
  statusBar = next
  record('screen', 'statusBar', statusBar)
}

export const screen: ScreenControl = {
  hideSplash() {
    const splash = document.getElementById('splash')
    if (!splash) return
    splash.remove()
    record('screen', 'splashHidden')
  },
  keepAwake(on) {
    if (on === Boolean(stayAwake)) return
    record('screen', 'keepAwake', on)
    stayAwake?.()
    stayAwake = undefined
    if (!on) return void deactivateKeepAwake().catch(ignore)
    const ask = () => void activateKeepAwakeAsync().catch(ignore)
    ask()
    // Browsers let the screen sleep once the page is hidden, and forget the wish.
    stayAwake = appState.onChange(state => state === 'active' && ask())
  },
  lockOrientation: lock => record('screen', 'orientation', lock),
  setStatusBarHidden: hidden => changeStatusBar({ hidden }),
  setStatusBarTranslucent: translucent => changeStatusBar({ translucent }),
}

export function StatusBar({ hidden, backgroundColor, translucent, barStyle }: StatusBarProps) {
  useEffect(
    () => changeStatusBar({ hidden, backgroundColor, translucent, barStyle }),
    [hidden, backgroundColor, translucent, barStyle],
  )
  return null
}
