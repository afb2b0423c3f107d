import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake'
import { lockAsync, OrientationLock } from 'expo-screen-orientation'
import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen'
import { StatusBar as SystemStatusBar } from 'react-native'
import { quietly } from './base/quietly'
import type { ScreenControl, StatusBarProps } from './capabilities'

quietly(preventAutoHideAsync)

export const screen: ScreenControl = {
  hideSplash() {
    quietly(hideAsync)
  },
  showSplash() {},
  keepAwake(on) {
    quietly(deactivateKeepAwake) // also before the start: Android may have made a new window unknown to the library
    if (on) quietly(activateKeepAwakeAsync)
  },
  lockOrientation(lock) {
    // The default leaves the user's own lock in force.
    quietly(() => lockAsync(lock === 'portrait' ? OrientationLock.PORTRAIT_UP : OrientationLock.DEFAULT))
  },
  setStatusBarHidden: hidden => SystemStatusBar.setHidden(hidden, 'slide'),
  setStatusBarTranslucent: translucent => SystemStatusBar.setTranslucent(translucent),
}

export function StatusBar(props: StatusBarProps) {
  return <SystemStatusBar animated showHideTransition="slide" {...props} />
}
