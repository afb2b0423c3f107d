import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake'
import { useEffect } from 'react'
import { record } from './base/recorder'
import type { ScreenControl, StatusBarProps } from './capabilities'
import { appState } from './web/appState'

const splash = document.getElementById('splash')
let splashTimer: ReturnType<typeof setTimeout> | undefined
let lastWish = Promise.resolve()
let stayAwake: (() => void) | undefined
let statusBar: Partial<StatusBarProps> = {}

// A browser refuses when its battery is low, for instance.
function inOrder(wish: () => Promise<void>) {
  lastWish = lastWish.then(wish).catch(() => {})
}

// Pages have no status bar: what the app wants of it is only written down.
function changeStatusBar(change: Partial<StatusBarProps>) {
  const next = { ...statusBar, ...change }
  if (JSON.stringify(next) === JSON.stringify(statusBar)) return
  statusBar = next
  record('screen', 'statusBar', statusBar)
}

export const screen: ScreenControl = {
  hideSplash() {
    if (!splash || splash.className) return
    splash.className = 'done' // it fades out
    splashTimer = setTimeout(() => splash.remove(), 300)
    record('screen', 'splashHidden')
  },
  showSplash() {
    if (!splash?.className) return
    clearTimeout(splashTimer)
    document.body.append(splash)
    splash.getBoundingClientRect() // without a first look the browser would not let it fade in
    splash.className = ''
  },
  keepAwake(on) {
    if (on === Boolean(stayAwake)) return
    record('screen', 'keepAwake', on)
    if (on) {
      inOrder(activateKeepAwakeAsync)
      // Browsers let the screen sleep once the page is hidden, and forget the wish.
      stayAwake = appState.onChange(state => state === 'active' && inOrder(activateKeepAwakeAsync))
    } else {
      stayAwake?.()
      stayAwake = undefined
      inOrder(deactivateKeepAwake)
    }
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
